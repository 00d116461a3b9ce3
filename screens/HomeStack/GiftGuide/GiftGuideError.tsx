import { useBottomTabHeight } from 'core-hooks';
import { Center, InfoPanelError, Screen, StatusBar } from 'core-ui';

interface Props {
  error: unknown;
  refetch: () => unknown;
  isFetching: boolean;
}

/** Without an error the shop has no guide of this name. */
export function GiftGuideError({ error, refetch, isFetching }: Props) {
  const { height } = useBottomTabHeight();
  return (
    <Screen>
      <StatusBar />
      <Center flex={1} style={{ marginBottom: height }}>
        {error ? (
          <InfoPanelError error={error} onPress={() => void refetch()} isLoading={isFetching} />
        ) : (
          <InfoPanelError type="not-found" />
        )}
      </Center>
    </Screen>
  );
}
