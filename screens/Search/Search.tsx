export { PlainScreen as Search } from 'screens/PlainScreen/PlainScreen';
