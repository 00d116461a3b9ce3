/*
 * Shows the product components together with sample data, so that their states can be compared by
 * eye: with and without a picture, a category, a sale, badges or a second reduction. The cards
 * come from one list, drawn over a shared price that an entry can override. Only the counter holds
 * state; the products' presses are bound to an empty function.
 */
import { useState } from 'react';

import { Box } from '../../atoms/Box';
import { HearthButton } from '../../atoms/HearthButton';
import { Row } from '../../atoms/Row';
import { ProductCardLine } from '../ProductCardLine';
import { ProductCardRow } from '../ProductCardRow';
import { ProductCounter } from '../ProductCounter';
import { ProductImagesRow } from '../ProductImagesRow';
import { ProductPanel } from '../ProductPanel';
import { ProductCard } from './ProductCard';

/**
 * For example, picture('103021', 'front') gives /img/product/103021/front.svg?w=500, and without
 * an angle the name is side.svg.
 */
const picture = (id: string, angle = 'side') => `/img/product/${id}/${angle}.svg?w=500`;
const press = () => undefined;
/**
 * Spread before a card's own fields, so that an entry can replace a part of it: the last card's
 * null wins over 89.9, while the retail price stays.
 */
const price = { price: 89.9, currency: 'EUR', retailPriceAmount: 129.9, retailPriceCurrency: 'EUR' };

/**
 * Places itself in the top right corner, because ProductCard renders it beside the pressable and
 * leaves the position to the caller.
 */
const heart = () => (
  <Box absolute top="s8" right="s8">
    <HearthButton />
  </Box>
);

/**
 * The entries cover a badge without a sale, a long name with a sale and two badges, a second
 * reduction without a percentage, and a card with neither picture nor price. The titles are also
 * the React keys, so they have to differ.
 */
const cards = [
  { title: 'Halvrik Halden Low ‘Glacier’', image: picture('101011'), badges: [{ value: 'New' }] },
  {
    title: 'Corvento Alisea 4 ‘Tangerine’ with a name too long for two lines of a card',
    category: 'Running shoes',
    image: picture('102011'),
    salePercentage: 30,
    badges: [{ value: '-30 %', color: '#FA3232' }, { value: 'App only' }],
  },
  {
    title: 'Skarnfell Squall Shell ‘Lagoon’',
    category: 'Jackets',
    image: picture('103021', 'front'),
    doubleDiscountPriceAmount: 71.9,
    doubleDiscountPriceCurrency: 'EUR',
  },
  { title: 'Without a picture or price', price: null },
];

/**
 * ProductCounter stores no count, so this plays the caller that does. The handlers get the count
 * on show and the step is taken here: from 1, a press on plus sets 2, which also enables minus.
 */
function Counter() {
  const [count, setCount] = useState(1);
  return (
    <ProductCounter
      count={count}
      onPressDecrease={(last) => setCount(last - 1)}
      onPressIncrease={(last) => setCount(last + 1)}
    />
  );
}

/**
 * The third line has no price, as a suggested category would. The first row of pictures gets five
 * and draws four; the second repeats one picture, to show that equal entries can stand side by
 * side.
 */
export default () => (
  <Box gap="s16">
    <Row wrap="wrap" gap="s16">
      {cards.map((card) => (
        <Box key={card.title} w={171}>
          <ProductCard {...price} {...card} onPress={press} renderWishlistButton={heart} />
        </Box>
      ))}
    </Row>
    <Box>
      <ProductCardLine
        index={0}
        title="Brixholt Foreman 6 ‘Hazel’"
        image={picture('107011')}
        {...price}
        salePercentage={30}
        onPress={press}
      />
      <ProductCardLine
        index={1}
        title="Oddmark Kickturn"
        category="Skate shoes"
        subtitle="Midnight Gum"
        image={picture('104011')}
        {...price}
        salePercentage={0}
        onPress={press}
      />
      <ProductCardLine index={2} title="Running shoes" onPress={press} />
    </Box>
    <Box>
      <ProductCardRow
        name="Velmora Odila Platform ‘Paper’"
        category="Sneakers"
        image={picture('105021')}
        amount={89.9}
        currency="EUR"
        salePercentage={30}
        retailPriceAmount={129.9}
        retailPriceCurrency="EUR"
        onPress={press}
      />
      <ProductCardRow name="Tidewell Drift Slide" amount={39} currency="EUR" onPress={press} />
    </Box>
    <ProductPanel
      title="Halvrik Halden High ‘Domino’"
      category="Sneakers"
      subtitle="Black and white"
      imageUrl={picture('101021')}
      amount={139.9}
      currency="EUR"
    />
    <ProductImagesRow images={['101011', '102011', '104011', '107011', '105021'].map((id) => picture(id))} />
    <ProductImagesRow images={[picture('101011'), picture('101011')]} />
    <Counter />
  </Box>
);
