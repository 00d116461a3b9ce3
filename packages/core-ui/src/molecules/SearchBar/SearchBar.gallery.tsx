/*
 * Shows the search field focused with a cancel button, loading, and disabled inside a pressable.
 * The first two share one text, so typing in either changes both, and a press on the third sets it
 * to "Pressed".
 */
import { useState } from 'react';

import { Box } from '../../atoms/Box';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { SearchBar } from './SearchBar';

export default function SearchBars() {
  const [text, setText] = useState('Halden');
  return (
    <Box gap="s16">
      <SearchBar searchValue={text} onSearch={setText} onCancel={() => setText('')} defaultIsFocused />
      <SearchBar searchValue={text} onSearch={setText} isLoading />
      <PressableOpacity onPress={() => setText('Pressed')} testID="search-entry">
        <SearchBar editable={false} isDisabled />
      </PressableOpacity>
    </Box>
  );
}
