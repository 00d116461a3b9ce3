export { PlainScreen as Payments } from 'screens/PlainScreen/PlainScreen';
