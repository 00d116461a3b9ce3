import { useTranslation } from 'core-hooks';
import { spacing } from 'core-theme';
import { ABox, Box, CardOption, type CardOptionItem, Divider, Flags, testID } from 'core-ui';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { OptionsTitle } from './OptionsTitle';
import { useOpenCountrySelect } from './useOpenCountrySelect';

interface Props {
  title: string;
  /** The chosen country; without a name while none is chosen. */
  item: CardOptionItem;
  /** Keeps the room of a card that is still to come. */
  showSkeleton?: boolean;
}

/** The country that the order goes to, where the shop delivers to several. */
export function SingleSelect({ title, item, showSkeleton = false }: Props) {
  const { t } = useTranslation();
  const choose = useOpenCountrySelect();
  const { name, isoCode, variant } = item;
  return (
    <Box bg="surface.light">
      <OptionsTitle title={title} edit={name ? choose : undefined} />
      <ABox entering={FadeIn} exiting={FadeOut} layout={LinearTransition}>
        <CardOption
          name={name || t('screens.onboarding.selectCountry')}
          isSelected={Boolean(name)}
          customIcon={isoCode && <Flags id={isoCode} width={spacing.s30} height={spacing.s20} />}
          onPress={choose}
          testID={testID.order.carrier(0, variant)}
        />
      </ABox>
      {showSkeleton && (
        <>
          <CardOption.Skeleton />
          <Divider />
        </>
      )}
      <Divider />
    </Box>
  );
}
