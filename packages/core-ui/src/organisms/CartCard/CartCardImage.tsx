import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { testID } from '../../testID';
import { useCartCardState } from './cartCardState';

export const CartCardImage = () => <CartPicture uri={useCartCardState().image} />;

/** The square that products and gifts of a cart are shown in. */
export const CartPicture = ({ uri }: { uri?: string | null }) => (
  <Box w={80} h={80} bg="backgroundLight">
    {uri ? (
      <Image source={uri} recyclingKey={uri} width="100%" height="100%" testID={testID.cart.cartItem(true)} />
    ) : null}
  </Box>
);
