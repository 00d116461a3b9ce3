import { useShare } from 'core-hooks';
import type { Color } from 'core-theme';
import { FadeIn } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { TopNavigation } from '../TopNavigation';

interface Props {
  /** What the share sheet calls it. */
  title?: string;
  /** The page in the web shop. Without one there is nothing to share, and no button. */
  url?: string | null;
  color?: Color;
}

/** For the right end of a top bar: shares the web address of what the screen shows. */
export function Sharing({ title, url, color }: Props) {
  const share = useShare();
  if (!url) return null;
  return (
    <ABox entering={FadeIn}>
      <TopNavigation.Share color={color} onPress={() => share(url, title)} />
    </ABox>
  );
}
