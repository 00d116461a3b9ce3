import { useIsFocused } from '@react-navigation/native';
import { useKeyboard, useTranslation } from 'core-hooks';
import { duration } from 'core-theme';
import { useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { TextInput, type TextInputHandle, type TextInputProps } from '../../atoms/TextInput';
import { testID } from '../../testID';
import { ClearInput } from '../ClearInput';
import { Cancel } from './Cancel';

interface Props extends Omit<TextInputProps, 'ref'> {
  /** The caller keeps the text. Even the cross only asks for an empty one. */
  searchValue?: string;
  onSearch?: (text: string) => void;
  isLoading?: boolean;
  onCancel?: () => void;
  defaultIsFocused?: boolean;
}

/** The product search's field. With `autoFocus` it takes the focus whenever its screen comes back into view. */
export function SearchBar({
  searchValue = '',
  onSearch,
  isLoading = false,
  onCancel,
  defaultIsFocused = false,
  ...props
}: Props) {
  const { t } = useTranslation();
  const { keyboardShown } = useKeyboard();
  const isInFront = useIsFocused();
  const input = useRef<TextInputHandle>(null);
  const [hasFocus, setHasFocus] = useState(defaultIsFocused);
  const isFocused = hasFocus && isInFront;
  const { autoFocus } = props;

  useEffect(() => {
    if (!isInFront || !autoFocus) return;
    const timer = setTimeout(() => input.current?.focus(), duration.d400);
    return () => clearTimeout(timer);
  }, [isInFront, autoFocus]);

  // A press on a suggestion hides the keyboard first: the field keeps its look then. Browsers report no keyboard.
  const leave = () => {
    if (keyboardShown || Platform.OS === 'web') setHasFocus(false);
  };

  return (
    <Row wide align="center">
      <Box flex={1}>
        <TextInput
          ref={input}
          value={searchValue}
          onChangeText={onSearch}
          onFocus={() => setHasFocus(true)}
          onBlur={leave}
          isFocused={isFocused}
          placeholder={t('general.search')}
          autoCorrect={false}
          autoCapitalize="none"
          spellCheck={false}
          keyboardType="default"
          returnKeyType="search"
          accessoryLeft={<Svg name="minifying-glass" color={isFocused ? 'primary.base' : undefined} />}
          accessoryRight={
            <ClearInput onReset={() => onSearch?.('')} isLoading={isLoading} isEmpty={searchValue === ''} />
          }
          testID={testID.home.search}
          {...props}
        />
      </Box>
      {onCancel ? <Cancel onCancel={onCancel} /> : null}
    </Row>
  );
}
