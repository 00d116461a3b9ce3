import { PixelRatio } from 'react-native';

interface Picture {
  small?: string | null;
  medium?: string | null;
  large?: string | null;
}

/** The address in the size that suits the screen, or in the next best one. */
export function pickImageByPixelRatio(picture: Picture | null | undefined): string | undefined {
  const { small, medium, large } = picture ?? {};
  const density = PixelRatio.get();
  if (density >= 2) return large || medium || small || undefined;
  if (density >= 1.5) return medium || large || small || undefined;
  return small || medium || large || undefined;
}

interface Covers {
  cover?: readonly Picture[] | null;
  coverWoman?: readonly Picture[] | null;
}

/** A product's picture in listings and sliders. Not every product has one for women. */
export const pickCover = (images: Covers | null | undefined, isForWomen: boolean) =>
  pickImageByPixelRatio((isForWomen && images?.coverWoman?.[0]) || images?.cover?.[0]);
