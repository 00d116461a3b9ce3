/*
 * Draws the search input of the dropdown sheet with a cancel button beside it. The text is
 * controlled from outside: typing and clearing both go up through `onSearch` and come back as
 * `searchValue`. The keyboard's done key and the cancel button both call `onClose`, and neither
 * touches the text here.
 */
import { useBoolean, useTranslation } from 'core-hooks';

import { BottomSheetTextInput } from '../../atoms/BottomSheet';
import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Cancel } from '../../atoms/SearchInput';
import { Svg } from '../../atoms/Svg';
import { ClearInput } from '../ClearInput';

interface Props {
  searchValue: string;
  isLoading: boolean;
  onSearch: (text: string) => void;
  onClose: () => void;
}

export function SelectDropdownBottomSheetListSearch({ searchValue, isLoading, onSearch, onClose }: Props) {
  const { t } = useTranslation();
  // Serves only the colour of the icon.
  const [isFocused, setIsFocused] = useBoolean();
  // Holds back the spinner too: a search still running after the text was cleared shows none.
  const isEmpty = searchValue === '';
  return (
    <Row wide align="center" pl="s16" pb="s8">
      <Box flex={1}>
        <BottomSheetTextInput
          value={searchValue}
          onChangeText={onSearch}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onSubmitEditing={onClose}
          returnKeyType="done"
          autoCorrect={false}
          placeholder={t('general.enterYourLocation')}
          accessoryLeft={<Svg name="minifying-glass" color={isFocused ? 'primary.base' : undefined} />}
          accessoryRight={
            <ClearInput isEmpty={isEmpty} isLoading={isLoading && !isEmpty} onReset={() => onSearch('')} />
          }
        />
      </Box>
      <Cancel onCancel={onClose} />
    </Row>
  );
}
