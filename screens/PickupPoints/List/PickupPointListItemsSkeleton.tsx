import { ABox, CardOption, Divider } from 'core-ui';
import { FadeIn, FadeOut } from 'react-native-reanimated';

export const PickupPointListItemsSkeleton = () => (
  <ABox bg="surface.light" entering={FadeIn} exiting={FadeOut}>
    {[0, 1, 2, 3, 4].map((row) => (
      <ABox key={row} entering={FadeIn.delay(400 * row)}>
        <CardOption.Skeleton showRadio={false} />
        <Divider />
      </ABox>
    ))}
  </ABox>
);
