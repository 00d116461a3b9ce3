import type { GiftGuideFilterGroupDataFragment, GiftGuideFilterItemDataFragment } from 'core-api';
import { Firebase } from 'core-services';
import { type GiftGuideFilter, useGiftGuideStore } from 'core-stores';
import { duration, getColor, headingCase, spacing, useTheme } from 'core-theme';
import { ABox, Box, HorizontalList, Image, PressableScale, Row, Text } from 'core-ui';
import { useEffect } from 'react';
import { interpolateColor, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

const log = (action: 'deletion' | 'selection', type?: string | null) =>
  Firebase.Analytics.logEvent('filters_update', {
    filters_action: action,
    filters_location: 'gift_guide',
    filters_type: type ?? null,
  });

interface ChipProps extends GiftGuideFilterItemDataFragment {
  type: GiftGuideFilter['type'];
  multiple: boolean;
}

function Chip({ id, title, titleEn, icon, type, multiple }: ChipProps) {
  const theme = useTheme();
  const isChosen = useGiftGuideStore(({ tempFilters }) =>
    tempFilters.some((filter) => filter.id === id && filter.type === type),
  );
  const chosen = useSharedValue(isChosen ? 1 : 0);
  useEffect(() => chosen.set(withTiming(isChosen ? 1 : 0, { duration: duration.d350 })), [chosen, isChosen]);
  const [resting, marked] = [getColor(theme, 'divider.light'), getColor(theme, 'primary.base')];
  const border = useAnimatedStyle(() => ({ borderColor: interpolateColor(chosen.get(), [0, 1], [resting, marked]) }));

  const press = () => {
    const { setFilter, removeFilter } = useGiftGuideStore.getState();
    const filter = { id: id ?? '', type };
    if (isChosen) removeFilter(filter);
    else setFilter(filter, multiple);
    log(isChosen ? 'deletion' : 'selection', titleEn);
  };

  return (
    <PressableScale
      onPress={press}
      accessibilityRole={multiple ? 'checkbox' : 'radio'}
      accessibilityState={{ checked: isChosen }}
    >
      <ABox bg="surface.light" borderWidth="s1" style={border}>
        <Row p="s8" gap="s6" align="center">
          {icon && <Image source={icon} width={18} height={18} contentFit="cover" cachePolicy="disk" />}
          <Text m={0}>{title}</Text>
        </Row>
      </ABox>
    </PressableScale>
  );
}

interface Props {
  group: GiftGuideFilterGroupDataFragment;
  /** The group's kind. */
  type?: string | null;
}

export function FilterHorizontalList({ group: { items, title, multiple }, type }: Props) {
  if (!items?.length || typeof title !== 'string') return null;
  return (
    <Box gap="s16">
      <Text px="s16" fontSize="md" fontWeight="medium" m={0} textTransform={headingCase}>
        {title}
      </Text>
      <HorizontalList
        data={items}
        keyExtractor={({ id }, index) => id ?? String(index)}
        renderItem={({ item }) => (
          <Chip {...item} type={type as GiftGuideFilter['type']} multiple={Boolean(multiple)} />
        )}
        removeClippedSubviews={false}
        contentContainerStyle={{ paddingHorizontal: spacing.s16, gap: spacing.s16 }}
      />
    </Box>
  );
}
