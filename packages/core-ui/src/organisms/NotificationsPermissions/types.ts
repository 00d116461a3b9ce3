import type { ImageProps } from '../../atoms/Image';

export interface NotificationsPermissionsProps {
  /** Notifications are being set up. */
  isLoading: boolean;
  handleContinue: () => void;
  handleMaybeLater: () => void;
  /** These replace the page's own. */
  title?: string;
  subtitle?: string;
  /** The main brand's picture; the second brand has an animated drawing. */
  image?: ImageProps['source'];
}
