import { type IconName, type IconProps, Icons } from './Icons';

export type SvgProps = { name: IconName; color?: string; size?: string; fillRule?: IconProps['fillRule'] };

export function Svg({ name, color, fillRule }: SvgProps) {
  const Icon = Icons[name];
  return <Icon color={color} fillRule={fillRule} />;
}
