import { useIsUserAuthenticated } from 'core-hooks';
import { ABox, Box, Divider, InfoPanelError, ListItem, ListItemRoundness, Row, Skeleton } from 'core-ui';
import { FadeIn, FadeOut } from 'react-native-reanimated';

const Title = () => (
  <Box mt="s24" mb="s8" px="s12">
    <Skeleton type="dark" borderRadius="rb8" w={220} h={18} />
  </Box>
);

const Gender = () => (
  <Row pt="s24" gap="s8">
    {['men', 'women', 'kids'].map((gender) => (
      <Box key={gender} flex={1}>
        <Skeleton type="dark" borderRadius="rb8" wide h={52} />
      </Box>
    ))}
  </Row>
);

/** Rows of a section, the outer corners round. */
const Rows = ({ count }: { count: number }) =>
  Array.from({ length: count }, (_, index) => {
    const corners = index === count - 1 ? ListItemRoundness.BOTTOM : ListItemRoundness.NONE;
    return (
      // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all the same
      <Box key={index}>
        <ListItem.Skeleton type="title" roundness={index === 0 ? ListItemRoundness.TOP : corners} />
        {index < count - 1 && <Divider />}
      </Box>
    );
  });

const Preferences = () => (
  <>
    <Title />
    <ListItem.Skeleton type="title-description" />
    <Gender />
  </>
);

const CustomerSkeleton = () => (
  <>
    <Box h="s24" />
    <ListItem.Skeleton type="title-description" />
    <Box pt="s24">
      <Skeleton type="dark" borderRadius="rb8" wide h={158} />
    </Box>
    <Preferences />
    <Title />
    <Rows count={2} />
    <Title />
    <Rows count={2} />
    <Title />
    <Rows count={5} />
  </>
);

const GuestSkeleton = () => (
  <>
    <Box h="s24" />
    <ListItem.Skeleton height={86} roundness={ListItemRoundness.TOP} />
    <Divider />
    <ListItem.Skeleton type="title" roundness={ListItemRoundness.BOTTOM} />
    <Box mt="s8">
      <Skeleton type="dark" borderRadius="rb8" wide h="s24" />
    </Box>
    <Preferences />
    <Title />
    <Rows count={5} />
  </>
);

interface Props {
  error: unknown;
  isLoading: boolean;
  isFetching: boolean;
  refetchOnError: () => Promise<void>;
}

/** What stands in place of the menu until it is there. */
export function ProfileSectionListEmptyComponent({ error, isLoading, isFetching, refetchOnError }: Props) {
  const isSignedIn = useIsUserAuthenticated();
  if (error && !isLoading) {
    return (
      <Box pt="s40">
        <InfoPanelError error={error} onPress={refetchOnError} isLoading={isFetching} />
      </Box>
    );
  }
  return (
    <ABox key={isSignedIn ? 'customer' : 'guest'} entering={FadeIn} exiting={FadeOut} pointerEvents="none">
      {isSignedIn ? <CustomerSkeleton /> : <GuestSkeleton />}
    </ABox>
  );
}
