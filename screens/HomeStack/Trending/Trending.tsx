export { PlainScreen as Trending } from 'screens/PlainScreen/PlainScreen';
