import { useTranslation } from 'core-hooks';

import { Button } from '../../atoms/Button';
import { Center } from '../../atoms/Center';

/** Where the lists of somebody who has none would be. */
export function FirstWishlist({ onCreate }: { onCreate: () => void }) {
  const { t } = useTranslation();
  return (
    <Center flex={1} px="s16">
      <Button variant="solidGrey" fullWidth={false} onPress={onCreate}>
        {t('screens.selectWishlist.createWishlist')}
      </Button>
    </Center>
  );
}
