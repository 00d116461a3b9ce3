export { PlainScreen as Releases } from 'screens/PlainScreen/PlainScreen';
