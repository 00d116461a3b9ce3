import { Steps } from './Steps';

export const IntroductionLumisse = () => <Steps />;
