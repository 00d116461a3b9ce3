import type { ServerLink } from 'core-hooks';
import { Device } from 'core-theme';
import { compositionKey } from 'core-utils';
import { useRef, useState } from 'react';
import { useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ABox } from '../../atoms/Box';
import { Col } from '../../atoms/Col';
import { Row } from '../../atoms/Row';
import { useUnfolding } from '../../styling/unfold';
import { ACCORDION_CONTENT_HEIGHT, AccordionContent, type Entry } from './AccordionContent';
import { AccordionTitle } from './AccordionTitle';
import { AccordionTitleLink } from './AccordionTitleLink';

export interface Section {
  title?: string | null;
  /** Without any, the header itself is the link. */
  contents?: readonly Entry[] | null;
  link?: ServerLink | null;
}

interface Props extends Section {
  index: number;
  /** Takes the list to a height within its content. */
  onScrollTo: (y: number) => void;
  onPressItem: (link: ServerLink) => void;
}

export function AccordionList({ title, contents, link, index, onScrollTo, onPressItem }: Props) {
  const top = useRef(0);
  const wasOpen = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  // Android unfolds smoothly only while there is nothing in the section yet.
  const [hasRows, setHasRows] = useState(Device.isApple);
  const progress = useSharedValue(0);
  const rows = contents ?? [];
  const height = useDerivedValue(() => rows.length * ACCORDION_CONTENT_HEIGHT);
  const unfolding = useUnfolding(height, progress);

  const settle = (isNowOpen: boolean) => {
    if (Device.isAndroid) setHasRows(isNowOpen);
    // A section that was pressed twice never closed: the list stays where the shopper has it.
    if (isNowOpen && !wasOpen.current) onScrollTo(top.current);
    wasOpen.current = isNowOpen;
  };
  const toggle = () => {
    const willOpen = !isOpen;
    setIsOpen(willOpen);
    progress.set(
      withTiming(willOpen ? 1 : 0, undefined, (isFinished) => {
        if (isFinished) scheduleOnRN(settle, willOpen);
      }),
    );
  };

  return (
    <Col
      wide
      bg="surface.light"
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
    >
      <Row wide>
        {rows.length > 0 ? (
          <AccordionTitle title={title} onPress={toggle} progress={progress} index={index} isOpen={isOpen} />
        ) : (
          <AccordionTitleLink title={title} link={link} />
        )}
      </Row>
      {rows.length > 0 && (
        <ABox
          overflow="hidden"
          style={unfolding}
          aria-hidden={!isOpen}
          needsOffscreenAlphaCompositing
          renderToHardwareTextureAndroid
        >
          {hasRows &&
            rows.map((row, position) => (
              <AccordionContent
                key={compositionKey(row.id, position)}
                {...row}
                index={position}
                onPress={onPressItem}
              />
            ))}
        </ABox>
      )}
    </Col>
  );
}
