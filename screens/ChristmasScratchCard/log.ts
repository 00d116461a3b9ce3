import { Firebase } from 'core-services';

type Action = 'scratch' | 'close' | 'copy' | 'click_to_category';

export const logCardAction = (action: Action, scratchType: 'click' | 'interact' | null = null) =>
  Firebase.Analytics.logEvent('scratch_card', { scratch_action: action, scratch_scratch_type: scratchType });

export const logCodeView = (code: string | null) =>
  Firebase.Analytics.logEvent('scratch_card_code_view', { scratch_code: code });
