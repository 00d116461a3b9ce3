import type { ServerLink } from 'core-hooks';
import type { SharedValue } from 'react-native-reanimated';

/** A campaign on the home page's hero. */
export interface HomeCarouselItem {
  action?: ServerLink | null;
  /** Also what shows until the video plays. */
  image?: string | null;
  video?: { mobileApp?: string | null; mobile?: string | null } | null;
  uptitle?: string | null;
  title?: string | null;
  subtitle?: string | null;
  /** Darkens the picture behind the headline. */
  gradient?: boolean;
}

export interface SlidePosition {
  /** Distance from the middle of the screen in slides: -1 is one to the left. */
  scrollX: SharedValue<number>;
  /** How far the page has scrolled up, in points; negative while it is pulled down. */
  scrollY: SharedValue<number>;
}
