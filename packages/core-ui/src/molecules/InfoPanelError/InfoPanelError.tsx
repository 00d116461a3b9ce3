import { isNetworkError, isUnsupportedVersionError } from 'core-api';
import { useTranslation } from 'core-hooks';
import { headingCase } from 'core-theme';
import type { TextKey } from 'locales';
import { type ComponentProps, type ReactNode, useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ABox, Box } from '../../atoms/Box';
import { Button } from '../../atoms/Button';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { Text } from '../../atoms/Text';
import { UnsupportedVersionError } from './UnsupportedVersionError';

interface Panel {
  title: TextKey;
  text?: TextKey;
  icon?: ReactNode;
}

const PANELS = {
  'disabled-wishlist': {
    title: 'general.errors.disabledWishlist.title',
    icon: (
      <Box align="center" style={{ transform: [{ scale: 2 }] }}>
        <Svg name="hearth-medium" />
      </Box>
    ),
  },
  'empty-cart': { title: 'screens.cart.cartIsEmpty' },
  'empty-listing': { title: 'general.errors.emptyListing.title' },
  'empty-wishlist': { title: 'general.errors.emptyWishlist.title', text: 'general.errors.emptyWishlist.text' },
  error: { title: 'general.errors.unexpected.title', text: 'general.errors.unexpected.text' },
  network: { title: 'general.errors.network.title', text: 'general.errors.network.text' },
  'not-found': { title: 'general.errors.notFound.title', text: 'general.errors.notFound.text' },
} satisfies Record<string, Panel>;

interface Props {
  type?: keyof typeof PANELS;
  /** What a failed query reports. It beats the type. */
  error?: unknown;
  /** Tries again, mostly. Without it there is no button. */
  onPress?: () => void;
  isLoading?: boolean;
  buttonText?: string;
  buttonVariant?: ComponentProps<typeof Button>['variant'];
  hideLogo?: boolean;
  children?: ReactNode;
}

function FadingFrame({ children }: { children: ReactNode }) {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => opacity.set(withTiming(1, { easing: Easing.linear })), [opacity]);
  return (
    <ABox p="s16" align="center" justify="center" style={fade}>
      {children}
    </ABox>
  );
}

function chooseType({ error, type = 'error' }: Props) {
  if (!error) return type;
  return isNetworkError(error) ? 'network' : 'error';
}

/** Stands where a screen has nothing to show. */
export function InfoPanelError({ children, hideLogo = false, ...props }: Props) {
  const { t } = useTranslation();
  const { title, text, icon }: Panel = PANELS[chooseType(props)];

  if (isUnsupportedVersionError(props.error)) {
    return (
      <FadingFrame>
        <UnsupportedVersionError />
      </FadingFrame>
    );
  }
  return (
    <FadingFrame>
      {!hideLogo && (icon ?? <Svg name="error-cross" />)}
      <Box wide px="s16" pt="s32" align="center">
        <Text fontSize="md" fontWeight="heavy" textAlign="center" textTransform={headingCase}>
          {t(title)}
        </Text>
        {text && (
          <Row pt="s16" px="s30">
            <Text fontSize="xs" fontWeight="medium" textAlign="center" color="textBody">
              {t(text)}
            </Text>
          </Row>
        )}
      </Box>
      {props.onPress && (
        <Box pt="s32">
          <Button onPress={props.onPress} isLoading={props.isLoading} variant={props.buttonVariant}>
            {props.buttonText || t('general.tryAgain').trim()}
          </Button>
        </Box>
      )}
      {children}
    </FadingFrame>
  );
}
