import { Steps } from './Steps';

export const IntroductionTrovana = () => <Steps />;
