import { navigate, useAppNavigation, useTranslation, useUserBrands } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { AuthRedirectType, Routes } from 'core-routes';
import {
  myBrandToFilter,
  STATIC_FILTERS_KEYS,
  selectorFiltersDispatch,
  selectorIsMyBrandsActive,
  setMyBrandsActive,
  setMyBrandsNotActive,
  toFiltersStack,
  useFiltersStore,
  useSaveMyBrandsStore,
} from 'core-stores';

import { FiltersManager } from '../../molecules/FiltersManager';
import { useEditSaved } from './useEditSaved';

interface Props {
  stack: StackName;
  /** The brands that the listing has. */
  supported: string[];
}

/** Shows only the customer's favourite brands. */
export function ManageMyBrands({ stack, supported }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { brands, isKnown } = useUserBrands();
  const slice = toFiltersStack(stack);
  const dispatch = useFiltersStore(selectorFiltersDispatch(slice));
  const isActive = useFiltersStore(selectorIsMyBrandsActive(slice));
  const edit = useEditSaved({
    source: 'save_my_brands',
    type: AuthRedirectType.SAVE_MY_BRANDS,
    stack,
    open: () => {
      const { setInitialBrands, resetBrands } = useSaveMyBrandsStore.getState();
      // Otherwise the editor loads them, and takes no choice until they are there.
      if (isKnown) setInitialBrands(brands);
      else resetBrands();
      navigate(navigation, Routes.SAVE_MY_BRANDS, { stack });
    },
  });

  const filters = [...brands.values()].filter(({ id }) => supported.includes(id)).map(myBrandToFilter);
  return (
    <FiltersManager
      title={t('general.myBrands')}
      info={t('screens.saveMyBrands.info')}
      isActive={brands.size > 0 && isActive}
      isEnabled={brands.size > 0}
      onActivatedChange={(isOn) =>
        isOn
          ? setMyBrandsActive(dispatch, { filterKey: STATIC_FILTERS_KEYS.manufacturer, filters })
          : setMyBrandsNotActive(dispatch)
      }
      subtitle={t('general.manageBrands')}
      onPress={edit}
      pr="s24"
    />
  );
}
