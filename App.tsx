import { Config } from 'core-config';
import { Sentry } from 'core-services';
import { LogBox } from 'react-native';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { App } from 'screens/App/App';
import { fontLoader } from 'screens/App/fontLoader';
import { initAppServices } from 'screens/App/initAppServices';

// The cover asks for them again, and reports what went wrong.
fontLoader().catch(() => undefined);
enableScreens();
enableFreeze();
initAppServices();

const Root = () => <App app={Config.APP} fontLoader={fontLoader} />;

export default Sentry.wrap(Root);

LogBox.ignoreAllLogs();
