export { PlainScreen as ReleaseSelectSize } from 'screens/PlainScreen/PlainScreen';
