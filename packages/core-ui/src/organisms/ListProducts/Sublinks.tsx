import type { LinkDataFragment } from 'core-api';
import { useDeepLinkNavigation, useTranslation } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { duration } from 'core-theme';
import { compositionKey } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableScale } from '../../atoms/PressableScale';
import { Row } from '../../atoms/Row';
import { Surface } from '../../atoms/Surface';
import { Text } from '../../atoms/Text';
import { HorizontalList } from '../../molecules/HorizontalList';

function SublinksItem({ image, title, onPress }: LinkDataFragment & { onPress: () => void }) {
  return (
    <PressableScale onPress={onPress} unstable_pressDelay={duration.d50} mr="s8">
      <Surface>
        <Row h="s40" pl={image ? 's8' : 's16'} pr="s16" gap="s8" align="center">
          {image ? <Image source={image} width="s40" height="s40" contentFit="contain" /> : null}
          <Text fontSize="2xs" fontWeight="heavy" color="textBody">
            {title}
          </Text>
        </Row>
      </Surface>
    </PressableScale>
  );
}

const getKey = ({ url }: LinkDataFragment, index: number) => compositionKey(url, index);

/** The categories within the one that the listing shows. */
export function Sublinks({ data, stack }: { data: LinkDataFragment[]; stack: StackName }) {
  const { t } = useTranslation();
  const follow = useDeepLinkNavigation(stack, 'push');
  if (data.length === 0) return null;
  return (
    <Box gap="s16" pb="s24">
      <Text px="s16" fontWeight="medium" color="textBody">
        {t('screens.search.categories')}
      </Text>
      <HorizontalList
        data={data}
        keyExtractor={getKey}
        renderItem={({ item }) => <SublinksItem {...item} onPress={follow(item)} />}
      />
    </Box>
  );
}
