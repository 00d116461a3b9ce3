import { gqlClient, type LoyaltyBenefitDataFragment, LoyaltyStatus, useCustomerQuery, useLoyaltyQuery } from 'core-api';
import { Config } from 'core-config';
import type { IconName } from 'core-ui';
import type { TextKey } from 'locales';

export interface VIPBenefit {
  type: 'vip';
  icon: IconName;
  title: TextKey;
  description: TextKey;
  /** Of the sheet. */
  note: TextKey;
  isLocked: boolean;
}

export type ClubItem = { type: 'banner' } | ({ type: 'general' } & LoyaltyBenefitDataFragment) | VIPBenefit;

export interface ClubSection {
  title?: TextKey;
  data: ClubItem[];
}

const VIP_BENEFITS = [
  { icon: 'benefit-car', key: 'general.benefit.freeShipping' },
  { icon: 'benefit-gift', key: 'general.benefit.present' },
  // Only the main brand gives its limited releases away by lot.
  ...(Config.IS_TROVANA ? [{ icon: 'benefit-sneaker', key: 'general.benefit.raffle' } as const] : []),
] as const;

/** What the club gives to all members, and what only its highest level unlocks. */
export function useClubListData() {
  const query = useLoyaltyQuery(gqlClient);
  const { data: customer } = useCustomerQuery(gqlClient);
  const isLocked = customer?.viewer?.loyalty?.status !== LoyaltyStatus.Vip;
  const benefits = query.data?.loyalty?.benefits;
  const data: ClubSection[] = benefits
    ? [
        { data: [{ type: 'banner' }] },
        {
          title: 'screens.benefits.clubBenefits',
          data: benefits.map((benefit) => ({ ...benefit, type: 'general' as const })),
        },
        {
          title: 'screens.benefits.vipBenefits',
          data: VIP_BENEFITS.map(({ icon, key }) => ({
            type: 'vip' as const,
            icon,
            title: key,
            description: `${key}.lead` as const,
            note: `${key}.description` as const,
            isLocked,
          })),
        },
      ]
    : [];
  return { data, query };
}
