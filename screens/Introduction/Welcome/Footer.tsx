import { SizeKind } from 'core-api';
import { byBrand } from 'core-config';
import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { Box, Button, Row, Stagger, testID } from 'core-ui';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Leaving } from '../Leaving';
import { useGenderChoice } from './useGenderChoice';
import { useIntroduction } from './useIntroduction';

const LOOK = byBrand({
  trovana: { variant: 'solidLight', color: 'primary' },
  lumisse: { variant: 'solidInverse', color: 'secondary' },
});

const Entering = ({ children }: { children: ReactNode }) => (
  <Stagger initialEnteringDelay={duration.d400} duration={duration.d350}>
    {children}
  </Stagger>
);

function Genders() {
  const { t } = useTranslation();
  const { applying, choose } = useGenderChoice();
  const button = (gender: SizeKind) => ({ isLoading: applying === gender, onPress: () => void choose(gender) });
  return (
    <Entering>
      <Box gap="s16">
        <Row gap="s8">
          <Box flex={1}>
            <Button {...LOOK} {...button(SizeKind.Men)} testID={testID.onboarding.man}>
              {t('general.man')}
            </Button>
          </Box>
          <Box flex={1}>
            <Button {...LOOK} {...button(SizeKind.Women)} testID={testID.onboarding.woman}>
              {t('general.woman')}
            </Button>
          </Box>
        </Row>
        <Box align="center">
          <Button variant="ghost" fullWidth={false} {...button(SizeKind.Unisex)}>
            {t('general.notNow')}
          </Button>
        </Box>
      </Box>
    </Entering>
  );
}

/** Asks for the country while there is none, then for the catalogue to begin with. */
export function Footer() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { hasShop, isFocused, handleCountries } = useIntroduction();
  return (
    <Box flex={1} justify="flex-end" px="s16" pb={bottom > 0 ? bottom + 8 : 's16'}>
      {!hasShop && (
        <Entering key="country">
          <Button {...LOOK} onPress={handleCountries} testID={testID.onboarding.selectCountryToContinue}>
            {t('screens.onboarding.selectCountryToContinue')}
          </Button>
        </Entering>
      )}
      {hasShop && (
        <Leaving isShown={isFocused}>
          <Genders />
        </Leaving>
      )}
    </Box>
  );
}
