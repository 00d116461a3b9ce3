export { PlainScreen as ListingCategories } from 'screens/PlainScreen/PlainScreen';
