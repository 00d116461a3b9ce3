export { PlainScreen as WebCart } from 'screens/PlainScreen/PlainScreen';
