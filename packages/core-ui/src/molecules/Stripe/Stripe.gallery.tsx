/*
 * Shows the stripe with a short title and with a long one, using handlers that do nothing.
 */
import { Box } from '../../atoms/Box';
import { Stripe } from './Stripe';

const press = () => undefined;

export default () => (
  <Box gap="s12" mx={-16}>
    <Stripe title="Free shipping this weekend" onPressAction={press} onClose={press} />
    <Stripe
      title="Up to 40 % off running shoes, and another 10 % with the code RUN10 for members of the club until Sunday"
      onPressAction={press}
      onClose={press}
    />
  </Box>
);
