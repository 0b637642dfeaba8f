import { type Activity, activitiesOf, book } from '../../activities/activities.ts';
import { BankAccounts } from '../../activities/ledger.ts';
import { keptOf, spentByCard } from '../../cards/keptPurchases.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { DAYS_OF_REST } from '../../frame/seasons.ts';
import { DAY, later } from '../../frame/time.ts';
import { FEE_WAIVERS, type FeeWaiver } from './campaigns.ts';

export interface Campaign {
  readonly id: string;
  campaignStartsAt: string;
  campaignEndsAt: string;
  /** By customer. */
  joinedAt: Record<string, string>;
  isSettled: boolean;
}

/** The fee within a purchase comes back with whatever the merchant refunds. */
const asKept = (bank: Bank, activity: Activity): Activity =>
  activity.__typename === 'ActivityMerchantCardTransaction'
    ? { ...activity, amount: keptOf(bank, activity.customerId, activity.id).toFixed() }
    : activity;

function refundFees(bank: Bank, waiver: FeeWaiver, campaign: Campaign, customerId: string, joinedAt: string) {
  if (spentByCard(bank, customerId, { from: joinedAt, until: campaign.campaignEndsAt }).lt(waiver.target)) return;

  const ofPeriod = activitiesOf(bank, customerId).filter(
    ({ timestamp }) => timestamp >= campaign.campaignStartsAt && timestamp <= campaign.campaignEndsAt,
  );
  for (const activity of ofPeriod) {
    const fee = activity.status === 'COMPLETED' && waiver.feeIn(asKept(bank, activity));
    if (!fee || Number(fee.amount) <= 0) continue;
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

/** It comes round: whoever wants to take part again joins again. */
function reopen(campaign: Campaign) {
  const move = Date.parse(campaign.campaignEndsAt) + 1 + DAYS_OF_REST * DAY - Date.parse(campaign.campaignStartsAt);
  Object.assign(campaign, {
    campaignStartsAt: later(campaign.campaignStartsAt, move),
    campaignEndsAt: later(campaign.campaignEndsAt, move),
    joinedAt: {},
    isSettled: false,
  });
}

/** When a campaign ends, whoever reached its target gets the fees of its period back. */
export function* dueRefunds(bank: Bank): Iterable<DueWork> {
  for (const waiver of FEE_WAIVERS) {
    const campaign = bank.state.feeWaivers.find(({ id }) => id === waiver.id);
    if (!campaign) continue;
    if (campaign.isSettled) {
      yield { at: later(campaign.campaignEndsAt, DAYS_OF_REST * DAY), run: () => reopen(campaign) };
      continue;
    }
    yield {
      at: later(campaign.campaignEndsAt, 1),
      run() {
        campaign.isSettled = true;
        for (const [customerId, joinedAt] of Object.entries(campaign.joinedAt)) {
          refundFees(bank, waiver, campaign, customerId, joinedAt);
        }
      },
    };
  }
}
