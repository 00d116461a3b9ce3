export { PlainScreen as PersonalPickupFinished } from 'screens/PlainScreen/PlainScreen';
