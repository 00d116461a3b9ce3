export { PlainScreen as SizeGuide } from 'screens/PlainScreen/PlainScreen';
