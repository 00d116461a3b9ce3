export { PlainScreen as ListingOutfits } from 'screens/PlainScreen/PlainScreen';
