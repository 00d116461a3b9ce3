export { PlainScreen as Reviews } from 'screens/PlainScreen/PlainScreen';
