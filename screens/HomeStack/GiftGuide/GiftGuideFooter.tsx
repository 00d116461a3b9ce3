import type { GiftGuideFilterCtaButtonDataFragment } from 'core-api';
import { useBottomTabHeight, useSlideUp } from 'core-hooks';
import { useGiftGuideStore } from 'core-stores';
import { Device } from 'core-theme';
import { ABox, Box, Button, Divider } from 'core-ui';

interface Props {
  ctaButton?: GiftGuideFilterCtaButtonDataFragment | null;
  /** Shows the results. */
  scrollTo: () => void;
}

const HEIGHT = Device.footer.small;

/** Asks for the gifts once the choice has changed. */
export function GiftGuideFooter({ ctaButton, scrollTo }: Props) {
  const { height } = useBottomTabHeight();
  const isShown = useGiftGuideStore.use.showFooter();
  const slide = useSlideUp(isShown, HEIGHT);

  const confirm = () => {
    const { setIsLoading, commitFilters } = useGiftGuideStore.getState();
    setIsLoading(true);
    scrollTo();
    commitFilters();
  };

  if (!ctaButton) return null;
  return (
    <Box
      absolute
      left={0}
      right={0}
      bottom={0}
      h={HEIGHT}
      overflow="hidden"
      pointerEvents={isShown ? 'box-none' : 'none'}
      aria-hidden={!isShown}
      style={{ marginBottom: height }}
    >
      <ABox h={HEIGHT} bg="surface.light" style={slide}>
        <Divider />
        <Box flex={1} px="s16" justify="center">
          <Button onPress={confirm} isDisabled={!isShown}>
            {ctaButton.label}
          </Button>
        </Box>
      </ABox>
    </Box>
  );
}
