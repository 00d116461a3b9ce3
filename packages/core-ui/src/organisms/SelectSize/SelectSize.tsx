import type { SizeDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Device } from 'core-theme';
import { compositionKey } from 'core-utils';
import { useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { Box } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { PressableColor } from '../../atoms/PressableColor';
import { Row } from '../../atoms/Row';
import { Skeleton } from '../../atoms/Skeleton';
import { Text } from '../../atoms/Text';
import { TabViewTabBar } from '../../molecules/TabViewTabBar';

const UNITS = ['eur', 'us', 'uk', 'cm'] as const;
type Unit = (typeof UNITS)[number];

const tabs = UNITS.map((unit) => ({ key: unit, title: unit.toUpperCase() }));

export interface PickedSize {
  id: string;
  unit: Unit;
  /** Missing where the size has none in this unit. */
  value?: string;
}

interface ItemProps extends PickedSize {
  isSelected: boolean;
  onPress: () => void;
}

const SizeItem = ({ unit, value, isSelected, onPress }: ItemProps) => (
  <PressableColor
    h={50}
    bg={isSelected ? 'backgroundLight' : undefined}
    accessibilityState={{ selected: isSelected }}
    onPress={onPress}
  >
    <Row flex={1} px="s8" gap="s4" align="center">
      <Text fontSize="xs" fontWeight="bold" textTransform="uppercase" m={0}>
        {unit}
      </Text>
      <Text fontSize="xs" fontWeight="bold" textTransform="uppercase" m={0}>
        {value}
      </Text>
    </Row>
  </PressableColor>
);

const ROWS = Array.from({ length: 10 }, (_, row) => row);

const LazyPlaceholder = () => (
  <Box gap="s1">
    {ROWS.map((row) => (
      <Skeleton key={row} wide h={50} />
    ))}
  </Box>
);

interface Props {
  sizes: SizeDataFragment[];
  onSelectSize: (size: PickedSize) => void;
  defaultSelectedSize?: string;
}

/** All sizes in each of four units. */
export function SelectSize({ sizes, onSelectSize, defaultSelectedSize }: Props) {
  const { t } = useTranslation();
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  const [selected, setSelected] = useState(defaultSelectedSize);

  const renderScene = ({ route: { key: unit } }: { route: (typeof tabs)[number] }) => (
    <FlatList
      data={sizes}
      keyExtractor={({ id }, place) => compositionKey(id ?? '', place)}
      renderItem={({ item }) => {
        const size = { id: item.id ?? '', unit, value: item[unit] ?? undefined };
        return (
          <SizeItem
            {...size}
            isSelected={size.id === selected}
            onPress={() => {
              onSelectSize(size);
              setSelected(size.id);
            }}
          />
        );
      }}
      extraData={selected}
      ItemSeparatorComponent={Divider}
      ListEmptyComponent={
        <Text textAlign="center" py="s24">
          {t('screens.productDetail.availableSizes', { count: 0 })}
        </Text>
      }
      alwaysBounceVertical={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingTop: 4, paddingBottom: 112 }}
      style={{ width }}
    />
  );

  return (
    <TabView
      navigationState={{ index, routes: tabs }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      renderTabBar={TabViewTabBar}
      renderScene={renderScene}
      lazy
      renderLazyPlaceholder={Device.isApple ? LazyPlaceholder : undefined}
    />
  );
}
