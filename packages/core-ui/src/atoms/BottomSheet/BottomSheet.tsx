import PlatformSheet, { type BottomSheetProps } from '@gorhom/bottom-sheet';
import { getColor, useTheme } from 'core-theme';

import { BottomSheetBackground } from './BottomSheetBackground';
import { Handle } from './Handle';

interface Props extends Omit<BottomSheetProps, 'snapPoints'> {
  /** Heights in points. */
  snapPoints: number[];
}

/** A sheet that belongs to its screen: it stands over what lies behind, leaves that usable, and never closes. */
export function BottomSheet(props: Props) {
  const theme = useTheme();
  return (
    <PlatformSheet
      accessible={false}
      accessibilityRole={null}
      accessibilityLabel={null}
      animateOnMount={false}
      enableDynamicSizing={false}
      enableOverDrag={false}
      enablePanDownToClose={false}
      backgroundComponent={BottomSheetBackground}
      handleComponent={Handle}
      handleIndicatorStyle={{ width: 36, backgroundColor: getColor(theme, 'inputBorder') }}
      {...props}
    />
  );
}
