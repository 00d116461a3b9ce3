export { PlainScreen as Shopping } from 'screens/PlainScreen/PlainScreen';
