export { PlainScreen as TipsForGifts } from 'screens/PlainScreen/PlainScreen';
