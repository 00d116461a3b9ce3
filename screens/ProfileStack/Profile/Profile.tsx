export { PlainScreen as Profile } from 'screens/PlainScreen/PlainScreen';
