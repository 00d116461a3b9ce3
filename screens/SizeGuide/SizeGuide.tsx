import { gqlClient, useSizeGuideQuery } from 'core-api';
import { useParams } from 'core-hooks';
import { spacing } from 'core-theme';
import { AScrollView, Box, Center, Loaded, Screen, Table, Text } from 'core-ui';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Illustration } from './illustrations/Illustration';
import { ILLUSTRATION_MAPPING } from './illustrations/mapping';
import { Notes } from './Notes';

/** The product's chart of sizes, and how to measure for it. */
export function SizeGuide() {
  const { productId = '' } = useParams('SizeGuide');
  const { bottom } = useSafeAreaInsets();
  const query = useSizeGuideQuery(gqlClient, { productId }, { enabled: Boolean(productId) });
  return (
    <Screen exit="Close" modal>
      <Loaded query={query}>
        {(answer) => {
          const { title, image, sizeTable, information, notes } = answer.products?.sizeGuide ?? {};
          const columns = sizeTable?.[0]?.items?.map((item) => ({ title: item.title ?? '' })) ?? [];
          const illustration = ILLUSTRATION_MAPPING[image ?? ''];
          return (
            <AScrollView contentContainerStyle={{ paddingVertical: spacing.s24, paddingBottom: bottom + spacing.s36 }}>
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
        }}
      </Loaded>
    </Screen>
  );
}
