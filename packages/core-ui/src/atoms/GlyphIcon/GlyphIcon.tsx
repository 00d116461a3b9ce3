import { type Color, getColor, useTheme } from 'core-theme';
import Svg, { Path } from 'react-native-svg';

const CIRCLE = 'M12 2.8a9.2 9.2 0 1 0 0 18.4 9.2 9.2 0 0 0 0-18.4Z';
const EYE = 'M2.5 12S6 5.5 12 5.5 21.5 12 21.5 12 18 18.5 12 18.5 2.5 12 2.5 12ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z';

const LINES = {
  'access-alarm': 'M12 5a8 8 0 1 0 0 16 8 8 0 0 0 0-16ZM12 9v4.5l3 1.8M6.5 3 3 6M17.5 3 21 6',
  bell: 'M6 10a6 6 0 0 1 12 0c0 5 2 6.5 2 6.5H4S6 15 6 10ZM9.8 20a2.5 2.5 0 0 0 4.4 0',
  check: 'm5 12.5 4.5 4.5L19 7.5',
  'checkmark-circle-outline': `${CIRCLE}m-4 9.4 2.8 2.8L16 9.3`,
  copy: 'M10.5 8.5h8a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2ZM5 15.5a1.5 1.5 0 0 1-1.5-1.5V5.5a2 2 0 0 1 2-2H14A1.5 1.5 0 0 1 15.5 5',
  'dots-horizontal-circle-outline': `${CIRCLE}M7.8 12h.1m4 0h.2m4 0h.1`,
  edit: 'M11 4.5H5.5a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V13M8.8 15.2l.9-3.6 8-8a1.9 1.9 0 0 1 2.7 2.7l-8 8-3.6.9Z',
  error: `${CIRCLE}M12 7v6m0 3.7v.1`,
  eye: EYE,
  'eye-with-line': `${EYE}M4 4l16 16`,
  home: 'M3.5 11.5 12 4l8.5 7.5M6 9.5v11h12v-11M10 20.5V15h4v5.5',
  'information-circle': `${CIRCLE}M12 11v6m0-9.8v.1`,
  locked:
    'M6.5 10.5h11A1.5 1.5 0 0 1 19 12v7a1.5 1.5 0 0 1-1.5 1.5h-11A1.5 1.5 0 0 1 5 19v-7a1.5 1.5 0 0 1 1.5-1.5ZM8 10.5V7.7a4 4 0 0 1 8 0v2.8M12 14.5v2',
  minus: 'M5 12h14',
  'my-location': 'M12 5.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM12 2v3.5M12 18.5V22M2 12h3.5M18.5 12H22M12 11.9v.2',
  pencil: 'm4 20 1-4.6L16.3 4.1a2.2 2.2 0 0 1 3.1 3.1l-.5.5L8.6 19 4 20ZM14 6.4l3.6 3.6',
  person: 'M12 3.5a4 4 0 1 0 0 8 4 4 0 0 0 0-8ZM4.5 20.5a7.5 7.5 0 0 1 15 0',
  phone: 'M5.5 3.5h3L10 8 8 9.5a12 12 0 0 0 6.5 6.5l1.5-2 4.5 1.5v3a2 2 0 0 1-2 2A15 15 0 0 1 3.5 5.5a2 2 0 0 1 2-2Z',
  plus: 'M12 5v14M5 12h14',
  'share-apple':
    'M8.5 9.5h-2A1.5 1.5 0 0 0 5 11v8a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 19v-8a1.5 1.5 0 0 0-1.5-1.5h-2M12 14.5v-11M8.5 6.7 12 3.2l3.5 3.5',
  'shipping-fast':
    'M6 5.5h9V17h-4.6M15 9h3.5l3 3.7V17H20M8.2 15a2 2 0 1 0 0 4 2 2 0 0 0 0-4ZM17.8 15a2 2 0 1 0 0 4 2 2 0 0 0 0-4ZM2.5 9H8M4 12.5h4',
  'shopping-bag': 'M5 8h14l1 12.5H4L5 8ZM8.5 11V7a3.5 3.5 0 0 1 7 0v4',
  store: 'M4.5 11.5v9h15v-9M3 8.5l2-5h14l2 5a3 3 0 0 1-6 .5 3 3 0 0 1-6 0 3 3 0 0 1-6-.5ZM10 20.5V15h4v5.5',
  trash: 'M4.5 6.5h15M9.5 6.5v-3h5v3M6.3 6.5l1 14h9.4l1-14M10.3 10.5v6M13.7 10.5v6',
  update: 'M20 12a8 8 0 1 1-2.4-5.7L20 8.5M20 4v4.5h-4.5M12 8v4.5l3 1.8',
  warning: 'M12 4 2.8 19.5h18.4L12 4Zm0 6v4.5m0 2.5v.1',
};

const SOLID = {
  'circle-exclamation':
    'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm-1 4.5h2V14h-2V6.5Zm1 9a1.3 1.3 0 1 1 0 2.6 1.3 1.3 0 0 1 0-2.6Z',
  'circle-with-cross':
    'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20Zm3.5 5L12 10.6 8.5 7 7 8.5l3.6 3.5L7 15.5 8.5 17l3.5-3.6 3.5 3.6 1.5-1.5-3.6-3.5L17 8.5 15.5 7Z',
  'logo-facebook':
    'M12 2a10 10 0 0 0-1.6 19.9v-7H7.9V12h2.5V9.8c0-2.5 1.5-3.9 3.8-3.9 1.1 0 2.2.2 2.2.2v2.5h-1.3c-1.2 0-1.6.8-1.6 1.5V12h2.8l-.4 2.9h-2.4v7A10 10 0 0 0 12 2Z',
  'logo-google':
    'M12.2 10.3v3.9h5.5c-.4 1.8-1.9 3.8-5.5 3.8a6 6 0 1 1 0-12c1.5 0 2.8.6 3.8 1.5l2.8-2.8A9.9 9.9 0 0 0 12.2 2a10 10 0 1 0 0 20c5.8 0 9.6-4 9.6-9.7 0-.7-.1-1.4-.2-2h-9.4Z',
};

export type GlyphName = keyof typeof LINES | keyof typeof SOLID;

export const glyphNames = Object.keys({ ...LINES, ...SOLID }) as GlyphName[];

interface Props {
  name: GlyphName;
  /** Points. */
  size?: number;
  color?: Color;
}

/** Plain signs of one line, for controls and notices. `Svg` has the app's own drawings. */
export function GlyphIcon({ name, size = 24, color = 'primary.base' }: Props) {
  const ink = getColor(useTheme(), color);
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24">
      {name in SOLID ? (
        <Path d={SOLID[name as keyof typeof SOLID]} fill={ink} fillRule="evenodd" />
      ) : (
        <Path
          d={LINES[name as keyof typeof LINES]}
          fill="none"
          stroke={ink}
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
    </Svg>
  );
}
