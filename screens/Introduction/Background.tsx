import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { byBrand, Config } from 'core-config';
import type { OnboardingParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { duration } from 'core-theme';
import { ABox, Center, Gradient, Svg } from 'core-ui';
import { type ReactNode, useEffect, useState } from 'react';

const SHADE = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.2)', 'rgba(0,0,0,0.6)', 'rgba(0,0,0,0.7)', 'rgba(0,0,0,0.8)'] as const;

/** Comes and goes once the step above has had time to clear the screen. */
const Layer = ({ isShown, bg, children }: { isShown: boolean; bg?: string; children?: ReactNode }) => (
  <ABox
    absolute
    inset={0}
    bg={bg}
    overflow="hidden"
    opacity={isShown ? 1 : 0}
    style={{ transitionProperty: 'opacity', transitionDelay: duration.d450, transitionDuration: duration.d350 }}
  >
    {children}
  </ABox>
);

/**
 * The steps that lie on each other. `useNavigationState` reads them too early here: a step that the way to it names as a
 * parameter is there only once the navigator has drawn itself.
 */
function useSteps() {
  const navigation = useNavigation<StackNavigationProp<OnboardingParamList>>();
  const [steps, setSteps] = useState(() => navigation.getState());
  useEffect(() => navigation.addListener('state', ({ data }) => setSteps(data.state)), [navigation]);
  return steps;
}

/** What the three steps stand on: the first one's video under a shade, then a plain colour. */
export function Background() {
  const isFocused = useIsFocused();
  const { index: step, routes } = useSteps();
  // Not by its number: a link to the club leaves out the step before.
  const isInClub = routes[step]?.name === Routes.WELCOME_CLUB;
  return (
    <>
      <Layer isShown={step === 0}>
        <Gradient colors={SHADE} />
      </Layer>
      <Layer isShown={!isFocused && step > 0} bg={byBrand({ trovana: 'singletons.black', lumisse: 'secondary.base' })}>
        {Config.IS_TROVANA && (
          <Layer isShown={isInClub}>
            <Center flex={1}>
              <Svg name="line" />
            </Center>
          </Layer>
        )}
      </Layer>
    </>
  );
}
