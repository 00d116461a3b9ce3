export { PlainScreen as ListingBrands } from 'screens/PlainScreen/PlainScreen';
