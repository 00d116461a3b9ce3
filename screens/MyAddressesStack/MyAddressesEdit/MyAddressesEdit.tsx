export { PlainScreen as MyAddressesEdit } from 'screens/PlainScreen/PlainScreen';
