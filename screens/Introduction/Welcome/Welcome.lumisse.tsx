import { WelcomeFrame } from './WelcomeFrame';

export const WelcomeLumisse = () => <WelcomeFrame bg="primary.base" />;
