export { PlainScreen as OutfitDetail } from 'screens/PlainScreen/PlainScreen';
