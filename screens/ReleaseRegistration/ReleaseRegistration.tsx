export { PlainScreen as ReleaseRegistration } from 'screens/PlainScreen/PlainScreen';
