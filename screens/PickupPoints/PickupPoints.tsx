export { PlainScreen as PickupPoints } from 'screens/PlainScreen/PlainScreen';
