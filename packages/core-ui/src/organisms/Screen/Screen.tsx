import { hasScreenBeneath, useAppNavigation, useLatest, useNavigationListener, useSafeGoBack } from 'core-hooks';
import { type Color, Device } from 'core-theme';
import { type ComponentProps, type ReactNode, useRef, useState } from 'react';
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

/** Apple's phones show a modal screen as a sheet over the one beneath. A first one, which a link has opened, fills them. */
function useIsSheet(modal = false) {
  const navigation = useAppNavigation();
  const [isSheet] = useState(() => modal && Device.isApple && hasScreenBeneath(navigation));
  return isSheet;
}

/**
 * The frame of a screen: its bar with the way out, and its content below. What else the bar can hold is for
 * `TopNavigation`, which also serves alone where the bar lies over the content.
 */
export function Screen({ exit = 'BackArrow', onExit, bg = 'background', modal, children, ...bar }: Props) {
  const goBack = useSafeGoBack();
  const leave = onExit ?? goBack;
  const isSheet = useIsSheet(modal);
  return (
    <Box flex={1} bg={bg}>
      {/* Above a sheet, the dark edge of the screen beneath shows. */}
      {modal && <StatusBar isDark={isSheet} />}
      <TopNavigation
        titleRef={useStartAtTitle()}
        divider
        modal={isSheet}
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
