import { createDynamicComponent } from 'core-ui';

import { IntroductionLumisse } from './Introduction.lumisse';
import { IntroductionTrovana } from './Introduction.trovana';

/** What a shopper goes through at the first start, before the tabs. */
export const Introduction = createDynamicComponent({ trovana: IntroductionTrovana, lumisse: IntroductionLumisse });
