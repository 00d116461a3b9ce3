export { PlainScreen as YourOrder } from 'screens/PlainScreen/PlainScreen';
