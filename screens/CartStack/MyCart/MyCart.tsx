export { PlainScreen as MyCart } from 'screens/PlainScreen/PlainScreen';
