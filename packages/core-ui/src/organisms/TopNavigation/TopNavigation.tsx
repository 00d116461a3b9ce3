import { useTopNavigationHeight } from 'core-hooks';
import { getColor, spacing, useTheme } from 'core-theme';
import { type ReactElement, type ReactNode, useState } from 'react';
import { Animated } from 'react-native';

import { Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { TopNavigationCenter, type TopNavigationCenterProps } from './TopNavigationCenter';
import { TopNavigationFade } from './TopNavigationFade';
import { BackArrowIcon, CloseIcon, PlusIcon, ShareIcon } from './TopNavigationIcons';
import { TopNavigationSurface } from './TopNavigationSurface';
import { TopNavigationTextAction } from './TopNavigationTextAction';

type Step = Animated.AnimatedInterpolation<number>;

interface Props extends Omit<TopNavigationCenterProps, 'controls'> {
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

interface AccessoryProps {
  side: 'left' | 'right';
  top: number;
  onWidth: (width: number) => void;
  children: ReactNode;
}

function Accessory({ side, top, onWidth, children }: AccessoryProps) {
  return (
    <Box
      absolute
      top={top}
      bottom="s0"
      justify="center"
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      {...{ [side]: 's4' }}
    >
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
  const [leftWidth, setLeftWidth] = useState(0);
  const [rightWidth, setRightWidth] = useState(0);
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
          <Accessory side="left" top={top} onWidth={setLeftWidth}>
            {accessoryLeft}
          </Accessory>
        )}
        <TopNavigationCenter {...center} controls={{ left: leftWidth, right: rightWidth }} />
        {accessoryRight && (
          <Accessory side="right" top={top} onWidth={setRightWidth}>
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
TopNavigation.Fade = TopNavigationFade;
TopNavigation.Share = ShareIcon;
TopNavigation.Plus = PlusIcon;
TopNavigation.TextAction = TopNavigationTextAction;
