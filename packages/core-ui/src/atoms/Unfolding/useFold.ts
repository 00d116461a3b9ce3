import { useBoolean } from 'core-hooks';
import { type SharedValue, useDerivedValue, withTiming } from 'react-native-reanimated';

export interface Fold {
  isOpen: boolean;
  /** Runs from 0 (closed) to 1 (open). */
  progress: SharedValue<number>;
}

/** Whether a panel is open. `toggle` is a press handler; given a boolean it opens or closes. */
export function useFold() {
  const [isOpen, toggle] = useBoolean();
  const progress = useDerivedValue<number>(() => withTiming(isOpen ? 1 : 0));
  return { isOpen, toggle, progress };
}
