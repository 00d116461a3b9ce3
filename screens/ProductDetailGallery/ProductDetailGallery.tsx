export { PlainScreen as ProductDetailGallery } from 'screens/PlainScreen/PlainScreen';
