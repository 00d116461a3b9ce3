export { PlainScreen as DeliveryAndPayment } from 'screens/PlainScreen/PlainScreen';
