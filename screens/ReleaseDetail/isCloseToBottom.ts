import type { NativeScrollEvent } from 'react-native';

type Measures = Pick<NativeScrollEvent, 'layoutMeasurement' | 'contentOffset' | 'contentSize'>;

/** Whether somebody has scrolled to within `offset` points of the end. */
export function isCloseToBottom({ layoutMeasurement, contentOffset, contentSize }: Measures, offset = 0) {
  'worklet';
  return contentOffset.y > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height - offset;
}
