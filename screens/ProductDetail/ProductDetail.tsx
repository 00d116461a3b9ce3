export { PlainScreen as ProductDetail } from 'screens/PlainScreen/PlainScreen';
