import { useBoolean } from 'core-hooks';
import { type ReactNode, useEffect } from 'react';
import { Keyboard } from 'react-native';

import { Box } from '../../atoms/Box';
import type { LoadedQuery } from '../Loaded';
import { PressableField } from '../PressableField';
import { SelectBottomSheet } from './SelectBottomSheet';

export interface SelectListItem {
  id: string;
  title: string;
  /** A second identifier, which tells options with the same id apart. */
  unitId?: string;
  icon?: ReactNode;
}

export interface SelectProps {
  data: SelectListItem[];
  /** What brings the options. When it has failed, whoever wants to choose asks again. */
  query?: LoadedQuery<unknown>;
  /** Without arguments: the choice is taken back. */
  onSelectChange: (id?: string, unitId?: string) => void;
  label?: string;
  /** The current value: the id or the unit id of an option. */
  defaultValue?: string;
  /** The unit id that belongs to the current value, for options that share an id. */
  defaultUnitId?: string;
  /** A tap on the chosen option takes the choice back. */
  enableDeselect?: boolean;
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
  error?: string;
  hideErrorMessage?: boolean;
  /** Heights of the sheet. */
  snapPoints?: (number | string)[];
  isDisabled?: boolean;
  placeholder?: string;
  testID?: string;
}

function findChosen({ data, defaultValue, defaultUnitId }: SelectProps) {
  if (!defaultValue) return undefined;
  const matches = data.filter(({ id, unitId }) => id === defaultValue || unitId === defaultValue);
  return matches.find(({ unitId }) => unitId && unitId === defaultUnitId) ?? matches[0];
}

/** Whatever had the focus may still raise the keyboard while the sheet opens over it. */
function useNoKeyboard(isOpen: boolean) {
  useEffect(() => {
    if (!isOpen) return;
    const subscription = Keyboard.addListener('keyboardDidShow', () => Keyboard.dismiss());
    return () => subscription.remove();
  }, [isOpen]);
}

/** Picks one of a list that opens in a sheet. The choice itself lives with the caller. */
export function Select(props: SelectProps) {
  const { data, query, defaultValue, enableDeselect = true, snapPoints, onSelectChange, accessoryLeft } = props;
  const { label, accessoryRight, error, hideErrorMessage, isDisabled, placeholder, testID } = props;
  const [isOpen, setIsOpen] = useBoolean();
  useNoKeyboard(isOpen);
  const chosen = findChosen(props);

  const open = () => {
    if (query?.error) void query.refetch();
    setIsOpen(true);
  };

  const pick = (option: SelectListItem) => {
    setIsOpen(false);
    // A value given as a unit id is not the option's own id yet, so a tap on that option is a new choice.
    if (option !== chosen || option.id !== defaultValue) onSelectChange(option.id, option.unitId);
    else if (enableDeselect) onSelectChange();
  };

  return (
    <>
      <PressableField
        label={label}
        value={chosen?.title ?? ''}
        isFocused={isOpen}
        accessoryLeft={accessoryLeft ?? (chosen?.icon && <Box pt={label ? 's20' : 's0'}>{chosen.icon}</Box>)}
        accessoryRight={accessoryRight}
        error={error}
        hideErrorMessage={hideErrorMessage}
        isDisabled={isDisabled}
        placeholder={placeholder}
        testID={testID}
        onPress={open}
      />
      <SelectBottomSheet
        data={data}
        query={query}
        chosen={chosen}
        enableDeselect={enableDeselect}
        isOpen={isOpen}
        snapPoints={snapPoints}
        onPick={pick}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  );
}
