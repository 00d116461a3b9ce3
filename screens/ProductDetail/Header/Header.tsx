import { useSafeGoBack } from 'core-hooks';
import { Box, Sharing, TopNavigation } from 'core-ui';
import type { SharedValue } from 'react-native-reanimated';

import { Surface } from './Surface';
import { Title } from './Title';

interface Props {
  /** The page's scroll offset. */
  translateY: SharedValue<number>;
  title?: string | null;
  /** The product's page on the web. */
  url?: string | null;
}

/** The bar over the page: clear above the picture, white with the product's name further down. */
export function Header({ translateY, title, url }: Props) {
  const goBack = useSafeGoBack();
  return (
    <Box absolute top={0} left={0} right={0} zIndex="z100" pointerEvents="box-none">
      <TopNavigation
        accessoryLeft={<TopNavigation.BackArrow onPress={goBack} />}
        accessoryRight={title && url ? <Sharing title={title} url={url} /> : null}
        title={<Title translateY={translateY}>{title}</Title>}
        surface={<Surface translateY={translateY} />}
      />
    </Box>
  );
}
