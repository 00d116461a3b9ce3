export { PlainScreen as PaypalCheckout } from 'screens/PlainScreen/PlainScreen';
