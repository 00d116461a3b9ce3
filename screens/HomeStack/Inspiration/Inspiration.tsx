export { PlainScreen as Inspiration } from 'screens/PlainScreen/PlainScreen';
