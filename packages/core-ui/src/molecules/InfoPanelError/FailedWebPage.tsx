import { Center } from '../../atoms/Center';
import { InfoPanelError } from './InfoPanelError';

/** For `renderFailure` of a `WebView`: phones would show the error's code, in English. */
export const FailedWebPage = ({ onPress }: { onPress: () => void }) => (
  <Center absolute inset={0} bg="background">
    <InfoPanelError type="network" onPress={onPress} />
  </Center>
);
