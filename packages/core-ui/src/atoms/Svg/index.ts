export type { IconName } from './Icons';
export { Svg } from './Svg';
