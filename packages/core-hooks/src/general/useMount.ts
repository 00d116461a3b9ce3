import { useEffectOnce } from './useEffectOnce';

/** What the function returns is no clean-up. */
export function useMount(callback: () => void) {
  useEffectOnce(() => {
    callback();
  });
}
