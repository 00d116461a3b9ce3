/*
 * Draws the row of group buttons under the tabs of the trending screen. The chosen group is not
 * kept here: a press writes its slug to the `TrendingProvider`, and the buttons read it back from
 * there to see which one is selected.
 */
import type { LinkDataFragment } from 'core-api';
import { spacing } from 'core-theme';
import { Box, HorizontalList, PressableOpacity, Text } from 'core-ui';

import { getGroupSlug } from './slugs';
import { actionSetGroupSlug, useTrendingDispatch, useTrendingState } from './TrendingProvider';

/**
 * A link without a group gives an `undefined` slug, which never equals the provider's string, so
 * its button is not selected and a press on it does nothing.
 */
function Group({ title, slug }: { title?: string | null; slug?: string }) {
  const { groupSlug } = useTrendingState();
  const dispatch = useTrendingDispatch();
  const isSelected = slug === groupSlug;
  return (
    <PressableOpacity
      disabled={isSelected}
      accessibilityState={{ selected: isSelected }}
      onPress={() => slug && actionSetGroupSlug(dispatch, slug)}
    >
      <Box
        px="s16"
        py="s8"
        borderRadius="r50"
        borderWidth="s1"
        borderColor={isSelected ? 'primary.base' : 'divider.light'}
        bg={isSelected ? 'primary.base' : 'background'}
      >
        <Text fontWeight="medium" m={0} color={isSelected ? 'singletons.white' : 'primary.base'}>
          {title}
        </Text>
      </Box>
    </PressableOpacity>
  );
}

/**
 * Without groups nothing is drawn, not even the padding.
 */
export const GroupList = ({ data }: { data: LinkDataFragment[] }) =>
  data.length > 0 ? (
    <Box py="s12">
      <HorizontalList
        data={data}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <Group title={item.title} slug={getGroupSlug(item)} />}
        contentContainerStyle={{ paddingHorizontal: spacing.s16, gap: spacing.s8 }}
      />
    </Box>
  ) : null;
