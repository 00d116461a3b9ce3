import { byBrand } from 'core-config';
import { navigationRefGlobal, useCurrentRouteName } from 'core-hooks';
import { Routes } from 'core-routes';
import { duration } from 'core-theme';
import { Box, Stagger, TopNavigation } from 'core-ui';

/** The bar stands outside the steps' own stack, so it asks whichever is in front, as the phone's back button does. */
const goBack = () => navigationRefGlobal.goBack();

/** The way back from the later steps. */
export function Navigation() {
  const step = useCurrentRouteName();
  if (!step || step === Routes.WELCOME) return null;
  return (
    <Box absolute top={0} left={0} right={0} zIndex="z1" pointerEvents="box-none">
      <Stagger key={step} initialEnteringDelay={duration.d350 + 700} stagger={duration.d100} duration={duration.d350}>
        <TopNavigation
          transparent
          accessoryLeft={
            <TopNavigation.BackArrow
              color={byBrand({ trovana: 'singletons.white', lumisse: 'primary.base' })}
              onPress={goBack}
            />
          }
        />
      </Stagger>
    </Box>
  );
}
