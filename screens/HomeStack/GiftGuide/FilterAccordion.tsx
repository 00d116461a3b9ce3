import type { GiftGuideFilterGroupDataFragment } from 'core-api';
import { useTranslation } from 'core-hooks';
import { Firebase } from 'core-services';
import { Box, PressableOpacity, Row, Text, Unfolding, useFold } from 'core-ui';

import { FilterHorizontalList } from './FilterHorizontalList';

/** The filters that fewer people need. */
export function FilterAccordion({ groups }: { groups: GiftGuideFilterGroupDataFragment[] }) {
  const { t } = useTranslation();
  const { toggle, ...fold } = useFold();
  const press = () => {
    toggle();
    Firebase.Analytics.logEvent('filters_selection_click', {
      filters_action: fold.isOpen ? 'close' : 'open',
      filters_location: 'gift_guide',
      filters_type: 'extra-filters',
    });
  };
  return (
    <Box wide>
      <PressableOpacity mx="s16" onPress={press} aria-expanded={fold.isOpen}>
        <Row gap="s8" align="center">
          <Text flex={1} fontSize="sm" color="textBody" textDecoration="underline">
            {t('screens.giftGuide.filters')}
          </Text>
          <Unfolding.Arrow progress={fold.progress} />
        </Row>
      </PressableOpacity>
      <Unfolding {...fold}>
        <Box pt="s24" gap="s24">
          {groups.map((group) => (
            <Box key={group.id} wide minH="s80">
              <FilterHorizontalList group={group} type={group.id} />
            </Box>
          ))}
        </Box>
      </Unfolding>
    </Box>
  );
}
