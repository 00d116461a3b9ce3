import { useDeepLinkNavigation } from 'core-hooks';
import { Logger } from 'core-utils';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { Image } from '../../atoms/Image';
import { PressableScale } from '../../atoms/PressableScale';
import { Text } from '../../atoms/Text';
import type { CampaignRow } from './rows';
import { SPACING_BOTTOM } from './sizes';

const reportMissing = () => Logger.sentry.captureMessage('Listing Campaign No Action');

export function Campaign({ image, gradient, text, button, stack }: CampaignRow) {
  const follow = useDeepLinkNavigation(stack, 'push');
  const action = button?.action;
  const color = text?.color ?? undefined;
  return (
    <Box px="s16" pb={SPACING_BOTTOM}>
      <PressableScale onPress={action ? follow(action) : reportMissing}>
        <Box wide aspectRatio={2} bg="backgroundLight" borderRadius="r8" overflow="hidden">
          <Image source={image?.mobileApp} width="100%" height="100%" />
        </Box>
        {/* Texts need it to be readable on most pictures. */}
        <Center
          absolute
          inset={0}
          px="s16"
          borderRadius="r8"
          bg={gradient === false ? undefined : 'singletons.black:o40'}
          pointerEvents="none"
        >
          {text?.uptitle ? (
            <Text textAlign="center" color={color}>
              {text.uptitle}
            </Text>
          ) : null}
          {text?.title ? (
            <Text fontSize="md" fontWeight="heavy" textAlign="center" color={color}>
              {text.title}
            </Text>
          ) : null}
          {text?.subtitle ? (
            <Text textAlign="center" color={color}>
              {text.subtitle}
            </Text>
          ) : null}
          {button?.label ? (
            <Text fontSize="2xs" textDecoration="underline" color={button.type ?? undefined}>
              {button.label}
            </Text>
          ) : null}
        </Center>
      </PressableScale>
    </Box>
  );
}
