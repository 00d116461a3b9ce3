import { useTheme } from 'core-theme';
import { Glyph, type IconProps } from '../Glyph';

export function MinifyingGlass({ color }: IconProps) {
  const { colors } = useTheme();
  return (
    <Glyph
      width={22}
      height={23}
      fill={color ?? colors.inputBorder}
      d="M15.99 15.42l4.54 4.55a.75.75 0 0 1-1.06 1.06l-4.55-4.55a7.75 7.75 0 1 1 2.83-5.98 7.75 7.75 0 0 1-1.77 4.92M3.74 10.5a6.25 6.25 0 1 1 1.83 4.42 6.25 6.25 0 0 1-1.83-4.42"
    />
  );
}
