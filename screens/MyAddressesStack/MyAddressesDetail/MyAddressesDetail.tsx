export { PlainScreen as MyAddressesDetail } from 'screens/PlainScreen/PlainScreen';
