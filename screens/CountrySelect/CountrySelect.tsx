export { PlainScreen as CountrySelect } from 'screens/PlainScreen/PlainScreen';
