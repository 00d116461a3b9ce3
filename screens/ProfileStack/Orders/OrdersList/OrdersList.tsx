export { PlainScreen as OrdersList } from 'screens/PlainScreen/PlainScreen';
