export { PlainScreen as ShippingInformation } from 'screens/PlainScreen/PlainScreen';
