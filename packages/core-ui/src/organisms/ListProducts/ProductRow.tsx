import { memo, useDeferredValue } from 'react';

import { Box } from '../../atoms/Box';
import { Later } from '../../atoms/Later';
import { ProductCard } from '../../molecules/ProductCard';
import { testID } from '../../testID';
import { WishlistManagerButton } from '../WishlistManager';
import { Pair } from './Pair';
import { type ListProductsCard, ListProductsCardType, type ListProductsSlot } from './rows';
import { Skeleton2XCard } from './Skeletons';
import { ROW_HEIGHT, SPACING_BOTTOM, SPACING_HORIZONTAL } from './sizes';

interface RowProps {
  wishlistIds: string[];
  onPress: (card: ListProductsCard) => void;
}

const Card = memo(function Card({
  card,
  onPress,
  ...props
}: RowProps & {
  card: ListProductsCard;
  testID?: string;
}) {
  return (
    <ProductCard
      {...card}
      {...props}
      onPress={() => onPress(card)}
      renderWishlistButton={(product) => (
        <Later>
          <WishlistManagerButton {...product} />
        </Later>
      )}
    />
  );
});

interface PairProps {
  items: ListProductsSlot[];
  /** Its place in the list names both cards to test scripts. */
  index: number;
}

/** The first screen is there at once, and the rows below it right after. */
const ROWS_AT_ONCE = 2;
const NOTHING: ListProductsSlot[] = [];

/**
 * All other rows are drawn between the frames, far from sight: nothing that moves has to wait for them. One that the list
 * uses again keeps its former products until the new ones are ready.
 */
export function Listing2X({ items, index, ...row }: RowProps & PairProps) {
  const slots = useDeferredValue(items, index < ROWS_AT_ONCE ? items : NOTHING);
  const place = useDeferredValue(index);
  const draw = (slot: ListProductsSlot | undefined) => {
    if (slot?.type === ListProductsCardType.Skeleton2X) return <Skeleton2XCard />;
    return slot && <Card card={slot} testID={testID.listing.item(place)} {...row} />;
  };
  if (slots === NOTHING) return <Box h={ROW_HEIGHT} />;
  return <Pair left={draw(slots[0])} right={draw(slots[1])} />;
}

export const Listing1X = ({ item, ...row }: RowProps & { item: ListProductsCard }) => (
  <Box px={SPACING_HORIZONTAL} pb={SPACING_BOTTOM}>
    <Card card={item} {...row} />
  </Box>
);
