/*
 * Lays out one pressable row: an optional accessory, a column of title, children and description,
 * and something at the right end. The variant picks all the colours from `variants`, and the
 * roundness becomes a border style through `getBorderRadius`. The right end falls back to an arrow
 * with `??`, so null counts as nothing given, while an empty element or false keeps the arrow
 * away.
 */
import type { ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { ListItemSkeleton } from './ListItemSkeleton';
import { getBorderRadius, type ListItemRoundness } from './roundness';
import { ListItemVariantsType, variants } from './variants';

interface Props {
  title?: ReactNode;
  description?: ReactNode;
  /** Stands between the title and the description. */
  children?: ReactNode;
  accessoryLeft?: ReactNode;
  /** An arrow, unless anything else is given. An empty element leaves the place free. */
  accessoryRight?: ReactNode;
  /**
   * Without it the row is disabled, whatever `disabled` says, though the arrow still shows unless
   * `accessoryRight` replaces it.
   */
  onPress?: () => void;
  disabled?: boolean;
  /**
   * Left out, it gives square corners, as for a row in the middle of a group.
   */
  roundness?: ListItemRoundness;
  variant?: ListItemVariantsType;
  testID?: string;
}

/** A row of menus and settings. Rows stand in groups, whose outer corners are round. */
export function ListItem({
  title,
  description,
  children,
  accessoryLeft,
  accessoryRight,
  onPress,
  disabled = false,
  roundness,
  variant = ListItemVariantsType.DEFAULT,
  testID,
}: Props) {
  // An index into a complete record, so a new variant needs its own colours there before this
  // compiles.
  const colors = variants[variant];
  return (
    <PressableColor
      onPress={onPress}
      disabled={!onPress || disabled}
      bg={colors.backgroundColor}
      pressedColor={colors.backgroundPress}
      style={getBorderRadius(roundness)}
      testID={testID}
    >
      <Row wide align="center" p="s12">
        {accessoryLeft ? <Box mr="s12">{accessoryLeft}</Box> : null}
        <Box flex={1}>
          {typeof title === 'string' ? (
            <Text fontWeight="medium" color={colors.titleColor}>
              {title}
            </Text>
          ) : null}
          {children}
          {typeof description === 'string' ? (
            <Text fontSize="2xs" color={colors.descriptionColor} pr="s12">
              {description}
            </Text>
          ) : null}
        </Box>
        {accessoryRight ?? (
          <Box ml="s12">
            <Svg name="arrow-right" size="s16" color={colors.accessoryRightColor} />
          </Box>
        )}
      </Row>
    </PressableColor>
  );
}

// Lets callers write `ListItem.Skeleton`, so the placeholder comes along with the row's own
// import.
ListItem.Skeleton = ListItemSkeleton;
