export { PlainScreen as ChristmasScratchCard } from 'screens/PlainScreen/PlainScreen';
