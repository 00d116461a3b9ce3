import { duration, type Spacing, spacing } from 'core-theme';
import { Image as PlatformImage, type ImageProps as PlatformImageProps } from 'expo-image';
import type { DimensionValue } from 'react-native';

export interface ImageProps extends Omit<PlatformImageProps, 'width' | 'height'> {
  width?: Spacing | DimensionValue;
  height?: Spacing | DimensionValue;
  borderRadius?: number;
}

const scale: Record<string, number | undefined> = spacing;
const lengthOf = (length: ImageProps['width']) =>
  (typeof length === 'string' ? scale[length] : undefined) ?? (length as DimensionValue | undefined);

/** A picture that fades in. An empty `transition` shows it at once. */
export const Image = ({ width, height, borderRadius, style, ...props }: ImageProps) => (
  <PlatformImage
    style={[{ borderRadius, height: lengthOf(height), width: lengthOf(width) }, style]}
    transition={{ duration: duration.d100, timing: 'linear' }}
    // Browsers would wait until it is almost in sight. Lists draw ahead so that it is there by then.
    loading="eager"
    // Decoration, unless the caller names it.
    accessibilityLabel={props.alt ?? ''}
    {...props}
  />
);
