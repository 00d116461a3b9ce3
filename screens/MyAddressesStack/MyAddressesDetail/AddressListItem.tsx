import type { AddressDataFragment } from 'core-api';
import { useActionSheet, useStackMyAddresses, useTranslation } from 'core-hooks';
import { ABox, AddressInfo, Box, GlyphIcon, PressableOpacity, Radio } from 'core-ui';
import { useEffect } from 'react';
import {
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { useRemoveAddress } from './useRemoveAddress';

const SHIFT = 40;

function useShift(progress: SharedValue<number>, from: number, to: number) {
  return useAnimatedStyle(() => ({ transform: [{ translateX: from + progress.get() * (to - from) }] }));
}

function AddressListItemController({ id, alias }: Pick<AddressDataFragment, 'id' | 'alias'>) {
  const { t } = useTranslation();
  const { goMyAddressesEdit } = useStackMyAddresses();
  const removeAddress = useRemoveAddress();
  const openSheet = useActionSheet({
    title: alias ?? '',
    options: [t('screens.myAddresses.editAddress'), t('screens.myAddresses.deleteAddress'), t('general.cancel')],
    destructiveButtonIndex: 1,
    cancelButtonIndex: 2,
  });
  const open = () =>
    openSheet((choice) => {
      if (choice === 0) goMyAddressesEdit(id ?? '');
      if (choice === 1) removeAddress(id);
    });
  return (
    <PressableOpacity onPress={open} accessibilityLabel={`${t('general.edit')}: ${alias ?? ''}`} p="s12">
      <GlyphIcon name="dots-horizontal-circle-outline" size={24} />
    </PressableOpacity>
  );
}

interface Props {
  address: AddressDataFragment;
  isEditing: boolean;
  isMarked: boolean;
  /** Without it the address is only shown. */
  onPress?: () => void;
}

export function AddressListItem({ address, isEditing, isMarked, onPress }: Props) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(isEditing ? 1 : 0));
  }, [isEditing, progress]);
  const mark = useShift(progress, -SHIFT, 0);
  const info = useShift(progress, 0, SHIFT);
  const menu = useShift(progress, 0, SHIFT + 16);
  return (
    <ABox entering={FadeIn} exiting={FadeOut} bg={isMarked ? 'backgroundGray' : 'background'} overflow="hidden">
      <PressableOpacity
        onPress={onPress}
        disabled={!onPress}
        accessibilityRole={isEditing ? 'checkbox' : undefined}
        accessibilityState={isEditing ? { checked: isMarked } : undefined}
        px="s16"
        py="s20"
        pr="s60"
      >
        <ABox style={info}>
          <AddressInfo {...address} />
        </ABox>
      </PressableOpacity>
      <ABox absolute left="s16" top={0} bottom={0} justify="center" pointerEvents="none" style={mark}>
        <Radio isChecked={isMarked} />
      </ABox>
      <ABox absolute right="s4" top={0} bottom={0} justify="center" style={menu} aria-hidden={isEditing}>
        <Box>
          <AddressListItemController id={address.id} alias={address.alias} />
        </Box>
      </ABox>
    </ABox>
  );
}
