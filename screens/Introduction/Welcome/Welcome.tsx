import { createDynamicComponent } from 'core-ui';

import { WelcomeLumisse } from './Welcome.lumisse';
import { WelcomeTrovana } from './Welcome.trovana';

export const Welcome = createDynamicComponent({ trovana: WelcomeTrovana, lumisse: WelcomeLumisse });
