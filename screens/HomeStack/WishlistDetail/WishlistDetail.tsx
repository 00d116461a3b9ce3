export { PlainScreen as WishlistDetail } from 'screens/PlainScreen/PlainScreen';
