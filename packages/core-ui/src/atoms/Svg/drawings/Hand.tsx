import { Path, Rect, Svg } from 'react-native-svg';

export const Hand = () => (
  <Svg width={30} height={22} viewBox="0 0 30 22">
    <Rect width={30} height={22} rx={4} fill="#F5F5F5" />
    <Path
      fill="#4D4D4D"
      fillRule="evenodd"
      stroke="#4D4D4D"
      strokeWidth={0.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      d="M13.55 6.4l2.75 2.75 2.75-2.75a1.88 1.88 0 0 0-2.75-2.54 1.88 1.88 0 0 0-2.75 2.54m-6.4 6.25H5.4a.45.45 0 0 0 0 .9h1.9a.45.45 0 0 0 .27-.09 3.45 3.45 0 0 1 4.26 0l1.2.9a.45.45 0 0 0 .27.09h2.9a.7.7 0 0 1 0 1.4h-3.4a.45.45 0 0 0 0 .9h3.4a1.62 1.62 0 0 0 1.48-1l4.43-2.45a.75.75 0 0 1 .82 1.24l-5.58 3.69a2.45 2.45 0 0 1-1.95.33l-4.4-1-.1-.01H5.4a.45.45 0 0 0 0 .9h5.45l4.35.99a3.33 3.33 0 0 0 2.65-.46l5.6-3.7a1.65 1.65 0 0 0-1.77-2.77l-3.94 2.19a1.61 1.61 0 0 0-1.54-1.15h-2.75l-1.08-.81a4.34 4.34 0 0 0-5.21-.09"
    />
  </Svg>
);
