import type { LinkedProductDataFragment } from 'core-api';
import { Button } from 'core-ui';
import { compositionKey } from 'core-utils';

import { useSwitchProduct } from '../hooks/useSwitchProduct';

const getProductId = ({ action }: LinkedProductDataFragment) => action?.deeplink?.link?.split('/').at(-1);

/** The same in another cut, such as the women's model. */
export function SelectSizeLinkedProducts({ linkedProducts }: { linkedProducts?: LinkedProductDataFragment[] | null }) {
  const switchProduct = useSwitchProduct();
  return linkedProducts?.map((linked, index) => {
    const id = getProductId(linked);
    return (
      <Button
        key={compositionKey(id, index)}
        variant="solidGrey"
        onPress={() => {
          if (id) switchProduct(id);
        }}
      >
        {linked.action?.title}
      </Button>
    );
  });
}
