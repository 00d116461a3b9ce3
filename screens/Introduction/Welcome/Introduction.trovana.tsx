import { useTranslation } from 'core-hooks';
import { Box, Row, Svg, Text, type TextProps } from 'core-ui';
import type { ReactNode } from 'react';

import { WelcomeLines } from './WelcomeLines';

const BrandText = (props: TextProps) => (
  <Text fontFamily="orvek" fontSize="sm" textTransform="uppercase" color="singletons.white" m={0} {...props} />
);

export function IntroductionTrovanaLogo() {
  const { t } = useTranslation();
  return (
    <Row gap="s6" align="center">
      <BrandText fontWeight="medium">{t('screens.onboarding.title')}</BrandText>
      <Box>
        <BrandText>{t('general.trovana')}</BrandText>
        <Box absolute top={-6} left={4} pointerEvents="none">
          <Svg name="logo-line" />
        </Box>
      </Box>
    </Row>
  );
}

export function IntroductionTrovana({ children }: { children?: ReactNode }) {
  const { t } = useTranslation();
  const slogans = [t('general.premium'), t('general.unique'), t('general.limited')];
  return (
    <WelcomeLines
      color="singletons.white"
      lines={[
        <IntroductionTrovanaLogo key="logo" />,
        ...slogans.map((slogan) => (
          // Stands 50 points below the last one. A lower line than the font's own would lose its accents on iPhones.
          <BrandText key={slogan} fontSize="3xl" lineHeight={66} my={-8}>
            {slogan}
          </BrandText>
        )),
      ]}
    >
      {children}
    </WelcomeLines>
  );
}
