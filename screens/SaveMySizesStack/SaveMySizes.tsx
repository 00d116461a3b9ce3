/*
 * Hosts the size editor: a stack of its own, with a list of kinds and two screens for the sizes of
 * one kind, above a single save footer. The screens share the chosen sizes through a store, so one
 * save covers changes made across several kinds. After a save the returned viewer is passed on
 * and, when the opening listing is known and its size filter is on, that filter takes over the new
 * sizes. Leaving the editor resets the store.
 */
import { createStackNavigator, type StackHeaderProps } from '@react-navigation/stack';
import { gqlClient, useSizesQuery, useUpdateSizesMutation } from 'core-api';
import { useParams, useSafeGoBack, useTranslation } from 'core-hooks';
import type { SaveMySizesParamList, StackName } from 'core-navigation';
import { AuthRedirectType, Routes } from 'core-routes';
import {
  STATIC_FILTERS_KEYS,
  setMySizesActive,
  setMySizesNotActive,
  toFiltersStack,
  useFiltersStore,
  useSaveMySizesStore,
} from 'core-stores';
import { Box, CustomersOnly, keepCustomer, SaveFooter, StatusBar, TopNavigation } from 'core-ui';
import { useEffect, useState } from 'react';
import { startAfresh } from 'screens/startAfresh';
import { useSlidingStack } from 'screens/useSlidingStack';

import { SaveMySizesCategory } from './SaveMySizesCategory';
import { SaveMySizesFootwear } from './SaveMySizesFootwear';
import { SaveMySizesItems } from './SaveMySizesItems';
import { useFilledSizes } from './useFilledSizes';

const Stack = createStackNavigator<SaveMySizesParamList>();

function Header({ route, progress }: StackHeaderProps) {
  const { t } = useTranslation();
  const goBack = useSafeGoBack();
  const { data } = useSizesQuery(gqlClient);
  const { id } = (route.params ?? {}) as { id?: string };
  // Until the sizes are loaded, or for an id that isn't among them, no category is found and the
  // title stays empty.
  const category = data?.products?.sizes?.find((size) => size?.id === id);
  return (
    <TopNavigation
      title={route.name === Routes.SAVE_MY_SIZES_CATEGORIES ? t('general.manageSizes') : (category?.title ?? '')}
      divider
      progress={progress}
      accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
    />
  );
}

/** The listing that the editor was opened from. Its inner screens get parameters of their own, without it. */
function useOpener() {
  const { params } = useParams('SaveMySizes') as { params?: { stack?: StackName } };
  const [stack, setStack] = useState(params?.stack);
  // Setting state while rendering makes React start over with the new value before the children
  // render. The comparison ends that after one round, and parameters without a stack leave the
  // remembered one in place.
  if (params?.stack && params.stack !== stack) setStack(params.stack);
  return stack;
}

function useSaveSizes(stack?: StackName) {
  const { mutateAsync } = useUpdateSizesMutation(gqlClient);
  return async () => {
    // Taken from the store at the press, not from a render, so the latest choice is sent, as a
    // full list.
    const input = [...useSaveMySizesStore.getState().sizes.values()];
    const answer = await mutateAsync({ input });
    keepCustomer(answer.CustomerOps?.updateSizes?.viewer);
    // Without a known opener there is no listing whose filter could follow; the sizes themselves
    // are saved by now.
    if (!stack) return;
    const { dispatch, isMySizesActive } = useFiltersStore.getState()[toFiltersStack(stack)];
    // Saving never switches the filter on.
    if (!isMySizesActive) return;
    if (input.length === 0) setMySizesNotActive(dispatch);
    else setMySizesActive(dispatch, { filterKey: STATIC_FILTERS_KEYS.size, filters: input });
  };
}

/** The customer's sizes, kind by kind. What is not saved is gone with the editor. */
export function SaveMySizes() {
  const { t } = useTranslation();
  const stack = useOpener();
  const save = useSaveSizes(stack);
  const isFilled = useFilledSizes();
  const hasChanged = useSaveMySizesStore.use.showFooter();
  const goBack = useSafeGoBack();
  // The effect does nothing on mounting; the function it returns runs once, on unmounting.
  useEffect(() => () => useSaveMySizesStore.getState().resetSizes(), []);

  const options = useSlidingStack((props) => <Header {...props} />);
  return (
    <Box flex={1} bg="background">
      <StatusBar />
      <CustomersOnly
        title={t('general.manageSizes')}
        source="save_my_sizes"
        redirect={{ type: AuthRedirectType.SAVE_MY_SIZES, stack }}
      >
        <Stack.Navigator
          initialRouteName={Routes.SAVE_MY_SIZES_CATEGORIES}
          screenOptions={options}
          screenLayout={startAfresh}
        >
          <Stack.Screen name={Routes.SAVE_MY_SIZES_CATEGORIES} component={SaveMySizesCategory} />
          <Stack.Screen name={Routes.SAVE_MY_SIZES_ITEMS} component={SaveMySizesItems} />
          <Stack.Screen name={Routes.SAVE_MY_SIZES_FOOTWEAR} component={SaveMySizesFootwear} />
        </Stack.Navigator>
        <SaveFooter
          label={t('screens.saveMySizes.save')}
          isShown={isFilled && hasChanged}
          onSave={save}
          onEnd={() => void goBack()}
        />
      </CustomersOnly>
    </Box>
  );
}
