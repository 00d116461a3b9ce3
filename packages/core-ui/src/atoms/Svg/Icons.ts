import type { ComponentType } from 'react';
import { Adidas } from './drawings/Adidas';
import { ArrowDown } from './drawings/ArrowDown';
import { ArrowLeft } from './drawings/ArrowLeft';
import { ArrowRight } from './drawings/ArrowRight';
import { ArrowTop } from './drawings/ArrowTop';
import { BenefitCar } from './drawings/BenefitCar';
import { BenefitCurve } from './drawings/BenefitCurve';
import { BenefitGift } from './drawings/BenefitGift';
import { BenefitHeart } from './drawings/BenefitHeart';
import { BenefitMoney } from './drawings/BenefitMoney';
import { BenefitPercent } from './drawings/BenefitPercent';
import { BenefitSneaker } from './drawings/BenefitSneaker';
import { BenefitStopwatch } from './drawings/BenefitStopwatch';
import { Bundle } from './drawings/Bundle';
import { Calendar } from './drawings/Calendar';
import { Car } from './drawings/Car';
import { Cart } from './drawings/Cart';
import { CartLight } from './drawings/CartLight';
import { CartRounded } from './drawings/CartRounded';
import { Chat } from './drawings/Chat';
import { Check } from './drawings/Check';
import { Close } from './drawings/Close';
import { Copy } from './drawings/Copy';
import { Curve } from './drawings/Curve';
import {
  Austria,
  Belgium,
  Bulgaria,
  Croatia,
  CzechRepublic,
  Denmark,
  Estonia,
  EU,
  Finland,
  France,
  Germany,
  Greece,
  Hungary,
  Ireland,
  Italy,
  Netherlands,
  Norway,
  Poland,
  Romania,
  Slovakia,
  Slovenia,
  Spain,
  Sweden,
  Switzerland,
  UK,
  Ukraine,
  USA,
} from './drawings/countries';
import { ErrorCross } from './drawings/ErrorCross';
import { Filter } from './drawings/Filter';
import { Hand } from './drawings/Hand';
import { HearthMedium } from './drawings/HearthMedium';
import { HearthSmall } from './drawings/HearthSmall';
import { Line } from './drawings/Line';
import { Lock } from './drawings/Lock';
import { LogoLine } from './drawings/LogoLine';
import { Lumisse } from './drawings/Lumisse';
import { MinifyingGlassPlus } from './drawings/MagnifyingGlassPlus';
import { MinifyingGlass } from './drawings/MinifyingGlass';
import { Monogram } from './drawings/Monogram';
import { Plus } from './drawings/Plus';
import { ProfileLight } from './drawings/ProfileLight';
import { ProfileRounded } from './drawings/ProfileRounded';
import { Quarantee } from './drawings/Quarantee';
import { Share } from './drawings/Share';
import { ShoppingLight } from './drawings/ShoppingLight';
import { ShoppingRounded } from './drawings/ShoppingRounded';
import { Star } from './drawings/Star';
import { ThankYou } from './drawings/ThankYou';
import { Trash } from './drawings/Trash';
import { Trovana } from './drawings/Trovana';
import { TrovanaClub } from './drawings/TrovanaClub';
import { TrovanaLogo } from './drawings/TrovanaLogo';
import { VIP } from './drawings/VIP';
import { VIPBadge } from './drawings/VIPBadge';
import { VIPCurve } from './drawings/VIPCurve';
import { WishlistLight } from './drawings/WishlistLight';
import { WishlistRounded } from './drawings/WishlistRounded';
import type { IconProps } from './Glyph';

const icons = {
  adidas: Adidas,
  'arrow-down': ArrowDown,
  'arrow-left': ArrowLeft,
  'arrow-right': ArrowRight,
  'arrow-top': ArrowTop,
  austria: Austria,
  belgium: Belgium,
  'benefit-car': BenefitCar,
  'benefit-curve': BenefitCurve,
  'benefit-gift': BenefitGift,
  'benefit-heart': BenefitHeart,
  'benefit-money': BenefitMoney,
  'benefit-percent': BenefitPercent,
  'benefit-sneaker': BenefitSneaker,
  'benefit-stopwatch': BenefitStopwatch,
  bulgaria: Bulgaria,
  bundle: Bundle,
  calendar: Calendar,
  car: Car,
  cart: Cart,
  'cart-light': CartLight,
  'cart-rounded': CartRounded,
  ch: Switzerland,
  chat: Chat,
  check: Check,
  close: Close,
  copy: Copy,
  croatia: Croatia,
  curve: Curve,
  'czech-republic': CzechRepublic,
  denmark: Denmark,
  ee: Estonia,
  'error-cross': ErrorCross,
  eu: EU,
  filter: Filter,
  finland: Finland,
  france: France,
  germany: Germany,
  greece: Greece,
  hand: Hand,
  'hearth-medium': HearthMedium,
  'hearth-small': HearthSmall,
  hungary: Hungary,
  ie: Ireland,
  italy: Italy,
  monogram: Monogram,
  line: Line,
  lock: Lock,
  'logo-line': LogoLine,
  lumisse: Lumisse,
  'magnifying-glass-plus': MinifyingGlassPlus,
  'minifying-glass': MinifyingGlass,
  netherlands: Netherlands,
  no: Norway,
  plus: Plus,
  poland: Poland,
  'profile-light': ProfileLight,
  'profile-rounded': ProfileRounded,
  quarantee: Quarantee,
  romania: Romania,
  share: Share,
  'shopping-light': ShoppingLight,
  'shopping-rounded': ShoppingRounded,
  slovakia: Slovakia,
  slovenia: Slovenia,
  spain: Spain,
  star: Star,
  sweden: Sweden,
  thankYou: ThankYou,
  trash: Trash,
  trovana: Trovana,
  'trovana-club': TrovanaClub,
  trovanaLogo: TrovanaLogo,
  ua: Ukraine,
  uk: UK,
  usa: USA,
  vip: VIP,
  'vip-badge': VIPBadge,
  'vip-curve': VIPCurve,
  'wishlist-light': WishlistLight,
  'wishlist-rounded': WishlistRounded,
};

export type IconName = keyof typeof icons;

export const Icons: Record<IconName, ComponentType<IconProps>> = icons;
