import { Path, Svg } from 'react-native-svg';

export const VIPCurve = () => (
  <Svg width={343} height={120}>
    <Path
      fill="none"
      stroke="#14BE82"
      strokeWidth={8}
      strokeOpacity={0.2}
      d="M-8 98C14 87 36 76 55 62C72 50 88 35 110 32C128 30 149 35 152 48C155 64 130 93 112 93C101 93 92 82 92 72C92 56 112 41 130 32C148 22 164 18 185 20C207 22 235 30 238 48C241 67 218 97 200 97C188 97 179 85 178 74C177 57 196 41 214 32C233 23 251 20 270 22C296 25 324 35 352 46"
    />
  </Svg>
);
