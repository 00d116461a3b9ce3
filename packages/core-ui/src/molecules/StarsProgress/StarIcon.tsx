/*
 * Draws one star as an SVG, empty, full or filled from the left. A partial fill is a rectangle cut
 * to the star's shape, with the outline drawn over it.
 */
import { getColor, useTheme } from 'core-theme';
import { useId } from 'react';
import Svg, { ClipPath, Path, Rect } from 'react-native-svg';

const WIDTH = 17;
const HEIGHT = 16;
/**
 * Its points are laid out for a box of `WIDTH` by `HEIGHT`, so the three must change together.
 */
const STAR = 'M8.5 1 10.7 5.6 15.8 6.2 12.1 9.7 13 14.7 8.5 12.2 4 14.7 4.9 9.7 1.2 6.2 6.3 5.6Z';

export interface StarIconProps {
  /** How much of the star is filled, from its left edge. */
  fillPercentage: number;
  size: 'small' | 'medium';
}

export function StarIcon({ fillPercentage, size }: StarIconProps) {
  const ink = getColor(useTheme(), 'primary.base');
  // Several stars can stand on one page, and each needs a clip path id of its own.
  const id = useId();
  const height = size === 'small' ? 10 : HEIGHT;
  // At 35 the rectangle is 17 * 35 / 100 = 5.95 wide. A value above 100 would draw an empty star,
  // so the caller has to clamp it.
  const isPartly = fillPercentage > 0 && fillPercentage < 100;
  return (
    <Svg width={(height * WIDTH) / HEIGHT} height={height} viewBox={`0 0 ${WIDTH} ${HEIGHT}`}>
      {isPartly ? (
        <>
          <ClipPath id={id}>
            <Path d={STAR} />
          </ClipPath>
          <Rect width={(WIDTH * fillPercentage) / 100} height={HEIGHT} fill={ink} clipPath={`url(#${id})`} />
        </>
      ) : null}
      <Path d={STAR} fill={fillPercentage === 100 ? ink : 'none'} stroke={ink} strokeWidth={1} strokeLinejoin="round" />
    </Svg>
  );
}
