import type { OrderStateDataFragment } from 'core-api';
import { duration } from 'core-theme';
import { dayjs } from 'core-utils';
import { FadeIn } from 'react-native-reanimated';

import { ABox } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { getStateColor, ICON_DELAY, ICON_DURATION, PROGRESS_DURATION } from './constants';

interface Props extends Pick<OrderStateDataFragment, 'occurredAt' | 'title'> {
  step: number;
  state: OrderStateDataFragment;
}

/** Comes after the last step that lights up. */
export const StepInfo = ({ step, occurredAt, title, state }: Props) => (
  <ABox
    align="center"
    pt="s16"
    entering={FadeIn.duration(duration.d350)
      .springify()
      .delay((step + 2) * ICON_DELAY + (step + 1) * PROGRESS_DURATION - ICON_DURATION)}
  >
    <Text fontSize="xs" fontWeight="heavy" textAlign="center" color={getStateColor(state.type)}>
      {title}
    </Text>
    {occurredAt ? <Text fontSize="2xs">{dayjs(occurredAt).format('L')}</Text> : null}
  </ABox>
);
