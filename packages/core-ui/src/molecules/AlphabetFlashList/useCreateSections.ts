import { useMemo, useState } from 'react';

import { createSections, type Named, prepare } from './sections';

export function useCreateSections<Item extends Named>({ data }: { data: readonly Item[] }) {
  const [search, setSearch] = useState('');
  const prepared = useMemo(() => prepare(data), [data]);
  const sections = useMemo(() => createSections(prepared, search), [prepared, search]);
  return { ...sections, search, setSearch };
}
