import { duration } from 'core-theme';
import type { SharedValue } from 'react-native-reanimated';

import { Row } from '../../atoms/Row';
import { Unfolding } from '../../atoms/Unfolding';
import { testID } from '../../testID';
import { Link } from '../Link';

interface Props {
  title?: string | null;
  onPress: () => void;
  progress: SharedValue<number>;
  index: number;
  isOpen: boolean;
}

export const AccordionTitle = ({ title, onPress, progress, index, isOpen }: Props) => (
  <Row wide px="s16">
    <Link
      title={title ?? ''}
      onPress={onPress}
      pressable="color"
      unstable_pressDelay={duration.d50}
      accessibilityState={{ expanded: isOpen }}
      testID={testID.shopping.title(index)}
      accessoryRight={<Unfolding.Arrow progress={progress} />}
    />
  </Row>
);
