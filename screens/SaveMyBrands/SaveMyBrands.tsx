/*
 * Lets a customer pick favourite brands by heart and saves the choice to the account. The choice
 * lives in a shared store that the rows read and write and that also tells when to show the save
 * footer. It is first filled with the brands already saved; until then the hearts are disabled.
 * Saving sends the ids of the whole choice, passes the returned viewer on, and then brings a brand
 * filter that is already on in the opening listing in line with the new choice.
 */
import { gqlClient, useUpdateBrandsMutation } from 'core-api';
import {
  useBottomTabHeight,
  useKeyboardAvoidance,
  useManufacturers,
  useParams,
  useSafeGoBack,
  useTranslation,
  useUserBrands,
} from 'core-hooks';
import {
  createSaveMyBrandKey,
  myBrandToFilter,
  STATIC_FILTERS_KEYS,
  setMyBrandsActive,
  setMyBrandsNotActive,
  toFiltersStack,
  useFiltersStore,
  useSaveMyBrandsStore,
} from 'core-stores';
import { spacing } from 'core-theme';
import { AlphabetFlashList, Box, CustomersOnly, keepCustomer, LinkHeart, Loaded, SaveFooter, Screen } from 'core-ui';
import { useEffect, useEffectEvent } from 'react';

/** Who opens the editor has mostly filled it. Without the saved ones, saving would take them for removed. */
function useFilledChoice() {
  const isFilled = useSaveMyBrandsStore.use.initialBrands() !== null;
  const { brands, isKnown, failure } = useUserBrands();
  // An effect event reads the brands of the latest render, so the effect needn't list them as a
  // dependency and run again whenever their array changes.
  const fill = useEffectEvent(() => useSaveMyBrandsStore.getState().setInitialBrands(brands));
  useEffect(() => {
    if (isKnown && !isFilled) fill();
  }, [isKnown, isFilled]);
  // Once the store is filled, a failure to load the brands no longer takes the place of the list.
  return { isFilled, failure: isFilled ? undefined : failure };
}

function SaveMyBrandsItem({ id, name, isEnabled }: { id: string; name: string; isEnabled: boolean }) {
  const isActive = useSaveMyBrandsStore(({ brands }) => brands.has(createSaveMyBrandKey({ id })));
  const { setBrand, removeBrand } = useSaveMyBrandsStore.getState();
  return (
    <Box wide pr={25}>
      <LinkHeart
        title={name}
        isActive={isActive}
        isDisabled={!isEnabled}
        onPress={() => (isActive ? removeBrand({ id }) : setBrand({ id, name }))}
      />
    </Box>
  );
}

function useSaveBrands() {
  const { stack } = useParams('SaveMyBrands');
  const { mutateAsync } = useUpdateBrandsMutation(gqlClient);
  return async () => {
    const brands = [...useSaveMyBrandsStore.getState().brands.values()];
    const answer = await mutateAsync({ ids: brands.map(({ id }) => id) });
    keepCustomer(answer.CustomerOps?.updateBrands?.viewer);
    // Read after the request, so a filter that was switched off while it ran is not set again.
    const { dispatch, isMyBrandsActive } = useFiltersStore.getState()[toFiltersStack(stack)];
    // Saving never switches the filter on.
    if (!isMyBrandsActive) return;
    // With no brand left the filter goes off instead of being set to an empty list.
    if (brands.length === 0) return setMyBrandsNotActive(dispatch);
    setMyBrandsActive(dispatch, {
      filterKey: STATIC_FILTERS_KEYS.manufacturer,
      filters: brands.map(myBrandToFilter),
    });
  };
}

/** The customer's favourite brands, each with a heart. */
export function SaveMyBrands() {
  const { t } = useTranslation();
  const { height } = useBottomTabHeight();
  const goBack = useSafeGoBack();
  const query = useManufacturers();
  const { isFilled, failure } = useFilledChoice();
  const hasChanged = useSaveMyBrandsStore.use.showFooter();
  const save = useSaveBrands();
  useKeyboardAvoidance();
  return (
    <Screen title={t('general.myBrands')}>
      <CustomersOnly source="save_my_brands">
        <Loaded query={failure ?? query} hideLogo>
          {(brands) => (
            <AlphabetFlashList
              data={brands}
              extraData={isFilled}
              renderItem={({ item: { id, name } }) => <SaveMyBrandsItem id={id} name={name} isEnabled={isFilled} />}
              contentContainerStyle={{ paddingBottom: height + spacing.s48 }}
            />
          )}
        </Loaded>
        <SaveFooter label={t('general.save')} isShown={hasChanged} onSave={save} onEnd={() => void goBack()} />
      </CustomersOnly>
    </Screen>
  );
}
