import type { Decimal } from 'decimal.js';
import { type Activity, activitiesOf, book, isKind } from '../../activities/activities.ts';
import { BankAccounts, sum } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { FEE_WAIVERS, type FeeWaiver } from './campaigns.ts';

export interface Campaign {
  readonly id: string;
  readonly campaignStartsAt: string;
  /** A campaign ends as the day after its last begins. */
  readonly campaignEndsAt: string;
  /** By customer. */
  readonly joinedAt: Record<string, string>;
  isSettled: boolean;
}

const isPurchase = isKind('ActivityMerchantCardTransaction');

/** What was bought, less what the merchants gave back for it. */
export function netSpend(activities: Activity[]): Decimal {
  const purchases = activities.filter(isPurchase).filter(({ status }) => status === 'COMPLETED');
  const refunds = activities
    .filter(isKind('ActivityRefundCardTransaction'))
    .filter(({ relatedActivityId }) => purchases.some(({ id }) => id === relatedActivityId));
  return sum(purchases.map(({ amount }) => amount)).minus(sum(refunds.map(({ amount }) => amount)));
}

function refundFees(bank: Bank, waiver: FeeWaiver, campaign: Campaign, customerId: string, joinedAt: string) {
  const ofPeriod = activitiesOf(bank, customerId).filter(
    ({ timestamp }) => timestamp >= campaign.campaignStartsAt && timestamp < campaign.campaignEndsAt,
  );
  if (netSpend(ofPeriod.filter(({ timestamp }) => timestamp >= joinedAt)).lt(waiver.target)) return;

  for (const activity of ofPeriod) {
    const fee = activity.status === 'COMPLETED' && waiver.feeIn(activity);
    if (!fee) continue;
    book(
      bank,
      { from: BankAccounts.fees, to: activity.fromAccountId, unit: 'HKD', amount: fee.amount },
      {
        __typename: 'ActivityFeeTransaction',
        customerId,
        movement: 'CREDIT',
        category: 'FeesCharges',
        activityFeeType: fee.activityFeeType,
        activityFeeOrigin: fee.activityFeeOrigin,
      },
      'REFUNDED',
    );
  }
}

/** When a campaign ends, whoever reached its target gets the fees of its period back. */
export function* dueRefunds(bank: Bank): Iterable<DueWork> {
  for (const waiver of FEE_WAIVERS) {
    const campaign = bank.state.feeWaivers.find(({ id }) => id === waiver.id);
    if (!campaign || campaign.isSettled) continue;
    yield {
      at: campaign.campaignEndsAt,
      run() {
        campaign.isSettled = true;
        for (const [customerId, joinedAt] of Object.entries(campaign.joinedAt)) {
          refundFees(bank, waiver, campaign, customerId, joinedAt);
        }
      },
    };
  }
}
