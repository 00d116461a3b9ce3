import { useRoute } from '@react-navigation/native';
import type { ScreenName, Screens } from 'core-navigation';

const NONE = {};

/**
 * The parameters of the screen around the caller: `const { url } = useParams('Web')`. Any of them can be missing, since
 * a link opens screens, too. A screen that several stacks open names any of its routes.
 */
export const useParams = <Name extends ScreenName>(_screen: Name) =>
  (useRoute().params ?? NONE) as Partial<NonNullable<Screens[Name]>>;
