import { PressableRipple } from '../PressableRipple';
import type { PressableScaleProps } from './PressableScale.types';

export const PressableScale = ({ scaleTo: _, ...props }: PressableScaleProps) => <PressableRipple {...props} />;
