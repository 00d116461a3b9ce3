export { PlainScreen as Wishlist } from 'screens/PlainScreen/PlainScreen';
