export { PlainScreen as ReleaseShippingAddress } from 'screens/PlainScreen/PlainScreen';
