/*
 * Shows the club's banner in one of two states, as the loyalty hook reports them. A customer who
 * is no VIP sees the amount still missing, with a bar if the percentage is known. A VIP sees the
 * days that remain and a bar for them. If the numbers for a state are lacking, the heading stands
 * alone.
 */
import { byBrand, Config } from 'core-config';
import { useLoyalty, useTranslation } from 'core-hooks';
import { Box, Center, ProgressBar, Svg, Text } from 'core-ui';
import { formatCurrency, isValueNumber } from 'core-utils';

/**
 * Holds the progress between 0 and 1: 1.2 draws a full bar, -0.1 an empty one.
 */
const LoyaltyProgress = ({ progress, name }: { progress: number; name: string }) => (
  <Box wide pt="s16">
    <ProgressBar
      progress={Math.min(1, Math.max(0, progress))}
      size="medium"
      borderRadius="rb8"
      surface="backgroundXGray"
      color="status.success"
      name={name}
    />
  </Box>
);

/** How far the highest level is, or how long it still lasts. */
export function ClubSectionListBannerItem() {
  const { t } = useTranslation();
  // A `missing` of null hides the amount together with its bar, while a negative one is shown as
  // zero.
  const { isVIP, missing, currency, percentage, countOfDays, daysProgress } = useLoyalty(true);
  const enter = byBrand({ trovana: 'screens.benefits.enterClub', lumisse: 'screens.benefits.enterClub.lumisse' });
  // Needs a positive count and a numeric progress, so 0 days leave the block out. As it also asks
  // for `isVIP`, it can't appear beside the missing amount.
  const hasDays = isVIP && isValueNumber(countOfDays) && countOfDays > 0 && isValueNumber(daysProgress);
  return (
    <Box bg="surface.light" borderRadius="rb8" p="s24" align="center" gap="s8" overflow="hidden">
      {Config.IS_TROVANA && (
        <Center absolute top={0} left={0} right={0} pointerEvents="none">
          <Svg name="benefit-curve" />
        </Center>
      )}
      <Text fontWeight="heavy" textTransform="uppercase" textAlign="center" m={0}>
        {t(isVIP ? 'general.vipMember' : enter)}
      </Text>
      {!isVIP && missing !== null && (
        <>
          <Text fontSize="xl" fontWeight="heavy" color="singletons.vipGreen" m={0}>
            {formatCurrency(Math.max(0, missing), currency)}
          </Text>
          <Text fontSize="2xs" textAlign="center" m={0}>
            {t('screens.benefits.amountNote')}
          </Text>
          {isValueNumber(percentage) && <LoyaltyProgress progress={percentage} name={t(enter)} />}
        </>
      )}
      {hasDays && (
        <>
          <Text fontSize="xl" fontWeight="heavy" color="singletons.vipGreen" m={0}>
            {`${countOfDays} ${t('general.days')}`}
          </Text>
          <Text fontSize="2xs" textAlign="center" m={0}>
            {t('screens.benefits.active')}
          </Text>
          <LoyaltyProgress progress={daysProgress} name={t('general.vipMember')} />
        </>
      )}
    </Box>
  );
}
