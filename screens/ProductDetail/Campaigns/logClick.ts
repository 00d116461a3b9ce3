import { Firebase } from 'core-services';

interface Click {
  action?: string | null;
  name?: string | null;
  variant: 'banner' | 'bundle';
  text?: string | null;
  url?: string | null;
}

/** Reports a press on one of the framed rows below the sizes. */
export const logClick = ({ action, name, variant, text, url }: Click) =>
  Firebase.Analytics.logEvent('click', {
    click_action: action ?? null,
    click_activity: null,
    click_area: 'product_overview',
    click_location: 'product',
    click_name: name ?? null,
    click_promo_variant: variant,
    click_text: text ?? null,
    click_url: url ?? null,
  });
