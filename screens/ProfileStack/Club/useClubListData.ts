/*
 * Builds the sections of the club's list from the loyalty answer and the customer's status. The
 * general benefits come from the server, the VIP ones from a constant of `core-ui`, where only the
 * lock depends on the customer.
 */
import { gqlClient, type LoyaltyBenefitDataFragment, LoyaltyStatus, useCustomerQuery, useLoyaltyQuery } from 'core-api';
import { type IconName, vipBenefits } from 'core-ui';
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

/** What the club gives to all members, and what only its highest level unlocks. */
export function useClubListData() {
  const query = useLoyaltyQuery(gqlClient);
  const { data: customer } = useCustomerQuery(gqlClient);
  // Also locked while the customer is loading or has no status, since undefined is not `Vip`.
  const isLocked = customer?.viewer?.loyalty?.status !== LoyaltyStatus.Vip;
  const benefits = query.data?.loyalty?.benefits;
  // Without benefits in the answer there is no section at all, not even the banner; an empty array
  // still gives all three. A VIP title `x` leads to the text keys `x.lead` and `x.description`,
  // which must exist in the locales.
  const data: ClubSection[] = benefits
    ? [
        { data: [{ type: 'banner' }] },
        {
          title: 'screens.benefits.clubBenefits',
          data: benefits.map((benefit) => ({ ...benefit, type: 'general' as const })),
        },
        {
          title: 'screens.benefits.vipBenefits',
          data: vipBenefits.map(({ icon, title }) => ({
            type: 'vip' as const,
            icon,
            title,
            description: `${title}.lead` as const,
            note: `${title}.description` as const,
            isLocked,
          })),
        },
      ]
    : [];
  return { data, query };
}
