/*
 * Draws one VIP benefit as a list row, with a sheet that opens on a press. The texts and the lock
 * come in with the list's data, while the sheet's content asks the loyalty hook itself for the
 * customer's progress. Lock and ring therefore have separate sources. The brand decides the
 * sheet's colours and whether a badge stands inside the ring.
 */
import { byBrand, Config } from 'core-config';
import { useBoolean, useLoyalty, useTranslation } from 'core-hooks';
import { getColor, useTheme } from 'core-theme';
import { ABox, Box, Button, CircularProgress, Divider, ListItem, ListItemVariantsType, Svg, Text } from 'core-ui';
import { formatCurrency, isValueNumber } from 'core-utils';
import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { FadeIn, useSharedValue, withTiming } from 'react-native-reanimated';

import { BenefitSheet } from './BenefitSheet';
import { cornersOf, type Place } from './cornersOf';
import type { VIPBenefit } from './useClubListData';

/**
 * In milliseconds. The ring and the badge inside it share the value, so both animations take
 * equally long.
 */
const SLOW = 1000;

function LoyaltyProgress({ value, isVIP }: { value: number; isVIP: boolean }) {
  // The ring follows the window: at a width of 400 it measures 400 / 2 - 96 = 104.
  const { width } = useWindowDimensions();
  const progress = useSharedValue(0);
  // The shared value starts at 0 and the effect runs after the first render, so the ring fills up
  // visibly. A later `value` is animated from wherever the ring stands then.
  useEffect(() => {
    progress.set(withTiming(value, { duration: SLOW }));
  }, [value, progress]);
  return (
    <CircularProgress size={width / 2 - 96} strokeWidth={8} fontSize="sm" progress={progress}>
      {isVIP && Config.IS_TROVANA ? (
        <ABox entering={FadeIn.duration(SLOW)}>
          <Svg name="vip" />
        </ABox>
      ) : undefined}
    </CircularProgress>
  );
}

function Content({ title, note, icon, isLocked, close }: VIPBenefit & { close: () => void }) {
  const { t } = useTranslation();
  const { isVIP, percentage, missing, currency } = useLoyalty();
  // A VIP gets a full ring whatever the percentage says. For others it is held between 0 and 1:
  // 0.4 stays, 1.3 becomes 1. The fallback to 0 is never drawn, since the ring is left out unless
  // `percentage` is a number, for a VIP too.
  const progress = isVIP ? 1 : Math.min(1, Math.max(0, percentage ?? 0));
  return (
    <>
      <Svg name={isLocked ? 'lock' : icon} color="singletons.vipGreen" size="s36" />
      <Text
        fontSize="md"
        fontWeight="heavy"
        color="singletons.vipGreen"
        textAlign="center"
        textTransform="uppercase"
        m={0}
      >
        {t(title)}
      </Text>
      <Text
        fontSize="2xs"
        color={byBrand({ trovana: 'singletons.white', lumisse: 'textPrimary' })}
        textAlign="center"
        m={0}
      >
        {t(note)}
      </Text>
      {isValueNumber(percentage) && <LoyaltyProgress value={progress} isVIP={isVIP} />}
      {!isVIP && missing !== null && (
        <Text
          fontSize="2xs"
          color={byBrand({ trovana: 'singletons.white', lumisse: 'textPrimary' })}
          textAlign="center"
          m={0}
        >
          {t('screens.club.subtitle', { price: formatCurrency(Math.max(0, missing), currency) })}
        </Text>
      )}
      <Box wide>
        <Button variant="ghost" onPress={close}>
          {t('general.close')}
        </Button>
      </Box>
    </>
  );
}

/** What only the highest level gets. */
export function ClubSectionListVIPItem({ isFirst, isLast, ...benefit }: VIPBenefit & Place) {
  const { t } = useTranslation();
  const theme = useTheme();
  const [isOpen, setIsOpen] = useBoolean();
  // `benefit` also stays whole, because the sheet's content takes all of it, `note` included. A
  // locked benefit shows the lock in the row and in the sheet, and its sheet takes at least 55
  // percent of the window's height instead of 50.
  const { icon, title, description, isLocked } = benefit;
  // Goes to the sheet and to the button in its content, as either way of closing has to reset
  // `isOpen`.
  const close = () => setIsOpen(false);
  return (
    <>
      <ListItem
        variant={ListItemVariantsType.VIP}
        title={t(title)}
        description={t(description)}
        accessoryLeft={<Svg name={icon} color="singletons.vipGreen" size="s28" />}
        accessoryRight={isLocked ? <Svg name="lock" color="singletons.vipGreen" size="s22" /> : undefined}
        roundness={cornersOf({ isFirst, isLast })}
        onPress={() => setIsOpen(true)}
      />
      {!isLast && <Divider bg="divider.xDark" />}
      <BenefitSheet
        isOpen={isOpen}
        onClose={close}
        height={isLocked ? 55 : 50}
        // The kit's own background takes no colour.
        backgroundComponent={undefined}
        backgroundStyle={{
          backgroundColor: getColor(theme, byBrand({ trovana: 'primary.base', lumisse: 'surface.lightX' })),
        }}
        handleIndicatorStyle={{
          backgroundColor: getColor(theme, byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' })),
        }}
      >
        <Content {...benefit} close={close} />
      </BenefitSheet>
    </>
  );
}
