/*
 * Draws equal tabs over a highlight whose left edge is a shared value. A press starts the slide,
 * and onChange gets the id once the slide has ended. The caller then passes that id back as
 * initialOption, which marks the tab as selected.
 */
import { useLatest } from 'core-hooks';
import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ABox } from '../../atoms/Box';
import { ARow } from '../../atoms/Row';
import { Option, type SegmentedControlOption, type SegmentedControlOptionLook } from './Option';

const INSET = 8;

interface Props extends SegmentedControlOptionLook {
  options: SegmentedControlOption[];
  /** The id of the chosen one. Pass back what `onChange` tells to have its title stand out. */
  initialOption?: string | null;
  /** Called when the highlight has arrived. */
  onChange: (id: string) => void;
  width?: number;
}

/** Equal segments, with a highlight that slides to the chosen one. */
export function SegmentedControl({ options, initialOption, onChange, width, directory = 'column', fontSize }: Props) {
  const window = useWindowDimensions();
  const fullWidth = width ?? window.width - 2 * INSET;
  // The inset is left free at both ends. In a window 376 wide the control is 360 wide, and four
  // options get (360 - 16) / 4 = 86 each.
  const segment = (fullWidth - 2 * INSET) / options.length;
  // Index 2 of those four starts at 86 × 2 + 8 = 180. An unknown or missing id counts as the first
  // place. The index must match the option's place in the array, as the tabs are drawn in that
  // order.
  const leftOf = (id?: string | null) => segment * (options.find((option) => option.id === id)?.index ?? 0) + INSET;

  const left = useSharedValue(leftOf(initialOption));
  const highlight = useAnimatedStyle(() => ({ left: left.get() }));
  const change = useLatest(onChange);

  const choose = (id: string) => {
    left.set(
      withTiming(leftOf(id), undefined, (isFinished) => {
        // A new press cancels the running slide, whose callback then gets false and stays silent.
        // The callback runs on the UI thread, so the call has to be scheduled back to the
        // JavaScript side.
        if (isFinished) scheduleOnRN(change, id);
      }),
    );
  };

  // The highlight comes before the options so that it lies beneath their titles.
  return (
    <ARow h={55} w={fullWidth} bg="backgroundLight" borderRadius="r8" pl={INSET} accessibilityRole="tablist">
      <ABox
        absolute
        top="10%"
        h="80%"
        w={segment}
        bg="background"
        borderRadius="r6"
        style={[{ boxShadow: '0 1px 3px rgba(0, 0, 0, 0.18)' }, highlight]}
      />
      {options.map((option) => (
        <Option
          key={option.index}
          option={option}
          width={segment}
          isSelected={option.id === initialOption}
          onPress={choose}
          directory={directory}
          fontSize={fontSize}
        />
      ))}
    </ARow>
  );
}
