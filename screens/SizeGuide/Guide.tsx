import type { SizeGuideDataFragment } from 'core-api';
import { spacing } from 'core-theme';
import { AScrollView, Box, Center, Table, Text } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Illustration } from './illustrations/Illustration';
import { ILLUSTRATION_MAPPING } from './illustrations/mapping';
import { Notes } from './Notes';

export function Guide({ title, image, sizeTable, information, notes }: SizeGuideDataFragment) {
  const { bottom } = useSafeAreaInsets();
  const columns = sizeTable?.[0]?.items?.map((item) => ({ title: item.title ?? '' })) ?? [];
  const illustration = ILLUSTRATION_MAPPING[image ?? ''];
  return (
    <AScrollView contentContainerStyle={{ paddingTop: spacing.s24, paddingBottom: bottom + spacing.s36 }}>
      <Text fontSize="md" fontWeight="heavy" textAlign="center" accessibilityRole="header" m={0} px="s16">
        {title}
      </Text>
      <Box px="s16">
        <Table columns={columns} data={sizeTable ?? []} />
      </Box>
      {illustration ? (
        <Center pt="s36">
          <Illustration illustration={illustration} />
        </Center>
      ) : null}
      <Notes notes={information} />
      <Notes notes={notes} />
    </AScrollView>
  );
}
