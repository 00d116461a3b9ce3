import { InfoPanelError } from './InfoPanelError';

export default () => <InfoPanelError error={{ message: 'UNSUPPORTED_VERSION' }} />;
