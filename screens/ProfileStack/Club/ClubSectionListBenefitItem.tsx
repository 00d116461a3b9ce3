/*
 * Draws one benefit as a list row, with a sheet for its full text. The row shows the title and the
 * lead, the sheet the title and the description.
 */
import type { LoyaltyBenefitDataFragment } from 'core-api';
import { useBoolean, useTranslation } from 'core-hooks';
import { Box, Button, Divider, Image, ListItem, Text } from 'core-ui';

import { BenefitSheet } from './BenefitSheet';
import { cornersOf, type Place } from './cornersOf';

/** What every member gets. */
export function ClubSectionListBenefitItem({
  title,
  lead,
  description,
  icon,
  ...place
}: LoyaltyBenefitDataFragment & Place) {
  const { t } = useTranslation();
  // The state lives in the row, so opening one benefit leaves the others' sheets closed.
  const [isOpen, setIsOpen] = useBoolean();
  // Used by the button and by the sheet's own dismissal. Without the latter `isOpen` would stay
  // true, and the next press on the row would change nothing.
  const close = () => setIsOpen(false);
  return (
    <>
      <ListItem
        title={title}
        description={lead}
        accessoryLeft={icon ? <Image source={icon} width="s36" height="s36" /> : null}
        roundness={cornersOf(place)}
        onPress={() => setIsOpen(true)}
      />
      {!place.isLast && <Divider />}
      <BenefitSheet isOpen={isOpen} onClose={close} height={45}>
        {icon ? <Image source={icon} width="s48" height="s48" /> : null}
        <Text fontSize="md" fontWeight="heavy" textAlign="center" textTransform="uppercase" m={0}>
          {title}
        </Text>
        <Text fontSize="2xs" textAlign="center" m={0}>
          {description}
        </Text>
        <Box wide pt="s8">
          <Button variant="solidGrey" onPress={close}>
            {t('general.close')}
          </Button>
        </Box>
      </BenefitSheet>
    </>
  );
}
