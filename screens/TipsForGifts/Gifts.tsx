/*
 * Stacks the page's gift banners, each a picture with its texts, the whole of it pressable. While
 * the page loads, two skeletons stand in for them.
 */
import type { GiftPageBannerDataFragment } from 'core-api';
import { Box, Image, PressableScale, Skeleton, Text } from 'core-ui';
import { compositionKey } from 'core-utils';

import type { Follow } from './follow';

/**
 * Width over height, shared by cards and skeletons so that both take the same room: 300 wide gives
 * 400 high.
 */
const RATIO = 0.75;

const GiftCard = ({ title, text, image, link, follow }: GiftPageBannerDataFragment & { follow: Follow }) => (
  <PressableScale onPress={follow(link)}>
    <Box wide aspectRatio={RATIO} bg="backgroundLight">
      {image?.mobile && <Image source={image.mobile} width="100%" height="100%" contentFit="cover" />}
    </Box>
    <Box p="s16" pb="s32" gap="s4">
      <Text fontSize="lg" fontWeight="heavy" textTransform="uppercase">
        {title}
      </Text>
      {text ? (
        <Text fontSize="xs" fontWeight="medium" color="textBody">
          {text}
        </Text>
      ) : null}
    </Box>
  </PressableScale>
);

interface Props {
  data: GiftPageBannerDataFragment[];
  isLoading: boolean;
  follow: Follow;
}

/**
 * Titles may be missing or repeat, so the key takes in the index too.
 */
export const Gifts = ({ data, isLoading, follow }: Props) => (
  <Box bg="background">
    {isLoading ? (
      <Box gap="s16">
        <Skeleton wide aspectRatio={RATIO} />
        <Skeleton wide aspectRatio={RATIO} />
      </Box>
    ) : (
      data.map((gift, index) => <GiftCard key={compositionKey(gift.title ?? '', index)} {...gift} follow={follow} />)
    )}
  </Box>
);
