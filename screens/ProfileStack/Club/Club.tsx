export { PlainScreen as Club } from 'screens/PlainScreen/PlainScreen';
