import { byBrand } from 'core-config';
import { useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Stagger } from '../../atoms/Stagger';
import { testID } from '../../testID';

interface Props {
  title: string;
  /** When they come in, in ms. */
  delay: number;
  isLoading?: boolean;
  onPress: () => void;
  onNotNow: () => void;
}

/** The buttons are made for dark ground, which the second brand's light pages lack. */
const PANEL = byBrand({
  trovana: undefined,
  lumisse: { bg: 'primary.base', pt: 's20', style: { borderTopLeftRadius: 24, borderTopRightRadius: 24 } },
});

/** At the bottom of a page that asks for something: yes, or not now. */
export function AnswerButtons({ title, delay, isLoading, onPress, onNotNow }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  return (
    <Stagger initialEnteringDelay={delay} duration={duration.d350}>
      <Box px="s16" pb={bottom > 0 ? bottom + 8 : 's16'} gap="s16" align="center" {...PANEL}>
        <Box wide>
          <Button variant="solidLight" isLoading={isLoading} onPress={onPress}>
            {title}
          </Button>
        </Box>
        <Button variant="ghost" fullWidth={false} onPress={onNotNow} testID={testID.onboarding.notNow}>
          {t('general.notNow')}
        </Button>
      </Box>
    </Stagger>
  );
}
