export { PlainScreen as Summary } from 'screens/PlainScreen/PlainScreen';
