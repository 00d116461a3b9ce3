/*
 * Shows the states of `Loaded` below one another: waiting for a first answer, an answer kept after
 * a failed refresh, and a first request that failed, in each of the three sizes.
 */
import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Skeleton } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';
import { Loaded } from './Loaded';

const skeleton = <Skeleton wide h="s60" />;
const waiting = { data: undefined, error: null, isFetching: true, refetch: () => undefined };
/**
 * Differs from `waiting` only in its error and in no longer fetching. With `data` still undefined
 * the failure shows; adding `data`, as the second example does, hides it.
 */
const failed = { ...waiting, error: { message: 'Network request failed' }, isFetching: false };
const draw = (text: string) => <Text>{text}</Text>;

export default () => (
  <Box gap="s12">
    <Loaded query={waiting} skeleton={skeleton}>
      {draw}
    </Loaded>
    <Loaded query={{ ...failed, data: 'An answer that could not be refreshed' }} skeleton={skeleton}>
      {draw}
    </Loaded>
    {(['button', 'section', 'screen'] as const).map((failure) => (
      <Box key={failure} gap="s12">
        <Divider />
        <Loaded query={failed} skeleton={skeleton} failure={failure}>
          {draw}
        </Loaded>
      </Box>
    ))}
  </Box>
);
