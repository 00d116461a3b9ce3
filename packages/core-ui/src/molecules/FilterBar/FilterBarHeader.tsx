/*
 * Draws the filter button at the start of the bar, whose label folds away as the chips scroll. The
 * scroll position comes in as a shared value and drives a spring for the label's width, from which
 * its opacity follows. A press opens the filters with the state of the bar's listing.
 */
import { useStackFilter, useTranslation } from 'core-hooks';
import { interpolate, type SharedValue, useAnimatedStyle, useDerivedValue, withSpring } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { testID } from '../../testID';
import { useFilterBarState } from './FilterBarProvider';
import { Label } from './Label';
import { BAR_HEIGHT, HEADER_TEXT_WIDTH_EXPANDED } from './sizes';

interface Props {
  scrollX: SharedValue<number>;
  /** The label folds away once the chips have moved so far. */
  foldAt: number;
}

/** Opens all filters. */
export function FilterBarHeader({ scrollX, foldAt }: Props) {
  const { t } = useTranslation();
  const state = useFilterBarState();
  const openFilter = useStackFilter();
  // The spring has just two targets, so the label folds or unfolds as a whole instead of following
  // the finger.
  const width = useDerivedValue(() => withSpring(scrollX.get() >= foldAt ? 0 : HEADER_TEXT_WIDTH_EXPANDED));
  // A spring can swing past its target, so the width is kept from going below 0. The label is
  // clear at 40% of its width and below; at 70% its opacity is 0.5.
  const fold = useAnimatedStyle(() => ({
    width: Math.max(0, width.get()),
    opacity: interpolate(width.get(), [0.4 * HEADER_TEXT_WIDTH_EXPANDED, HEADER_TEXT_WIDTH_EXPANDED], [0, 1], 'clamp'),
  }));
  // The variant comes after the state, so it wins over one held there. The label inside keeps its
  // full width and is cut off by its box, which spares it from wrapping while it folds.
  return (
    <PressableOpacity
      onPress={() => openFilter({ ...state, variant: 'all' })}
      accessibilityLabel={t('general.filter')}
      testID={testID.filters.filterButton}
    >
      <Row h={BAR_HEIGHT - 1} pl="s16" pr="s12" align="center" bg="background">
        <Svg name="filter" />
        <ABox overflow="hidden" align="center" style={fold}>
          <Label w={HEADER_TEXT_WIDTH_EXPANDED} textAlign="center">
            {t('general.filter')}
          </Label>
        </ABox>
      </Row>
    </PressableOpacity>
  );
}
