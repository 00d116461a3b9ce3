export { PlainScreen as PersonalPickupPicking } from 'screens/PlainScreen/PlainScreen';
