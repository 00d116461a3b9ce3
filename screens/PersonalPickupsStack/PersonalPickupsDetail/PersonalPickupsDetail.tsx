export { PlainScreen as PersonalPickupsDetail } from 'screens/PlainScreen/PlainScreen';
