import type { FilterBarState } from 'core-navigation';
import { Device } from 'core-theme';
import { compositionKey } from 'core-utils';
import { type ReactNode, useDeferredValue } from 'react';
import { useWindowDimensions } from 'react-native';
import { interpolate, useAnimatedScrollHandler, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { AScrollView } from '../../atoms/AScrollView';
import { ABox, Box } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { FilterBarHeader } from './FilterBarHeader';
import { FilterBarItem, FilterBarSort } from './FilterBarItem';
import { FilterBarProvider } from './FilterBarProvider';
import { BAR_HEIGHT, HEADER_CONTAINER_EXPANDED, HEADER_CONTAINER_FOLDED } from './sizes';
import { type FilterBarEntry, FilterItem } from './useCreateFilterBarFilters';

const SHORT_BAR = 3;

/** What lies over the bar's start, with a line at its end. */
const Start = ({ children, ...props }: { children?: ReactNode; minW?: number }) => (
  <Row absolute left={0} top={0} h={BAR_HEIGHT - 1} zIndex="z10" {...props}>
    <Box flexGrow={1} justify="center">
      {children}
    </Box>
    <Box w="s1" my="s8" bg="divider.light" />
  </Row>
);

const FilterBarSkeletonHeader = () => (
  <Row w={114} px="s16" gap="s8">
    <Skeleton w="s20" h="s14" />
    <Skeleton flex={1} h="s14" />
  </Row>
);

const FilterBarSkeletonList = () => (
  <Row h={BAR_HEIGHT} pl={142} gap="s12" align="center">
    {['first', 'second', 'third'].map((chip) => (
      <Skeleton key={chip} w={96} h="s14" />
    ))}
  </Row>
);

const Placeholders = () => (
  <>
    {Device.isApple && <FilterBarSkeletonList />}
    <Start minW={HEADER_CONTAINER_EXPANDED}>{Device.isApple && <FilterBarSkeletonHeader />}</Start>
  </>
);

/** The button lies over the start of the chips, which close up to it as it folds. */
function Content({ data }: { data: FilterBarEntry[] }) {
  const scrollX = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollX.set(contentOffset.x));
  const isShort = data.length <= SHORT_BAR;
  const foldAt = isShort ? 10 : 30;
  const { width } = useWindowDimensions();
  const room = useAnimatedStyle(() => ({
    width: interpolate(scrollX.get(), [0, foldAt - 1], [HEADER_CONTAINER_EXPANDED, HEADER_CONTAINER_FOLDED], 'clamp'),
  }));
  return (
    <>
      <AScrollView
        horizontal
        onScroll={follow}
        scrollEventThrottle={16}
        // Folded, the chips take less room. Without enough to scroll they would jump back, and unfold again.
        contentContainerStyle={data.length > 0 && { minWidth: width + foldAt }}
      >
        {data.length > 0 && <ABox h={BAR_HEIGHT} mr="s20" style={room} />}
        <Row gap="s12" pr="s16">
          {data.map((entry, index) => {
            const key = compositionKey(entry.title, index);
            return entry.item === FilterItem.SORT ? (
              <FilterBarSort key={key} {...entry} />
            ) : (
              <FilterBarItem key={key} {...entry} />
            );
          })}
        </Row>
      </AScrollView>
      <Start>
        <FilterBarHeader scrollX={scrollX} foldAt={foldAt} />
      </Start>
    </>
  );
}

interface Props {
  data: FilterBarEntry[];
  /** The listing that the bar belongs to. */
  state: FilterBarState;
  isLoading: boolean;
}

/** The strip above a listing that leads to its filters. The products come with the same answer and are drawn first. */
export function FilterBar({ data, state, isLoading }: Props) {
  const isWaiting = useDeferredValue(isLoading, true);
  return (
    <FilterBarProvider defaultValues={state}>
      <Box h={BAR_HEIGHT} overflow="hidden" borderBottomWidth="s1" borderColor="divider.light">
        {isWaiting ? <Placeholders /> : <Content data={data} />}
      </Box>
    </FilterBarProvider>
  );
}
