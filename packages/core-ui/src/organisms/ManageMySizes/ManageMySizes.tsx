import type { ProductFilterCollectionItemDataFragment } from 'core-api';
import { useStackSaveMySizes, useTranslation, useUserSizes } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { AuthRedirectType } from 'core-routes';
import {
  STATIC_FILTERS_KEYS,
  selectorFiltersDispatch,
  selectorIsMySizesActive,
  setMySizesActive,
  setMySizesNotActive,
  toFiltersStack,
  useFiltersStore,
  useSaveMySizesStore,
} from 'core-stores';

import { FiltersManager } from '../../molecules/FiltersManager';
import { useEditSaved } from '../ManageMyBrands/useEditSaved';

interface Props {
  stack: StackName;
  /** The sizes that the listing has. */
  supported: ProductFilterCollectionItemDataFragment[];
}

/** Shows only what fits the customer. */
export function ManageMySizes({ stack, supported }: Props) {
  const { t } = useTranslation();
  const { goMySizes } = useStackSaveMySizes();
  const { sizes, isKnown } = useUserSizes();
  const slice = toFiltersStack(stack);
  const dispatch = useFiltersStore(selectorFiltersDispatch(slice));
  const isActive = useFiltersStore(selectorIsMySizesActive(slice));
  const edit = useEditSaved({
    source: 'save_my_sizes',
    type: AuthRedirectType.SAVE_MY_SIZES,
    stack,
    open: () => {
      // Otherwise the editor loads them, and takes no choice until they are there.
      if (isKnown) useSaveMySizesStore.getState().setInitialSizes(sizes);
      goMySizes({ stack });
    },
  });

  const filters = [...sizes.values()].filter(({ name, type, value }) =>
    supported.some(({ id }) => id?.name === name && id.type === type && id.value === value),
  );
  return (
    <FiltersManager
      title={t('general.mySizes')}
      info={t('screens.saveMySizes.info')}
      isActive={sizes.size > 0 && isActive}
      isEnabled={sizes.size > 0}
      onActivatedChange={(isOn) =>
        isOn
          ? setMySizesActive(dispatch, { filterKey: STATIC_FILTERS_KEYS.size, filters })
          : setMySizesNotActive(dispatch)
      }
      subtitle={t('general.manageSizes')}
      onPress={edit}
    />
  );
}
