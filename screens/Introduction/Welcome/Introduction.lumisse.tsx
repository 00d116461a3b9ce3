import { Text } from 'core-ui';
import type { ReactNode } from 'react';

import { WelcomeLines } from './WelcomeLines';

export const IntroductionLumisseLogo = () => (
  <Text fontSize="sm" color="secondary.base" m={0}>
    We are Lumisse
  </Text>
);

/** The brand's claim is English in every country. */
const SLOGANS = ['Head', 'to toe.'];

export const IntroductionLumisse = ({ children }: { children?: ReactNode }) => (
  <WelcomeLines
    color="secondary.base"
    lines={[
      <IntroductionLumisseLogo key="logo" />,
      ...SLOGANS.map((slogan) => (
        <Text key={slogan} fontSize="4xl" fontWeight="heavy" lineHeight="s50" color="secondary.base" m={0}>
          {slogan}
        </Text>
      )),
    ]}
  >
    {children}
  </WelcomeLines>
);
