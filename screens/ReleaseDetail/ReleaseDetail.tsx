export { PlainScreen as ReleaseDetail } from 'screens/PlainScreen/PlainScreen';
