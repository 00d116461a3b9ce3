export { PlainScreen as OutfitDetailGallery } from 'screens/PlainScreen/PlainScreen';
