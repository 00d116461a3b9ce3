import { typography } from 'core-theme';

/** How dark the parts of a figure are. */
export const fills = { body: '#f2f2f2', light: '#e6e6e6', medium: '#c8c8c8', dark: '#aaa' };

export const sizeGuideColors = {
  /** Across or along what is measured. */
  measureLine: '#141414',
  /** From there to the label. */
  descLine: '#c8c8c8',
  /** The same, where it crosses dark clothes. */
  descDarkLine: '#aaaaaa',
};

export const sizeGuideText = {
  fill: '#141414',
  fontSize: 15,
  fontFamily: typography.fontWeights.neue.regular,
};
