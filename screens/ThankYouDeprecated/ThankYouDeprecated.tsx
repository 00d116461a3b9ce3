export { PlainScreen as ThankYouDeprecated } from 'screens/PlainScreen/PlainScreen';
