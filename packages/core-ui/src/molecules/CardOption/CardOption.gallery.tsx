/*
 * Shows the choice row in several forms: chosen with an address below, free with a distance,
 * waiting, without a radio, and as placeholders. Presses do nothing.
 */
import { Box } from '../../atoms/Box';
import { Flags } from '../../atoms/Flags';
import { CardOption } from './CardOption';

const press = () => undefined;
/**
 * The address line puts the city first, so this place reads "Praha, Lípová 12, 120 00" below its
 * name.
 */
const place = { name: 'Parcel box at the station', street: 'Lípová 12', city: 'Praha', zip: '120 00' };

export default () => (
  <Box mx={-16}>
    <CardOption name="Courier" description="Tomorrow" amount={89} currency="CZK" isSelected onPress={press}>
      <Box px="s16" pb="s20">
        <CardOption.CardOptionAddress address={place} onPress={press} />
      </Box>
    </CardOption>
    <CardOption name="Pickup point" description="From Friday" amount={0} onPress={press} distance="350 m" />
    <CardOption name="Card" isFetching isSelected amount={0} onPress={press} />
    <CardOption name="Czech Republic" hideRadio customIcon={<Flags id="CZ" size={1.6} />} onPress={press} />
    <CardOption.Skeleton />
    <CardOption.Skeleton showRadio={false} showDescription={false} />
  </Box>
);
