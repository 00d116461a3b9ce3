import { duration } from 'core-theme';
import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Row } from '../../atoms/Row';
import { Svg } from '../../atoms/Svg';
import { testID } from '../../testID';
import { Link } from '../Link';

interface Props {
  title?: string | null;
  onPress: () => void;
  progress: SharedValue<number>;
  index: number;
}

export function AccordionTitle({ title, onPress, progress, index }: Props) {
  const turn = useAnimatedStyle(() => ({ transform: [{ rotateZ: `${progress.get() * Math.PI}rad` }] }));
  return (
    <Row wide px="s16">
      <Link
        title={title ?? ''}
        onPress={onPress}
        pressable="color"
        unstable_pressDelay={duration.d50}
        testID={testID.shopping.title(index)}
        accessoryRight={
          // The chevron is drawn left of its icon's middle and would move sideways while it turns.
          <ABox pl={3.5} style={turn}>
            <Svg name="arrow-down" />
          </ABox>
        }
      />
    </Row>
  );
}
