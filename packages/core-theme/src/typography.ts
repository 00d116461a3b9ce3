import { byBrand } from 'core-config';

import { Device } from './Device';
import type { FontFace } from './fonts';

export type FontFamily = 'neue' | 'orvek';
export type FontSize = '4xs' | '3xs' | '2xs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | '3xl' | '4xl';
export type FontWeight =
  'ultraLight' | 'thin' | 'light' | 'regular' | 'medium' | 'bold' | 'heavy' | 'black' | 'extraBlack';

interface FontStyle {
  fontFamily: FontFace;
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
}

const neue = (fontSize: number, lineHeight: number): FontStyle => ({
  fontFamily: 'NeueRegular',
  fontSize,
  lineHeight,
  letterSpacing: fontSize > 14 ? -0.02 * fontSize : 0,
});

// The brand typeface is narrow: at the same size it would look much smaller than the text around it.
const orvek = (fontSize: number, lineHeight: number): FontStyle => ({
  fontFamily: 'OrvekCondensed',
  fontSize,
  lineHeight,
  letterSpacing: 0.01 * fontSize,
});

const fontSizes: Record<FontSize, Record<FontFamily, FontStyle>> = {
  '4xs': { neue: neue(9, 12), orvek: orvek(11, 13) },
  '3xs': { neue: neue(10, 15), orvek: orvek(13, 15) },
  '2xs': { neue: neue(12, 16), orvek: orvek(16, 18) },
  xs: { neue: neue(14, 19), orvek: orvek(18, 21) },
  sm: { neue: neue(16, 21), orvek: orvek(21, 24) },
  md: { neue: neue(18, 24), orvek: orvek(25, 29) },
  lg: { neue: neue(22, 28), orvek: orvek(30, 34) },
  xl: { neue: neue(28, 34), orvek: orvek(38, 43) },
  '2xl': { neue: neue(34, 40), orvek: orvek(46, 52) },
  '3xl': { neue: neue(42, 48), orvek: orvek(54, 60) },
  '4xl': { neue: neue(48, 54), orvek: orvek(64, 70) },
};

/** Each weight is a font file of its own: asking the platform for a weight would make it thicken the regular one. */
const fontWeights: Record<FontFamily, Record<FontWeight, FontFace>> = {
  neue: {
    ultraLight: 'NeueUltraLight',
    thin: 'NeueThin',
    light: 'NeueLight',
    regular: 'NeueRegular',
    medium: 'NeueMedium',
    bold: 'NeueBold',
    heavy: 'NeueHeavy',
    black: 'NeueBlack',
    extraBlack: 'NeueExtraBlack',
  },
  orvek: {
    ultraLight: 'OrvekMedium',
    thin: 'OrvekMedium',
    light: 'OrvekMedium',
    regular: 'OrvekCondensed',
    medium: 'OrvekMedium',
    bold: 'OrvekCondensed',
    heavy: 'OrvekCondensed',
    black: 'OrvekCondensed',
    extraBlack: 'OrvekCondensed',
  },
};

export const typography = { fontSizes, fontWeights };

/**
 * What lines are lowered by when they are drawn. iPhones leave out a text's last line where rounding has made its box a
 * hair too low. React Native mends that in 0.88.
 */
export const LINE_SLACK = Device.isApple ? 0.01 : 0;

/** How headings and buttons are written: the main brand shouts. */
export const headingCase = byBrand({ trovana: 'uppercase', lumisse: 'none' });
