import { useBottomTabHeight } from 'core-hooks';

import { Box } from '../../atoms/Box';
import { InfoPanelError } from '../../molecules/InfoPanelError';

interface Props {
  isLoading: boolean;
  error: unknown;
  onRefresh: () => void;
}

/** Takes the place of a list that could not be loaded. */
export function ListingError({ isLoading, error, onRefresh }: Props) {
  const { height } = useBottomTabHeight();
  if (isLoading || !error) return null;
  return (
    <Box flex={1} justify="center" mb={height}>
      <InfoPanelError error={error} onPress={onRefresh} />
    </Box>
  );
}
