import { duration } from 'core-theme';
import { isValidElement, type ReactElement } from 'react';

import { Box } from '../../atoms/Box';
import { Center } from '../../atoms/Center';
import { GlyphIcon, type GlyphName } from '../../atoms/GlyphIcon';
import { Stagger } from '../../atoms/Stagger';
import { Text } from '../../atoms/Text';

interface Props {
  icon?: GlyphName;
  title?: string;
  subtitle?: string | ReactElement;
}

/** What a screen is about. Its pieces enter one after another. */
export const HeaderScreenInfo = ({ icon, title, subtitle }: Props) => (
  <Box wide>
    <Stagger initialEnteringDelay={duration.d300}>
      {icon ? (
        <Center wide pb="s36">
          <GlyphIcon name={icon} size={54} />
        </Center>
      ) : null}
      {title ? (
        <Text fontSize="2xl" fontWeight="heavy" textAlign="center" textTransform="uppercase" accessibilityRole="header">
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Box pt="s16">
          {isValidElement(subtitle) ? (
            subtitle
          ) : (
            <Text textAlign="center" color="textBody">
              {subtitle}
            </Text>
          )}
        </Box>
      ) : null}
    </Stagger>
  </Box>
);
