export { PlainScreen as WishlistListDetail } from 'screens/PlainScreen/PlainScreen';
