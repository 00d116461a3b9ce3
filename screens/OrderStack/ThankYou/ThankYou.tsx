export { PlainScreen as ThankYou } from 'screens/PlainScreen/PlainScreen';
