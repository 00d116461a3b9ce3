import { type ComponentProps, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import PlatformSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';

import { Row } from '../../atoms/Row';
import { SwipeableAction, type SwipeableItem } from './SwipeableAction';

interface Props extends Omit<ComponentProps<typeof PlatformSwipeable>, 'ref'> {
  ref?: Ref<{ close: () => void }>;
  children?: ReactNode;
  /** The buttons behind the row, from left to right. */
  items: SwipeableItem[];
  /** Closes every open row of the list. */
  resetAll: () => void;
}

/** A row that shows its buttons when it is swiped to the left. */
export function Swipeable({ ref, children, items, resetAll, ...props }: Props) {
  const row = useRef<SwipeableMethods>(null);
  const isOpen = useRef(false);

  useImperativeHandle(ref, () => ({
    close: () => {
      if (isOpen.current) row.current?.close();
      isOpen.current = false;
    },
  }));

  return (
    <PlatformSwipeable
      ref={row}
      renderRightActions={(progress) => (
        <Row>
          {items.map((item) => (
            <SwipeableAction key={item.id} item={item} progress={progress} />
          ))}
        </Row>
      )}
      onSwipeableWillOpen={() => {
        isOpen.current = true;
      }}
      onSwipeableWillClose={() => {
        isOpen.current = false;
      }}
      onSwipeableOpenStartDrag={() => resetAll()}
      {...props}
    >
      {children}
    </PlatformSwipeable>
  );
}
