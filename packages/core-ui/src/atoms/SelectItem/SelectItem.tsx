import { useLatest } from 'core-hooks';
import { memo, type ReactNode } from 'react';

import { Box } from '../Box';
import { PressableColor } from '../PressableColor';
import { Row } from '../Row';
import { Text } from '../Text';

interface LookProps {
  id: string;
  title?: string | null;
  icon?: ReactNode;
  isSelected?: boolean;
  enableDeselect?: boolean;
  testID?: string;
}

export interface SelectItemProps extends LookProps {
  unitId?: string;
  onSelectItem: (id: string, unitId?: string) => void;
}

const Look = memo(
  ({ title, icon, isSelected, enableDeselect, testID, onPress }: LookProps & { onPress: () => void }) => (
    <PressableColor isSelected={isSelected} enableDeselect={enableDeselect} onPress={onPress} testID={testID}>
      <Row wide px="s16" py="s20" align="center">
        <Box>{icon}</Box>
        <Box flexShrink={1} pl={icon ? 's16' : 's0'} pb="s2">
          <Text fontSize="xs">{title}</Text>
        </Box>
      </Row>
    </PressableColor>
  ),
  // Callers build the icon anew each time: a list of two hundred countries would be drawn again for nothing.
  (before, after) =>
    before.id === after.id &&
    before.title === after.title &&
    before.isSelected === after.isSelected &&
    before.enableDeselect === after.enableDeselect,
);

export function SelectItem({ unitId, onSelectItem, ...look }: SelectItemProps) {
  const select = useLatest(() => onSelectItem(look.id, unitId));
  return <Look {...look} onPress={select} />;
}
