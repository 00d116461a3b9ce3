import { InfoPanelError } from './InfoPanelError';

const press = () => undefined;

export default () => (
  <>
    <InfoPanelError error={{ message: 'Network request failed' }} onPress={press} />
    <InfoPanelError type="disabled-wishlist" onPress={press} buttonText="Sign in" />
    <InfoPanelError type="empty-listing" hideLogo />
  </>
);
