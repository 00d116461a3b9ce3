/*
 * Draws a square picture with badges over its lower left corner, then the name and the prices, all
 * inside one pressable, and beside that whatever the caller renders as a wishlist button. The card
 * keeps no state of its own. The sale percentage isn't shown as a number here: it only decides
 * whether the price is drawn as a sale.
 */
import type { BadgeDataFragment } from 'core-api';
import { Device, duration, radii } from 'core-theme';
import { concatOptionStrings } from 'core-utils';
import type { ComponentProps, ReactNode } from 'react';

import { Box } from '../../atoms/Box';
import { Image } from '../../atoms/Image';
import { PressableOpacity } from '../../atoms/PressableOpacity';
import { PressableRipple } from '../../atoms/PressableRipple';
import { ProductPrice } from '../../atoms/ProductPrice';
import { Text } from '../../atoms/Text';
import type { PressableProps } from '../../styling/pressable';
import { ProductBadges } from '../ProductBadges';

interface WishlistProps {
  id?: string | null;
  /** The products that are in any of the shopper's wishlists. */
  wishlistIds?: string[] | null;
}

type RenderWishlistButton = (product: WishlistProps & { name: string }) => ReactNode;
/**
 * A union, so that the compiler asks for a button unless hideWishlist is true. ProductCard relies
 * on this when it calls renderWishlistButton without checking that it is there.
 */
type WishlistButton =
  | { hideWishlist: true; renderWishlistButton?: RenderWishlistButton }
  | { hideWishlist?: false; renderWishlistButton: RenderWishlistButton };

/**
 * The card works out hasSale from salePercentage and doesn't use oppositePrice, so callers can set
 * neither.
 */
type PriceProps = Omit<ComponentProps<typeof ProductPrice>, 'hasSale' | 'oppositePrice'>;

export type ProductCardProps = WishlistProps &
  PriceProps &
  WishlistButton & {
    title?: string | null;
    category?: string | null;
    image?: string | null;
    salePercentage?: number | null;
    badges?: BadgeDataFragment[] | null;
    onPress?: () => void;
    testID?: string;
  };

/**
 * In the foreground the ripple is drawn over the picture, which would otherwise cover it. The
 * props are spread last, so they win over the settings given here.
 */
const CardPressable = (props: PressableProps) =>
  Device.isAndroid ? (
    <PressableRipple rippleConfig={{ foreground: true }} {...props} />
  ) : (
    <PressableOpacity opacityStrength="high" {...props} />
  );

/** A product in a grid or slider. */
export function ProductCard({
  id,
  wishlistIds,
  hideWishlist,
  renderWishlistButton,
  title,
  category,
  image,
  salePercentage,
  badges,
  onPress,
  testID,
  price,
  currency,
  retailPriceAmount,
  retailPriceCurrency,
  doubleDiscountPriceAmount,
  doubleDiscountPriceCurrency,
}: ProductCardProps) {
  // Used twice, as the text under the picture and as the name given to the wishlist button, so the
  // two can't differ. For the sale further down, Number(undefined) is NaN and Number(null) is 0,
  // and neither is above 0, so an unknown percentage means no sale.
  const name = concatOptionStrings(title, category);
  return (
    <Box>
      <CardPressable onPress={onPress} testID={testID} unstable_pressDelay={duration.d50}>
        <Box wide aspectRatio={1} bg="backgroundLight" borderRadius="r8">
          {image ? (
            <Image source={image} recyclingKey={image} width="100%" height="100%" borderRadius={radii.r8} />
          ) : null}
          <Box absolute left="s0" bottom="s6">
            <ProductBadges badges={badges} />
          </Box>
        </Box>
        <Text fontSize="2xs" fontWeight="medium" numberOfLines={2} mt="s10">
          {name}
        </Text>
        <ProductPrice
          price={price}
          currency={currency}
          hasSale={Number(salePercentage) > 0}
          retailPriceAmount={retailPriceAmount}
          retailPriceCurrency={retailPriceCurrency}
          doubleDiscountPriceAmount={doubleDiscountPriceAmount}
          doubleDiscountPriceCurrency={doubleDiscountPriceCurrency}
        />
      </CardPressable>
      {/* Beside the pressable, not in it: a press on the heart must not open the product. */}
      {hideWishlist ? null : renderWishlistButton({ id, wishlistIds, name })}
    </Box>
  );
}
