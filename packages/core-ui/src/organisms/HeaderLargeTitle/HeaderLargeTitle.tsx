import type { ReactElement, ReactNode } from 'react';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { TopNavigation } from '../TopNavigation';
import { LargeTitle } from './LargeTitle';

interface Props {
  /** The list's vertical offset. */
  translateY: SharedValue<number>;
  title: string | ReactElement;
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
}

function Surface({ translateY }: Pick<Props, 'translateY'>) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(translateY.get(), [53, 54], [0, 1], 'clamp') }));
  return (
    <Box absolute inset={0} bg="backgroundLight" pointerEvents="none">
      <ABox flex={1} shouldRasterizeIOS style={style}>
        <TopNavigation.Surface divider />
      </ABox>
    </Box>
  );
}

function HeaderTitle({ translateY, title }: Pick<Props, 'translateY' | 'title'>) {
  const style = useAnimatedStyle(() => ({ opacity: interpolate(translateY.get(), [22, 23], [0, 1], 'clamp') }));
  return (
    <ABox mx="s66" shouldRasterizeIOS style={style}>
      {typeof title === 'string' ? (
        <Text fontSize="sm" fontWeight="heavy" textAlign="center" numberOfLines={1} m={0}>
          {title}
        </Text>
      ) : (
        title
      )}
    </ABox>
  );
}

/** Lies over a list that begins with `HeaderLargeTitle.Title`, and takes the title over as that scrolls away. */
export const HeaderLargeTitle = ({ translateY, title, accessoryLeft, accessoryRight }: Props) => (
  <Box absolute top={0} left={0} right={0} zIndex="z100" pointerEvents="box-none">
    <TopNavigation
      surface={<Surface translateY={translateY} />}
      title={<HeaderTitle translateY={translateY} title={title} />}
      accessoryLeft={accessoryLeft}
      accessoryRight={accessoryRight}
    />
  </Box>
);

HeaderLargeTitle.Title = LargeTitle;
