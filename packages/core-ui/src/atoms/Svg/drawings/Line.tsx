import { useId } from 'react';
import { LinearGradient, Path, Stop, Svg } from 'react-native-svg';

export function Line() {
  const fade = useId();
  return (
    <Svg width={720} height={445} viewBox="0 0 720 445">
      <LinearGradient id={fade} gradientUnits="userSpaceOnUse" x1={122.227} y1={530.007} x2={752.582} y2={44.7308}>
        <Stop stopColor="#14BE82" />
        <Stop offset={1} stopColor="#14BE82" stopOpacity={0.4} />
      </LinearGradient>
      <Path
        fill="none"
        stroke={`url(#${fade})`}
        strokeWidth={25}
        strokeOpacity={0.75}
        d="M-20 432C32 404 84 375 130 338C179 298 222 247 270 200C303 168 338 138 333 108C330 92 316 76 302 74C278 71 256 112 235 150C206 203 178 252 182 300C184 325 195 351 212 356C245 367 301 298 345 246C387 197 418 164 450 126C469 104 489 80 484 58C481 44 467 31 454 30C429 28 410 73 390 115C364 172 337 224 343 270C346 292 356 313 372 318C404 328 458 273 500 228C543 181 572 147 610 104C630 81 653 55 664 60C675 65 673 101 660 130C643 166 609 191 610 215C611 227 619 238 630 242C660 253 705 201 750 148"
      />
    </Svg>
  );
}
