export { PlainScreen as Manufacturers } from 'screens/PlainScreen/PlainScreen';
