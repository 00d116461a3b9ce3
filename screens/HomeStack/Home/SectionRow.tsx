import { OutfitCarousel } from 'core-ui';
import { memo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { type HomeSection, SectionItemType } from './sectionBuilder';
import { Banner } from './sections/Banner';
import { BestSelling } from './sections/BestSelling';
import { ChristmasScratchCard } from './sections/ChristmasScratchCard';
import { DiscountedForYou } from './sections/DiscountedForYou';
import { Discover } from './sections/Discover';
import { GiftGuide } from './sections/GiftGuide';
import { Inspiration } from './sections/Inspiration';
import { NewArrivals } from './sections/NewArrivals';
import { PersonalPickups } from './sections/PersonalPickups';
import { Releases } from './sections/Releases';
import { SeenProducts } from './sections/SeenProducts';
import { ShopByBrand } from './sections/ShopByBrand';
import { ShopByCategory } from './sections/ShopByCategory';
import { TrendingBanner } from './sections/TrendingBanner';

interface Props {
  section: HomeSection;
  /** The page's scroll offset. */
  scrollY: SharedValue<number>;
}

export const SectionRow = memo(function SectionRow({ section, scrollY }: Props) {
  switch (section.type) {
    case SectionItemType.Carousel:
      return <Discover {...section} scrollY={scrollY} />;
    case SectionItemType.Banner:
      return <Banner {...section} />;
    case SectionItemType.Outfits:
      return <OutfitCarousel />;
    case SectionItemType.NewArrivals:
      return <NewArrivals {...section} />;
    case SectionItemType.Releases:
      return <Releases {...section} />;
    case SectionItemType.ShopByBrand:
      return <ShopByBrand {...section} />;
    case SectionItemType.ShopByCategory:
      return <ShopByCategory {...section} />;
    case SectionItemType.SeenProducts:
      return <SeenProducts {...section} />;
    case SectionItemType.BestSelling:
      return <BestSelling {...section} />;
    case SectionItemType.DiscountedForYou:
      return <DiscountedForYou {...section} />;
    case SectionItemType.GiftGuide:
      return <GiftGuide {...section} />;
    case SectionItemType.ScratchCard:
      return <ChristmasScratchCard {...section} />;
    case SectionItemType.Inspiration:
      return <Inspiration />;
    case SectionItemType.PersonalPickups:
      return <PersonalPickups {...section} />;
    case SectionItemType.Trending:
      return <TrendingBanner {...section} />;
    default:
      return null;
  }
});
