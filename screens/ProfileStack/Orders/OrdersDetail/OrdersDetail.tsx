export { PlainScreen as OrdersDetail } from 'screens/PlainScreen/PlainScreen';
