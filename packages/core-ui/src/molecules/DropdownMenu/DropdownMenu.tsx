/*
 * Wraps any content in a button that opens a menu of actions. A press measures where the button
 * lies, stores that frame and then opens the layer; the menu works out its own place from the
 * frame. Pressing outside the menu or choosing an item closes it.
 */
import { useBoolean } from 'core-hooks';
import { type ReactNode, useRef, useState } from 'react';
import type { View } from 'react-native';

import { Box } from '../../atoms/Box';
import { PressableOpacity, type PressableOpacityProps } from '../../atoms/PressableOpacity';
import { Menu, type MenuItem } from './Menu';
import { MenuLayer } from './MenuLayer';
import type { Frame } from './placeMenu';

interface Props extends Omit<PressableOpacityProps, 'onPress'> {
  /** What the menu is for: the button itself is only a sign. */
  accessibilityLabel: string;
  items: MenuItem[];
  /** The button's look. */
  children: ReactNode;
}

/** A button that opens a short list of actions beside itself. */
export function DropdownMenu({ items, children, ...button }: Props) {
  // Measured in the window, which needs a native view: collapsable={false} keeps Android from
  // flattening the box away.
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useBoolean();
  const [frame, setFrame] = useState<Frame>({ x: 0, y: 0, width: 0, height: 0 });

  // Measured at each press, as scrolling may have moved the button. Opening waits for the answer,
  // or the menu would be placed by an old frame.
  const open = () =>
    box.current?.measureInWindow((x, y, width, height) => {
      setFrame({ x, y, width, height });
      setIsOpen(true);
    });

  return (
    <>
      <Box ref={box} collapsable={false}>
        <PressableOpacity opacityStrength="high" aria-expanded={isOpen} {...button} onPress={open}>
          {children}
        </PressableOpacity>
      </Box>
      <MenuLayer isVisible={isOpen} onClose={() => setIsOpen(false)}>
        <Menu button={frame} items={items} onClose={() => setIsOpen(false)} />
      </MenuLayer>
    </>
  );
}
