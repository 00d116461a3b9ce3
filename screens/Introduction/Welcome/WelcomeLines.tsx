import { type Color, duration } from 'core-theme';
import { Box, Stagger } from 'core-ui';
import type { ReactElement, ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { Leaving } from '../Leaving';
import { IntroductionChangeShop } from './IntroductionChaneShop';
import { useIntroduction } from './useIntroduction';

interface Props {
  lines: ReactElement[];
  /** Of the country below the lines. */
  color: Color;
  children?: ReactNode;
}

/** The lines come in one after another once the start-up cover has gone, and leave for the later steps. */
export function WelcomeLines({ lines, color, children }: Props) {
  const { height } = useWindowDimensions();
  const { isLoaded, isFocused, handleCountries, ...shop } = useIntroduction();
  if (!isLoaded) return null;
  return (
    <>
      <Box h={height * 0.4} />
      <Leaving isShown={isFocused} px="s16">
        <Stagger stagger={duration.d100} duration={duration.d350}>
          {lines}
          <IntroductionChangeShop {...shop} color={color} onPress={handleCountries} />
        </Stagger>
      </Leaving>
      {children}
    </>
  );
}
