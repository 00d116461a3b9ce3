import { compositionKey } from 'core-utils';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useWindowDimensions, type View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { Box } from '../../atoms/Box';
import { Indicator, type TabFrame } from '../../atoms/Indicator';
import { Row } from '../../atoms/Row';
import { Tab } from '../../atoms/Tab';

interface TabItem {
  title: string;
  ref: RefObject<View | null>;
}

interface Props {
  data: TabItem[];
  /** Horizontal offset of the pager, whose pages are as wide as the window. */
  scrollX: SharedValue<number>;
  onItemPress: (index: number) => void;
  tabWidth?: number;
  touchable?: boolean;
}

/** The tabs' frames in their row, once all of them are known. A tab that can't be measured leaves the last ones. */
function useMeasures(data: TabItem[]) {
  const row = useRef<View>(null);
  const [isLaidOut, setIsLaidOut] = useState(false);
  const [measures, setMeasures] = useState<TabFrame[]>([]);

  useEffect(() => {
    if (!isLaidOut || !row.current) return;
    const frames = new Map<number, TabFrame>();
    let isWanted = true;
    for (const [index, { ref }] of data.entries()) {
      ref.current?.measureLayout(row.current, (x, y, width, height) => {
        frames.set(index, { x, y, width, height });
        if (isWanted && frames.size === data.length) setMeasures(data.flatMap((_, place) => frames.get(place) ?? []));
      });
    }
    return () => {
      isWanted = false;
    };
  }, [isLaidOut, data]);

  return { row, measures, onLayout: () => setIsLaidOut(true) };
}

/** The tab whose page fills most of the window. */
function useOpenTab(scrollX: SharedValue<number>, width: number) {
  const [openTab, setOpenTab] = useState(0);
  useAnimatedReaction(
    () => Math.round(scrollX.get() / width),
    (tab, last) => {
      if (tab !== last) scheduleOnRN(setOpenTab, tab);
    },
  );
  return openTab;
}

/** Titles over a pager, with a line that follows it. */
export function Tabs({ data, scrollX, onItemPress, tabWidth, touchable }: Props) {
  const { width } = useWindowDimensions();
  const { row, measures, onLayout } = useMeasures(data);
  const openTab = useOpenTab(scrollX, width);
  return (
    <Box bg="surface.light">
      <Row ref={row} wide justify="space-evenly" onLayout={onLayout} accessibilityRole="tablist">
        {data.map(({ title, ref }, index) => (
          <Tab
            key={compositionKey(index, title)}
            ref={ref}
            title={title}
            index={index}
            isOpen={index === openTab}
            onItemPress={onItemPress}
            tabWidth={tabWidth}
            scrollX={scrollX}
            touchable={touchable}
          />
        ))}
      </Row>
      {measures.length > 0 ? (
        <Indicator
          measures={measures}
          routesLength={data.length}
          currentIndex={scrollX}
          inputRangeOffset={width}
          bottom={0}
        />
      ) : null}
    </Box>
  );
}
