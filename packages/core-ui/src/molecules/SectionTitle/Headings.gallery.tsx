/*
 * Shows section titles and subheadings together to compare them: a long title, a subtitle, a dark
 * background, a running progress and a loading state. The progress is a shared value that one
 * subheading receives.
 */
import { useEffect } from 'react';
import { useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';

import { Box } from '../../atoms/Box';
import { Subheading } from '../Subheading';
import { SectionTitle } from './SectionTitle';

const press = () => undefined;

export default function Headings() {
  const progress = useSharedValue(0);
  // The -1 repeats without end, and true turns every second run around: two seconds from 0 to 1,
  // then two seconds back, with no jump in between.
  useEffect(() => progress.set(withRepeat(withTiming(1, { duration: 2000 }), -1, true)), [progress]);
  return (
    <Box gap="s16">
      <SectionTitle title="New arrivals" accessoryRight={<SectionTitle.ViewAll onPress={press} />} />
      <SectionTitle
        title="A title that needs more than a single line"
        subtitle="Chosen by the people in our shops"
        accessoryRight={<SectionTitle.ViewAll onPress={press} />}
      />
      <Box bg="singletons.black" p="s16">
        <SectionTitle
          inverse
          title="Releases"
          subtitle="Few pairs, many friends"
          accessoryRight={<SectionTitle.ViewAll inverse onPress={press} />}
        />
      </Box>
      <Subheading title="Fits with" onPress={press} />
      <Subheading title="Shop the look" subtitle="Buy products from outfits" progress={progress} onPress={press} />
      <Subheading title="Loading" isLoading />
    </Box>
  );
}
