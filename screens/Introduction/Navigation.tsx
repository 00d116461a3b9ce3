import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { Config } from 'core-config';
import { useCurrentRouteName } from 'core-hooks';
import type { RootParamList } from 'core-navigation';
import { Routes } from 'core-routes';
import { duration } from 'core-theme';
import { Box, Stagger, TopNavigation } from 'core-ui';

/** The way back from the later steps. */
export function Navigation() {
  const navigation = useNavigation<NavigationProp<RootParamList>>();
  const step = useCurrentRouteName();
  if (!step || step === Routes.WELCOME) return null;

  // This bar stands outside the steps' own stack, which hears only what is addressed to it.
  const goBack = () =>
    navigation.dispatch(({ routes, index }) => ({
      ...StackActions.pop(),
      source: undefined,
      target: routes[index]?.state?.key,
    }));

  return (
    <Box absolute top={0} left={0} right={0} zIndex="z1" pointerEvents="box-none">
      <Stagger key={step} initialEnteringDelay={duration.d350 + 700} stagger={duration.d100} duration={duration.d350}>
        <TopNavigation
          transparent
          accessoryLeft={
            <TopNavigation.BackArrow color={Config.IS_TROVANA ? 'singletons.white' : 'primary.base'} onPress={goBack} />
          }
        />
      </Stagger>
    </Box>
  );
}
