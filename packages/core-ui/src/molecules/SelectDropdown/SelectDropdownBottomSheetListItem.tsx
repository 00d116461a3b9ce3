/*
 * Draws one row of the dropdown sheet: a title over a bottom border, with a spinner while its
 * press is being handled.
 */
import { useBoolean } from 'core-hooks';
import { Device } from 'core-theme';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { Row } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { testID } from '../../testID';

interface Props {
  title: string;
  position: number;
  /** The row shows a spinner until this is through. */
  onPress: () => void | Promise<void>;
}

export function SelectDropdownBottomSheetListItem({ title, position, onPress }: Props) {
  const [isLoading, setIsLoading] = useBoolean();
  // iOS gets the id on the pressable and Android on the row inside it, so neither platform meets
  // it twice in one row.
  const id = testID.general.dropdown(position);

  // `await` also takes a handler that returns nothing, so a plain pick and one that fetches first
  // share this path. The spinner state belongs to the row, so the other rows show none.
  const press = async () => {
    setIsLoading(true);
    await onPress();
    setIsLoading(false);
  };

  return (
    <PressableOpacity onPress={press} testID={Device.selectOnlyIOS(id)}>
      <Row
        wide
        align="center"
        gap="s12"
        py="s22"
        borderBottomWidth="s1"
        borderBottomColor="inputBorder"
        testID={Device.selectOnlyAndroid(id)}
      >
        <Box flex={1}>
          <Text fontSize="xs" fontWeight="medium" m={0}>
            {title}
          </Text>
        </Box>
        {isLoading && <ActivityIndicator />}
      </Row>
    </PressableOpacity>
  );
}
