import { AddressInfo } from './AddressInfo';

export default () => (
  <>
    <AddressInfo
      alias="Home"
      firstName="Klára"
      lastName="Nováková"
      street="Lípová 12"
      postcode="120 00"
      city="Praha"
      country={{ name: 'Czech Republic' }}
      phone="+420 601 123 456"
    />
    <AddressInfo hideAlias firstName="Jan" lastName="Bos" street="Keizersgracht 4" city="Amsterdam" />
    <AddressInfo.EmptyAddress />
  </>
);
