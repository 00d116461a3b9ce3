/*
 * Draws a place's title, the line below it when there is one, and an edit button when the caller
 * passes a handler. `createAddress` decides which text is the title.
 */
import { useTranslation } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Text } from '../../atoms/Text';
import { createAddress, type PlaceAddress } from './createAddress';

interface Props {
  address?: PlaceAddress | null;
  /** Edits the address. */
  onPress?: () => void;
}

export function CardOptionAddress({ address, onPress }: Props) {
  const { t } = useTranslation();
  // An empty object still passes; only null and undefined stop here.
  if (!address) return null;
  const { name, description } = createAddress(address);
  return (
    <Box pt="s16" gap="s4">
      <Text fontSize="3xs" fontWeight="heavy">
        {name}
      </Text>
      {description ? <Text fontSize="3xs">{description}</Text> : null}
      {onPress && (
        <Box pt="s8">
          <Button size="md" variant="solidGrey" color="secondary" onPress={onPress}>
            {t('general.edit')}
          </Button>
        </Box>
      )}
    </Box>
  );
}
