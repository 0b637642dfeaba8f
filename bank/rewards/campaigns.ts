/*
 * Builds the record of a spending campaign that spans the current calendar month by the bank's
 * clock, or answers with an empty list when the caller asks for the other enrolment state than the
 * customer has.
 */
import type { Bank } from '../frame/bank.ts';
import { addMonths, firstOfMonth, startOfDay } from '../frame/time.ts';
import { membershipsOf } from './memberships.ts';

export const MONTHLY_SPEND_CAMPAIGN = 'monthly-spend';

/** There is one campaign, which starts over each month. */
export function cumulativeSpendCampaigns(bank: Bank, customerId: string, enrolled?: boolean | null) {
  const isEnrolled = membershipsOf(bank, customerId).campaignIds?.includes(MONTHLY_SPEND_CAMPAIGN) ?? false;
  // Left out or null, `enrolled` falls back to the customer's own state, so nothing is filtered
  // away.
  if ((enrolled ?? isEnrolled) !== isEnrolled) return [];

  const firstDay = firstOfMonth(bank.clock.today());
  const promoCampaign = {
    id: MONTHLY_SPEND_CAMPAIGN,
    campaignStartsAt: startOfDay(firstDay),
    campaignEndsAt: startOfDay(addMonths(firstDay, 1)),
  };
  return [{ promoCampaign }];
}
