/*
 * Gallery page for what opens over a screen: a sheet with a list to choose from, a sheet with a
 * text field, and a dialog, beside a footer with a button. One state says which of the three is
 * open. The buttons set it, and each overlay gets its own comparison with it and a way to clear
 * it.
 */
import { useState } from 'react';

import { Box } from '../Box';
import { Button } from '../Button';
import { Divider } from '../Divider';
import { Footer } from '../Footer';
import { Modal } from '../Modal';
import { SelectButton } from '../SelectButton';
import { SelectItem } from '../SelectItem';
import { Svg } from '../Svg';
import { BottomSheetFlashList, BottomSheetModal, BottomSheetTextInput } from '.';

/**
 * Each name serves as the item's id and as its title, so no name may occur twice.
 */
const countries = ['Austria', 'Belgium', 'Croatia', 'Czechia', 'Denmark', 'Finland', 'France', 'Germany', 'Greece'];

export default function Overlays() {
  // As a single value it lets at most one overlay be open at a time. Undefined means that all are
  // closed.
  const [open, setOpen] = useState<'list' | 'search' | 'dialog'>();
  // Kept apart from `open`, so the choice outlasts the sheet: the button shows it, and the list
  // marks it when opened again.
  const [country, setCountry] = useState<string>();
  // Each overlay must call this when the shopper closes it. If `open` stayed at 'list' after a
  // swipe, the next press on the button would set the same value, and the sheet would not come
  // back.
  const close = () => setOpen(undefined);
  return (
    <Box gap="s12">
      <SelectButton
        label="Country"
        placeholder="Choose a country"
        value={country}
        accessoryRight={<Svg name="arrow-down" />}
        onPress={() => setOpen('list')}
        testID="open-list"
      />
      <Button onPress={() => setOpen('search')} testID="open-search">
        Search in a sheet
      </Button>
      <Button onPress={() => setOpen('dialog')} testID="open-dialog">
        Dialog
      </Button>
      <Footer>
        <Divider />
        <Box px="s16" pt="s14">
          <Button>Continue</Button>
        </Box>
      </Footer>
      <BottomSheetModal isOpen={open === 'list'} snapPoints={['50%', '90%']} onDismiss={close}>
        <BottomSheetFlashList
          data={countries}
          renderItem={({ item }) => (
            <SelectItem
              id={item}
              title={item}
              isSelected={item === country}
              onSelectItem={(id) => {
                // The sheet doesn't close by itself on a choice, so the press stores the country
                // and then closes it.
                setCountry(id);
                close();
              }}
            />
          )}
        />
      </BottomSheetModal>
      <BottomSheetModal isOpen={open === 'search'} snapPoints={['50%']} onDismiss={close}>
        <Box p="s16">
          <BottomSheetTextInput label="City" />
        </Box>
      </BottomSheetModal>
      <Modal isVisible={open === 'dialog'} onClose={close}>
        <Modal.Header icon="update" />
        <Modal.Title>Your app version is outdated</Modal.Title>
        <Modal.Subtitle>For the best experience, please update to the latest version.</Modal.Subtitle>
        <Modal.Bottom>
          <Modal.Cancel title="Maybe later" onPress={close} />
          <Modal.Submit title="Update" onPress={close} />
        </Modal.Bottom>
      </Modal>
    </Box>
  );
}
