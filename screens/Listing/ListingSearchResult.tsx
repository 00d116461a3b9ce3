export { PlainScreen as ListingSearchResult } from 'screens/PlainScreen/PlainScreen';
