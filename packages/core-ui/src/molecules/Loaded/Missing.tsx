import { Center } from '../../atoms/Center';
import { InfoPanelError } from '../InfoPanelError';

/** In place of a screen's content that the shop doesn't have. */
export const Missing = () => (
  <Center flex={1}>
    <InfoPanelError type="not-found" />
  </Center>
);
