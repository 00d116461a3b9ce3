import { useParams } from 'core-hooks';

import { TrendingProvider } from './TrendingProvider';
import { TrendingView } from './TrendingView';

/** What is looked at most, by place and by kind of product. */
export function Trending() {
  const { placeSlug = '', groupSlug = '' } = useParams('Trending');
  return (
    <TrendingProvider defaultValues={{ placeSlug, groupSlug }}>
      <TrendingView />
    </TrendingProvider>
  );
}
