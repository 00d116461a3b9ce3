export { PlainScreen as SaveMyBrands } from 'screens/PlainScreen/PlainScreen';
