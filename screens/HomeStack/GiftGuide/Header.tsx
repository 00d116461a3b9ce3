import type { EventDataFragment, GiftGuideFilterGroupDataFragment } from 'core-api';
import { Box } from 'core-ui';
import type { SharedValue } from 'react-native-reanimated';

import { FilterAccordion } from './FilterAccordion';
import { FilterHorizontalList } from './FilterHorizontalList';
import { Hero } from './Hero';

interface Props {
  scrollY: SharedValue<number>;
  event?: EventDataFragment | null;
  groupsPrioritized: GiftGuideFilterGroupDataFragment[];
  groupsNotPrioritized: GiftGuideFilterGroupDataFragment[];
}

export const Header = ({ scrollY, event, groupsPrioritized, groupsNotPrioritized }: Props) => (
  <>
    <Hero
      scrollY={scrollY}
      title={event?.title}
      date={event?.date}
      background={event?.theme?.backgroundColor}
      image={event?.theme?.images?.mobileApp}
      textColor={event?.theme?.textColor}
    />
    <Box wide bg="backgroundLight" py="s36" gap="s24">
      {groupsPrioritized.map((group) => (
        <FilterHorizontalList key={group.id} group={group} type={group.id} />
      ))}
      {groupsNotPrioritized.length > 0 && <FilterAccordion groups={groupsNotPrioritized} />}
    </Box>
  </>
);
