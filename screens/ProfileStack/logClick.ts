import { Firebase } from 'core-services';

interface Click {
  /** What was wanted. */
  activity: string;
  /** The part of the profile where it was. */
  area: 'my_account' | 'order_detail' | 'orders';
  name?: string;
}

export const logClick = ({ activity, area, name = 'Click within profile' }: Click) =>
  Firebase.Analytics.logEvent('click', {
    click_action: '',
    click_activity: activity,
    click_area: area,
    click_location: 'user',
    click_name: name,
    click_promo_variant: '',
    click_text: '',
    click_url: '',
  });
