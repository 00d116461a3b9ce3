import { type Color, getColor, useTheme } from 'core-theme';
import { create } from 'qrcode';
import Svg, { Path, SvgXml } from 'react-native-svg';

import { Center } from '../Center';
import { xmlMonogramLogo } from './xmlMonogramLogo';

interface Props {
  value: string;
  /** Points. */
  size?: number;
  color?: Color;
  backgroundColor?: Color;
  logoSVG?: string;
  logoColor?: Color;
  logoBackgroundColor?: Color;
}

/** One path for all dark squares: a code has hundreds of them. */
function drawModules(value: string) {
  // The logo hides some squares, which only a code of high correction can spare.
  const { size, data } = create(value, { errorCorrectionLevel: 'H' }).modules;
  let path = '';
  data.forEach((isDark, index) => {
    if (isDark) path += `M${index % size} ${Math.floor(index / size)}h1v1h-1z`;
  });
  return { size, path };
}

/** Readers of the screen get the text itself. */
export function QRCode({
  value,
  size = 100,
  color = 'primary.base',
  backgroundColor = 'transparent',
  logoSVG = xmlMonogramLogo,
  logoColor = 'singletons.white',
  logoBackgroundColor = 'primary.base',
}: Props) {
  const theme = useTheme();
  const modules = drawModules(value);
  const logo = Math.round(size * 0.2);
  return (
    <Center w={size} h={size} bg={backgroundColor} accessible accessibilityRole="image" accessibilityLabel={value}>
      <Svg width={size} height={size} viewBox={`0 0 ${modules.size} ${modules.size}`}>
        <Path d={modules.path} fill={getColor(theme, color)} />
      </Svg>
      <Center absolute w={logo} h={logo} bg={logoBackgroundColor}>
        <SvgXml xml={logoSVG} width={logo * 0.8} height={logo * 0.8} fill={getColor(theme, logoColor)} />
      </Center>
    </Center>
  );
}
