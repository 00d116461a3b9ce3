import { createDynamicComponent } from 'core-ui';

import { IntroductionLumisse } from './Introduction.lumisse';
import { IntroductionTrovana } from './Introduction.trovana';

/** The brand's welcoming words and the country; its children stand below them. */
export const Introduction = createDynamicComponent({ trovana: IntroductionTrovana, lumisse: IntroductionLumisse });
