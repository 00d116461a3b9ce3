import { useLatest, useNavigationListener, useSafeGoBack } from 'core-hooks';
import { type Color, Device } from 'core-theme';
import { type ComponentProps, type ReactNode, useRef } from 'react';
import type { Text } from 'react-native';

import { Box } from '../../atoms/Box';
import { StatusBar } from '../../atoms/StatusBar';
import { focusReader } from '../../styling/readerFocus';
import { TopNavigation } from '../TopNavigation';

interface Props extends Omit<ComponentProps<typeof TopNavigation>, 'surface' | 'transparent'> {
  /** The way out: an arrow or a cross at the left, a cross at the right, or none in the bar. */
  exit?: 'BackArrow' | 'Close' | 'CloseRight' | false;
  /** What the way out does in place of going one screen back. The phone's own back button doesn't know of it. */
  onExit?: () => void;
  bg?: Color;
  children?: ReactNode;
}

/** Readers of the screen begin with what a new screen is, not with its way out. */
function useStartAtTitle() {
  const title = useRef<Text>(null);
  const hasOpened = useRef(false);
  const transitionEnd = useLatest(() => {
    if (!hasOpened.current) focusReader(title.current);
    hasOpened.current = true;
  });
  useNavigationListener({ transitionEnd });
  return title;
}

/**
 * The frame of a screen: its bar with the way out, and its content below. What else the bar can hold is for
 * `TopNavigation`, which also serves alone where the bar lies over the content.
 */
export function Screen({ exit = 'BackArrow', onExit, bg = 'background', modal, children, ...bar }: Props) {
  const goBack = useSafeGoBack();
  const leave = onExit ?? goBack;
  return (
    <Box flex={1} bg={bg}>
      {/* On Apple's phones the dark edge of the screen beneath shows above a modal one. Android's fills the screen. */}
      {modal && <StatusBar isDark={Device.isApple} />}
      <TopNavigation
        titleRef={useStartAtTitle()}
        divider
        modal={modal}
        accessoryLeft={
          (exit === 'BackArrow' && <TopNavigation.BackArrow onPress={leave} />) ||
          (exit === 'Close' && <TopNavigation.Close onPress={leave} />)
        }
        accessoryRight={exit === 'CloseRight' && <TopNavigation.Close onPress={leave} />}
        {...bar}
      />
      {children}
    </Box>
  );
}
