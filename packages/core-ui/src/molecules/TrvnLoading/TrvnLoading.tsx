import { loadingAnimation } from 'core-resources';

import { ActivityIndicator } from '../../atoms/ActivityIndicator';
import { createDynamicComponent } from '../../atoms/createDynamicComponent';
import { LottieBox } from '../../atoms/LottieBox';

/** Stands in the middle of what is loading. */
export const TrvnLoading = createDynamicComponent({
  trovana: () => <LottieBox source={loadingAnimation} width={60} height={60} resizeMode="cover" speed={1} />,
  lumisse: () => <ActivityIndicator />,
});
