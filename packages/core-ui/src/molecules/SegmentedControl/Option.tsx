/*
 * Renders one segment as a pressable tab with an optional icon and title. It keeps no state: the
 * parent says whether it is selected and receives the id on a press. Selection shows here in the
 * title's weight and the accessibility state, while the sliding highlight is the parent's.
 */
import type { ReactElement } from 'react';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Text, type TextProps } from '../../atoms/Text';

export interface SegmentedControlOption {
  /**
   * Should be unique within a control, which takes the first match when it looks up where the
   * highlight goes.
   */
  id: string;
  /** Its place, counted from 0. */
  index: number;
  /**
   * When null or missing, no text is drawn and the id becomes the accessibility label. An empty
   * title draws no text either, but the id doesn't replace it as the label.
   */
  title?: string | null;
  /** An element, or the address of a picture. */
  icon?: string | ReactElement | null;
}

export interface SegmentedControlOptionLook {
  /** Whether the icon stands beside the title or above it. */
  directory?: 'row' | 'column';
  fontSize?: TextProps['fontSize'];
}

interface Props extends SegmentedControlOptionLook {
  option: SegmentedControlOption;
  /**
   * An equal share of the control's inner width, the same as the highlight's.
   */
  width: number;
  isSelected: boolean;
  onPress: (id: string) => void;
}

export const Option = ({ option: { id, title, icon }, width, isSelected, onPress, directory, fontSize }: Props) => (
  <Box w={width} align="center" justify="center">
    <PressableOpacity
      wide
      tall
      align="center"
      justify="center"
      {...(directory === 'row' && { px: 's4', gap: 's8' })}
      opacityStrength="high"
      accessibilityRole="tab"
      accessibilityLabel={title ?? id}
      accessibilityState={{ selected: isSelected }}
      onPress={() => onPress(id)}
      style={{ flexDirection: directory }}
    >
      {typeof icon === 'string' ? <Image source={icon} width="s30" height="s30" contentFit="contain" /> : icon}
      {title ? (
        <Text
          fontSize={fontSize}
          fontWeight={isSelected ? 'medium' : 'regular'}
          // Above the title an icon leaves room for one line.
          numberOfLines={directory === 'row' ? 2 : 1}
          flexShrink={1}
          m={0}
        >
          {title}
        </Text>
      ) : null}
    </PressableOpacity>
  </Box>
);
