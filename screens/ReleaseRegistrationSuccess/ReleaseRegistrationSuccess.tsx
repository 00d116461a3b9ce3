export { PlainScreen as ReleaseRegistrationSuccess } from 'screens/PlainScreen/PlainScreen';
