export { PlainScreen as Benefits } from 'screens/PlainScreen/PlainScreen';
