import { useBoolean, useTranslation } from 'core-hooks';
import { useRef } from 'react';
import type { TextInput as PlatformInput } from 'react-native';

import { testID } from '../../testID';
import { Box } from '../Box';
import { Row } from '../Row';
import { Svg } from '../Svg';
import { TextInput, type TextInputProps } from '../TextInput';
import { AccessoryRight } from './AccessoryRight';
import { Cancel } from './Cancel';

interface Props extends Omit<TextInputProps, 'ref'> {
  searchValue?: string;
  onSearch: (text: string) => void;
  isLoading?: boolean;
  /** With it there is a button beside the field that ends the search. The keyboard's own key ends it as well. */
  onCancel?: () => void;
  /** The button shows only while the field has the focus. */
  isAnimated?: boolean;
}

export function SearchInput({
  searchValue = '',
  onSearch,
  isLoading = false,
  onCancel,
  isAnimated,
  onSubmitEditing,
  ...props
}: Props) {
  const { t } = useTranslation();
  const input = useRef<Pick<PlatformInput, 'focus' | 'blur'>>(null);
  const [isFocused, setIsFocused] = useBoolean();

  const leave = () => {
    input.current?.blur();
    onCancel?.();
    setIsFocused(false);
  };

  return (
    <Box wide>
      <Row wide align="center" pl="s16" pr={onCancel ? 's0' : 's16'}>
        <Box flex={1}>
          <TextInput
            ref={input}
            value={searchValue}
            onChangeText={onSearch}
            onBlur={() => setIsFocused(false)}
            onFocus={() => setIsFocused(true)}
            placeholder={t('general.search')}
            accessoryLeft={<Svg name="minifying-glass" color={isFocused ? 'primary.base' : undefined} />}
            isFocused={isFocused}
            accessoryRight={
              <AccessoryRight onReset={() => onSearch('')} isLoading={isLoading} isEmpty={searchValue === ''} />
            }
            testID={testID.order.searchInput}
            returnKeyType="search"
            // Phones "correct" the names of brands.
            autoCorrect={false}
            autoCapitalize="none"
            {...props}
            onSubmitEditing={(event) => {
              onSubmitEditing?.(event);
              leave();
            }}
          />
        </Box>
        {onCancel && <Cancel onCancel={leave} isFocused={isFocused} isAnimated={isAnimated} />}
      </Row>
    </Box>
  );
}
