/*
 * Draws the top of the gift page: a picture under a dark gradient, with the title, text and link
 * buttons at the bottom. The picture's height is a shared constant that the navigation bar also
 * uses to time its fade, so the two must keep using the same one.
 */
import type { GiftPageHeaderDataFragment } from 'core-api';
import { Box, Button, Gradient, Image, Skeleton, Text } from 'core-ui';

import type { Follow } from './follow';
import { HERO_HEIGHT } from './heroHeight';

/** Clear above, dark below the texts. */
const SHADE = ['rgba(0,0,0,0)', 'rgba(0,0,0,0)', 'rgba(0,0,0,0.6)', 'rgba(0,0,0,0.8)'] as const;

interface Props extends GiftPageHeaderDataFragment {
  isLoading: boolean;
  follow: Follow;
}

const Title = ({ title, text }: Pick<Props, 'title' | 'text'>) => (
  <Box gap="s8">
    <Text
      fontSize="xl"
      fontWeight="heavy"
      textTransform="uppercase"
      color="singletons.white"
      textAlign="center"
      accessibilityRole="header"
    >
      {title}
    </Text>
    {text ? (
      <Text fontWeight="medium" textTransform="uppercase" color="singletons.white" textAlign="center">
        {text}
      </Text>
    ) : null}
  </Box>
);

export function Hero({ title, text, image, links, isLoading, follow }: Props) {
  // The skeleton is as high as the picture will be, which keeps the content below from jumping by
  // the picture's height.
  if (isLoading) return <Skeleton wide h={HERO_HEIGHT} />;
  // Only a minimum height: long texts or many links make the box grow, while the picture and its
  // shade keep their height at the top.
  return (
    <Box wide minH={HERO_HEIGHT} bg="primary.20" justify="flex-end">
      <Box absolute top={0} left={0} right={0} h={HERO_HEIGHT}>
        {image?.mobile && <Image source={image.mobile} width="100%" height={HERO_HEIGHT} contentFit="cover" />}
        <Gradient colors={SHADE} />
      </Box>
      <Box px="s16" py="s32" gap="s24">
        <Title title={title} text={text} />
        {links && links.length > 0 && (
          <Box gap="s8">
            {links.map((link, index) => (
              <Button key={link.url ?? index} variant="solidLightTransparent" onPress={follow(link)}>
                {link.title}
              </Button>
            ))}
          </Box>
        )}
      </Box>
    </Box>
  );
}
