import { WelcomeFrame } from './WelcomeFrame';

export const WelcomeTrovana = () => <WelcomeFrame bg="singletons.black" />;
