export { PlainScreen as PersonalPickupReady } from 'screens/PlainScreen/PlainScreen';
