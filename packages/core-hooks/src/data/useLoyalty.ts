import { keepPreviousData } from '@tanstack/react-query';
import {
  type CustomerQuery,
  gqlClient,
  type LoyaltyQuery,
  LoyaltyStatus,
  useCustomerQuery,
  useLoyaltyQuery,
} from 'core-api';
import { dayjs } from 'core-utils';

import { useRefreshByUser } from './useRefreshByUser';
import { useRefreshOnFocus } from './useRefreshOnFocus';

const DAYS_OF_VIP = 365;

/** Where the customer stands in the club, which counts the money spent. All null until both records are there. */
export function getStanding(viewer: CustomerQuery['viewer'], club: LoyaltyQuery['loyalty']) {
  const isKnown = Boolean(viewer && club);
  const { score: spent, status = null, vipExpiration: expiration = null } = (isKnown && viewer?.loyalty) || {};
  const score = isKnown ? (spent?.amount ?? 0) : null;
  const maxScore = (isKnown && club?.vipThresholdScore?.amount) || 0;
  const countOfDays = expiration ? dayjs(expiration).diff(dayjs(), 'day') : null;
  return {
    score,
    maxScore,
    currency: spent?.currency ?? club?.vipThresholdScore?.currency ?? null,
    status,
    isVIP: status === LoyaltyStatus.Vip,
    /** From 0 to 1 on the way to the threshold, more beyond it. Null when there is no threshold. */
    percentage: score !== null && maxScore ? score / maxScore : null,
    missing: score === null ? null : maxScore - score,
    expiration,
    /** Whole days until the VIP status ends, negative afterwards. */
    countOfDays,
    daysProgress: countOfDays ? countOfDays / DAYS_OF_VIP : null,
  };
}

export function useLoyalty(refreshOnFocus = false) {
  const { data: club } = useLoyaltyQuery(gqlClient, undefined, { placeholderData: keepPreviousData });
  const { data: customer, refetch } = useCustomerQuery(gqlClient, undefined, { placeholderData: keepPreviousData });
  useRefreshOnFocus(refetch, refreshOnFocus);
  return { ...getStanding(customer?.viewer, club?.loyalty), ...useRefreshByUser(refetch) };
}
