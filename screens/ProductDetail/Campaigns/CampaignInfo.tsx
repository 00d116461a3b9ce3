/*
 * Shows a campaign as a banner whose subtitle unfolds on a press, and reports that press with the
 * label that was showing. One fold drives the panel, the arrow and the fading labels, so they move
 * together.
 */
import type { ProductDetailCampaignDataFragment } from 'core-api';
import { Box, Text, Unfolding, useFold } from 'core-ui';

import { Banner } from './Banner';
import { CampaignIcon } from './CampaignIcon';
import { FadingLabels } from './FadingLabels';
import { logClick } from './logClick';

type Props = Pick<ProductDetailCampaignDataFragment, 'text' | 'button' | 'icons'>;

/** A banner that unfolds what it has to say. */
export function CampaignInfo({ text, button, icons }: Props) {
  const { toggle, ...fold } = useFold();
  // Without a subtitle there is no panel, arrow or expanded state, yet a press still toggles the
  // fold and is reported.
  const { title, subtitle } = text ?? {};

  const press = () => {
    // isOpen is the state before this press: a closed banner reports labelShowMore, an open one
    // labelShowLess.
    const action = fold.isOpen ? button?.labelShowLess : button?.labelShowMore;
    toggle();
    logClick({ action, name: title, variant: 'banner', text: subtitle });
  };

  return (
    <Banner
      onPress={press}
      accessibilityState={subtitle ? { expanded: fold.isOpen } : undefined}
      accessoryLeft={<CampaignIcon icons={icons} />}
      accessoryRight={subtitle ? <Unfolding.Arrow progress={fold.progress} /> : null}
      panel={
        subtitle ? (
          <Unfolding {...fold}>
            <Box px="s12" py="s16">
              <Text fontSize="xs" m={0}>
                {subtitle}
              </Text>
            </Box>
          </Unfolding>
        ) : null
      }
    >
      {title ? (
        <Text fontSize="xs" fontWeight="heavy" m={0}>
          {title}
        </Text>
      ) : null}
      {button?.labelShowMore || button?.labelShowLess ? (
        <FadingLabels progress={fold.progress} more={button.labelShowMore} less={button.labelShowLess} />
      ) : null}
    </Banner>
  );
}
