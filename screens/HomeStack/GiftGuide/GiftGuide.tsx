export { PlainScreen as GiftGuide } from 'screens/PlainScreen/PlainScreen';
