import { useTopNavigationHeight, useTranslation } from 'core-hooks';
import { ABox, Box, ClearInput, TextInput, type TextInputHandle, TopNavigation } from 'core-ui';
import type { Ref } from 'react';
import { FadeIn } from 'react-native-reanimated';

interface Props {
  ref: Ref<TextInputHandle>;
  searchValue: string;
  setSearchValue: (text: string) => void;
  onFocusSearchInput: () => void;
  onBlurSearchInput: () => void;
  onPressClose: () => void;
  onReset: () => void;
  isLoading: boolean;
}

/** The field over the top of the map. */
export function SearchPickupPointsHeader({ ref, searchValue, setSearchValue, isLoading, ...actions }: Props) {
  const { t } = useTranslation();
  const { height, top } = useTopNavigationHeight();
  return (
    <Box wide h={height} pt={top} zIndex="z100">
      <ABox px="s16" pt="s4" entering={FadeIn}>
        <TextInput
          ref={ref}
          value={searchValue}
          onChangeText={setSearchValue}
          onFocus={actions.onFocusSearchInput}
          onBlur={actions.onBlurSearchInput}
          placeholder={t('screens.cart.pickPoint.search.placeholder')}
          accessoryLeft={<TopNavigation.BackArrow onPress={actions.onPressClose} />}
          accessoryLeftPadding={56}
          accessoryRight={<ClearInput onReset={actions.onReset} isLoading={isLoading} isEmpty={!searchValue} />}
          autoCorrect={false}
          returnKeyType="search"
        />
      </ABox>
    </Box>
  );
}
