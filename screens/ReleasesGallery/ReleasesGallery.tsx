export { PlainScreen as ReleasesGallery } from 'screens/PlainScreen/PlainScreen';
