import {
  type AppTheme,
  type Color,
  Device,
  type FontFamily,
  type FontSize,
  type FontWeight,
  getColor,
  LINE_SLACK,
  spacing,
  typography,
  useTheme,
} from 'core-theme';
import type { ComponentProps, ComponentPropsWithRef } from 'react';
import { Text as PlatformText, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { type BoxStyleProps, readBoxProps, type Space } from '../../styling/boxStyle';
import { WholeWords } from './WholeWords';

export interface TextStyleProps extends BoxStyleProps {
  fontSize?: FontSize | number;
  fontWeight?: FontWeight;
  fontFamily?: FontFamily;
  color?: Color;
  textAlign?: TextStyle['textAlign'];
  textTransform?: TextStyle['textTransform'];
  textDecoration?: TextStyle['textDecorationLine'];
  lineHeight?: Space;
}

export type TextProps = Omit<ComponentPropsWithRef<typeof PlatformText>, keyof TextStyleProps> & TextStyleProps;
export type ATextProps = Omit<ComponentProps<typeof Animated.Text>, keyof TextStyleProps> & TextStyleProps;

/** Room above and below that keeps stacked texts apart. Texts that have to stand flush set their margins to 0. */
const MARGIN = 1;

const sizeOf = (fontSize: FontSize | number, family: FontFamily) =>
  typeof fontSize === 'number'
    ? { fontSize, lineHeight: Math.ceil(fontSize * 1.3) }
    : typography.fontSizes[fontSize][family];

function readTextProps<Props extends TextStyleProps & { style?: unknown }>(theme: AppTheme, props: Props) {
  const {
    fontSize = 'xs',
    fontWeight = 'regular',
    fontFamily = 'neue',
    color = 'textPrimary',
    textAlign,
    textTransform,
    textDecoration,
    lineHeight,
    ...rest
  } = props;
  const style: TextStyle = {
    marginVertical: MARGIN,
    includeFontPadding: false,
    ...sizeOf(fontSize, fontFamily),
    fontFamily: typography.fontWeights[fontFamily][fontWeight],
    color: getColor(theme, color),
  };
  if (textAlign) style.textAlign = textAlign;
  if (textTransform) style.textTransform = textTransform;
  if (textDecoration) style.textDecorationLine = textDecoration;
  if (lineHeight !== undefined) style.lineHeight = typeof lineHeight === 'number' ? lineHeight : spacing[lineHeight];
  if (style.lineHeight) style.lineHeight -= LINE_SLACK;
  // "m" has to beat the vertical margin that texts come with.
  if (props.m !== undefined) style.marginVertical = undefined;
  return { maxFontSizeMultiplier: 1.4, ...readBoxProps(theme, rest, style) };
}

/** Whether a word could be too long for its line. Most texts need no second look. */
function hasLongWord(text: string, fontSize: number) {
  const limit = Device.widthPercentage(60) / fontSize;
  return text.length > limit && text.split(/\s/).some(({ length }) => length > limit);
}

export function Text(props: TextProps) {
  const platformProps = readTextProps(useTheme(), props);
  const { children, numberOfLines, fontSize = 'xs', fontFamily = 'neue' } = props;
  const size = sizeOf(fontSize, fontFamily).fontSize;
  // What has one line alone is cut off at its end.
  const isMeasured = typeof children === 'string' && numberOfLines !== 1 && hasLongWord(children, size);
  return isMeasured ? (
    <WholeWords key={children} fontSize={size} {...platformProps} />
  ) : (
    <PlatformText {...platformProps} />
  );
}

/** A text that takes animated styles and entering and exiting animations. */
export const AText = (props: ATextProps) => <Animated.Text {...readTextProps(useTheme(), props)} />;
