import { useState } from 'react';

import { Box } from '../Box';
import { SearchInput } from './SearchInput';

export default function Search() {
  const [text, setText] = useState('Sneakers');
  const props = { searchValue: text, onSearch: setText };
  const cancel = () => setText('');
  return (
    <Box gap="s12" mx={-16}>
      <SearchInput {...props} />
      <SearchInput searchValue="" onSearch={setText} onCancel={cancel} />
      <SearchInput {...props} onCancel={cancel} isAnimated testID="search-animated" />
      <SearchInput {...props} isLoading />
    </Box>
  );
}
