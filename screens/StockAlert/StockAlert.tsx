export { PlainScreen as StockAlert } from 'screens/PlainScreen/PlainScreen';
