/*
 * Renders one suggestion and decides where a tap on it leads. A deep link wins over the type,
 * releases open in the home stack, and the rest open in the stack of the tab that the search
 * belongs to. A tap without an id or a known tab to go to is reported and leads nowhere.
 */
import { useDeepLinkNavigation, useKeyboardDismiss, useStackHome, useStackShopping } from 'core-hooks';
import type { StackName } from 'core-navigation';
import { ProductCardLine } from 'core-ui';
import { Logger } from 'core-utils';

import type { Suggestion } from './suggestions';

interface Props extends Suggestion {
  index: number;
  stack: StackName;
}

const report = (problem: string) => Logger.sentry.captureMessage(`SearchSectionListItem: ${problem}`);

/** What opens from the search shows in the tab's own listings and products, which have filters of their own. */
function useOpen({ type, id, image, deeplink, stack }: Props) {
  const followLink = useDeepLinkNavigation('Shopping');
  const dismissKeyboard = useKeyboardDismiss();
  const home = useStackHome();
  const shopping = useStackShopping();
  // Undefined for any other stack, which matters just for products, categories and brands, as
  // links and releases are handled before the check.
  const tab = { HomeSearch: home, ShoppingSearch: shopping }[stack as string];

  return () => {
    if (!id) return report('id is undefined');
    dismissKeyboard();
    // The first call gives a handler for the link, the second runs it.
    if (deeplink) return followLink({ deeplink })();
    if (type === 'releases') return home.goReleaseDetail(id);
    if (!tab) return report(`${type} unknown stack`);
    if (type === 'product') return tab.goProductDetail(id, stack === 'HomeSearch' ? 'Home' : 'Shopping', image ?? '');
    if (type === 'category') return tab.goListingCategories({ categoryId: id });
    return tab.goListingBrands({ brandId: id });
  };
}

export function SearchSectionListItem(props: Props) {
  const open = useOpen(props);
  const { type: _, id: __, deeplink: ___, stack: ____, ...line } = props;
  return <ProductCardLine {...line} onPress={open} />;
}
