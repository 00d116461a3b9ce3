import { gqlClient, useTranslateQuery } from 'core-api';
import { useUserStore } from 'core-stores';
import { FadeIn, LinearTransition } from 'react-native-reanimated';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { ABox, Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { ARow } from '../../atoms/Row';
import { Text } from '../../atoms/Text';
import { Loaded } from '../../molecules/Loaded';

const spinner = (
  <Center py="s16">
    <ActivityIndicator />
  </Center>
);

/** A review in the shop's language. */
export function Translated({ id }: { id: string }) {
  const language = useUserStore.use.language() || 'en';
  const query = useTranslateQuery(gqlClient, { language, reviewId: id });
  return (
    <ABox wide layout={LinearTransition.springify()}>
      <Loaded query={query} skeleton={spinner} failure="button">
        {(answer) => (
          <ARow wide mt="s16" gap="s10" entering={FadeIn}>
            <Box w="s6" bg="surface.dark" />
            <Text flex={1} fontSize="xs" m={0}>
              {answer.reviews?.translate?.translation}
            </Text>
          </ARow>
        )}
      </Loaded>
    </ABox>
  );
}
