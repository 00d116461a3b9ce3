import { useTopNavigationHeight } from 'core-hooks';
import { getColor, spacing, useTheme } from 'core-theme';
import type { ReactElement, ReactNode } from 'react';
import { Animated } from 'react-native';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { TopNavigationCenter, type TopNavigationCenterProps } from './TopNavigationCenter';
import { BackArrowIcon, CloseIcon, PlusIcon, ShareIcon } from './TopNavigationIcons';
import { TopNavigationSurface } from './TopNavigationSurface';
import { TopNavigationTextAction } from './TopNavigationTextAction';

type Step = Animated.AnimatedInterpolation<number>;

interface Props extends TopNavigationCenterProps {
  accessoryLeft?: ReactNode;
  accessoryRight?: ReactNode;
  transparent?: boolean;
  /** Drawn instead of the bar's own background. */
  surface?: ReactElement;
  divider?: boolean;
  modal?: boolean;
  /** How far this screen has come in, and how far the next one lies over it: the bar fades with both. */
  progress?: { current: Step; next?: Step };
}

const fade = ({ current, next }: NonNullable<Props['progress']>) =>
  Animated.add(current, next ?? 0).interpolate({ inputRange: [0, 1, 2], outputRange: [0, 1, 0] });

function Accessory({ side, top, children }: { side: 'left' | 'right'; top: number; children: ReactNode }) {
  return (
    <Box absolute top={top} bottom="s0" justify="center" {...{ [side]: 's4' }}>
      {children}
    </Box>
  );
}

export function TopNavigation({
  accessoryLeft,
  accessoryRight,
  transparent = false,
  surface,
  divider = false,
  modal = false,
  progress,
  ...center
}: Props) {
  const theme = useTheme();
  const { height, top } = useTopNavigationHeight(modal);
  return (
    <Animated.View
      style={[
        progress && { opacity: fade(progress) },
        divider && { borderBottomWidth: spacing.s1, borderBottomColor: getColor(theme, 'divider.light') },
      ]}
    >
      {surface ?? <TopNavigationSurface transparent={transparent} />}
      <Row pt={top} h={height} px="s16" wide align="center" justify="center">
        {accessoryLeft && (
          <Accessory side="left" top={top}>
            {accessoryLeft}
          </Accessory>
        )}
        <TopNavigationCenter {...center} />
        {accessoryRight && (
          <Accessory side="right" top={top}>
            {accessoryRight}
          </Accessory>
        )}
      </Row>
    </Animated.View>
  );
}

TopNavigation.BackArrow = BackArrowIcon;
TopNavigation.Close = CloseIcon;
TopNavigation.Surface = TopNavigationSurface;
TopNavigation.Share = ShareIcon;
TopNavigation.Plus = PlusIcon;
TopNavigation.TextAction = TopNavigationTextAction;
