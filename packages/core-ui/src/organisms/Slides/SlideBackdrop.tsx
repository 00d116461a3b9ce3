import { Gradient } from '../../atoms/Gradient';
import { gradient } from './gradient';

export const SlideBackdrop = () => <Gradient {...gradient} />;
