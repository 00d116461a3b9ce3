/*
 * Draws a bundle as a banner whose header takes the press, with the description folded away in the
 * panel below it.
 */
import { Box, Svg, Text, Unfolding, useFold } from 'core-ui';

import { Banner } from '../Campaigns/Banner';
import { logClick } from '../Campaigns/logClick';

interface Props {
  longName: string;
  description: string;
}

export function Bundle({ longName, description }: Props) {
  // The rest of the fold goes to Unfolding as a whole, while toggle stays here for the press.
  const { toggle, ...fold } = useFold();
  const press = () => {
    toggle();
    // Opening and closing send the same event, so the two can't be told apart by its values.
    logClick({ name: longName, variant: 'bundle', text: description });
  };
  return (
    <Banner
      onPress={press}
      accessibilityState={{ expanded: fold.isOpen }}
      accessoryLeft={<Svg name="bundle" />}
      accessoryRight={<Unfolding.Arrow progress={fold.progress} />}
      panel={
        <Unfolding {...fold}>
          <Box px="s12" py="s16">
            <Text fontSize="xs" m={0}>
              {description}
            </Text>
          </Box>
        </Unfolding>
      }
    >
      <Text fontSize="xs" fontWeight="heavy" m={0}>
        {longName}
      </Text>
    </Banner>
  );
}
