import { useScrollToTop } from '@react-navigation/native';
import type { CartProductDataFragment } from 'core-api';
import { useBottomTabHeight } from 'core-hooks';
import { Device, spacing } from 'core-theme';
import { Box, createCartCardProduct, createCartLineKey, KeyboardScrollView, NextFrame, RefreshControl } from 'core-ui';
import { type ComponentProps, useEffect, useRef } from 'react';
import type { FlatList } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';

import { CartEmpty } from './CartEmpty';
import { CartFooter } from './CartFooter';
import { CartHeader } from './CartHeader';
import { CartItem } from './CartItem';

/** Below the field for a code stands the button that confirms it. */
const CONFIRM_HEIGHT = 72;

interface Props
  extends Omit<ComponentProps<typeof CartHeader>, 'isEmpty'>,
    Omit<ComponentProps<typeof CartFooter>, 'isEmpty'> {
  data: CartProductDataFragment[];
  refetchByUser: () => Promise<void>;
  isRefetchingByUser: boolean;
}

export function CartProductList(props: Props) {
  const { data, warnings, freeShippingInfo, refetchByUser, isRefetchingByUser, ...footer } = props;
  const list = useRef<FlatList<CartProductDataFragment>>(null);
  const { height } = useBottomTabHeight();
  const isEmpty = data.length === 0;
  const warningText = warnings.map(({ message }) => message).join();
  useScrollToTop(list);

  // It stands above the lines, and whoever changes one further down would not see it come.
  useEffect(() => {
    if (warningText) list.current?.scrollToOffset({ offset: 0 });
  }, [warningText]);

  return (
    <Box flex={1} mb={height + Device.footer.medium}>
      <Animated.FlatList
        ref={list as never}
        data={data}
        keyExtractor={createCartLineKey}
        renderItem={({ item }) => <CartItem {...createCartCardProduct(item)} />}
        renderScrollComponent={(scroll) => <KeyboardScrollView {...scroll} bottomOffset={CONFIRM_HEIGHT} />}
        itemLayoutAnimation={LinearTransition}
        ListHeaderComponent={<CartHeader warnings={warnings} freeShippingInfo={freeShippingInfo} isEmpty={isEmpty} />}
        ListFooterComponent={
          <NextFrame>
            <CartFooter {...footer} isEmpty={isEmpty} />
          </NextFrame>
        }
        ListEmptyComponent={CartEmpty}
        scrollEnabled={!isEmpty}
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        refreshControl={<RefreshControl refreshing={isRefetchingByUser} onRefresh={refetchByUser} />}
        contentContainerStyle={{ paddingBottom: spacing.s100 }}
      />
    </Box>
  );
}
