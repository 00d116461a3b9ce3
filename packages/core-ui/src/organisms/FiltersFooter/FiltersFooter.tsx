import { useFiltersQuery, useKeyboardDismiss, useTranslation } from 'core-hooks';
import type { FilterBarState } from 'core-navigation';
import { Haptics } from 'core-services';

import { Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Divider } from '../../atoms/Divider';
import { Footer } from '../../atoms/Footer';
import { useReturnToListing } from './useReturnToListing';

/** Says how many products the filters leave, and leads back to them. */
export function FiltersFooter(listing: FilterBarState) {
  const { t } = useTranslation();
  const { total, error, isLoading } = useFiltersQuery(listing);
  const dismissKeyboard = useKeyboardDismiss();
  const returnToListing = useReturnToListing(listing);

  const press = async () => {
    // A typed price counts once its field is left, which phones don't do for a button.
    dismissKeyboard();
    await Haptics.impactFeedbackMedium();
    returnToListing();
  };

  return (
    <Footer>
      <Divider />
      <Box px="s16" pt="s14">
        <Button onPress={press} isLoading={isLoading && !total}>
          {error && !total ? t('general.showProducts') : t('screens.filters.showTotalProducts', { total })}
        </Button>
      </Box>
    </Footer>
  );
}
