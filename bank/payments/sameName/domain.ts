/*
 * Shows a restricted customer the two limits on transfers with their own accounts elsewhere, and
 * unlocks them one at a time. Both resolvers work from the customer's entry in
 * bank.state.sameNameLimits, where no entry means no restriction. The seed and the scenario write
 * an entry with both tiers locked. The mutation turns one flag to true, which raises the daily sum
 * that the checks in sameNameLimit.ts allow.
 */
import { accountsOf, totalInHkd } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Domain } from '../../frame/domain.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { totalAssetsOf } from '../../investments/portfolio/totalAssets.ts';
import { controlsOf } from '../limits/restrictions.ts';
import { refusal } from '../refusal.ts';
import { SAME_NAME_LIMITS, unlockedBy } from './sameNameLimit.ts';

const THRESHOLDS = { AUM: '100000', TD: '10000' };

/**
 * The keys match those of THRESHOLDS, so one unlock option picks both the balance and what it is
 * measured against.
 */
const holdingsOf = (bank: Bank, customerId: string) => ({
  AUM: totalAssetsOf(bank, customerId),
  TD: totalInHkd(bank, accountsOf(bank, customerId, 'timeDeposit')),
});

function restrict(bank: Bank, customerId: string) {
  // Overwrites any earlier entry, so applying this again locks tiers that were already unlocked.
  bank.state.sameNameLimits[customerId] = { basic: false, additional: false };
}

export const sameName: Domain = {
  name: 'sameName',
  schema: new URL('./schema.graphql', import.meta.url),
  seed(bank) {
    bank.state.sameNameLimits = {};
    restrict(bank, CAST.henry.id);
  },
  scenarios: [
    {
      name: 'transfer-restricted',
      group: 'Money',
      description: 'Transfers to and from the customer’s own accounts elsewhere must first be unlocked.',
      apply: (bank, { id }) => restrict(bank, id),
    },
  ],
  resolvers: {
    Query: {
      sameNameTransferLimits(_, __, context) {
        const { id } = currentCustomer(context);
        const unlocked = unlockedBy(context.bank, id);
        if (!unlocked) return null;
        const holdings = holdingsOf(context.bank, id);
        return {
          isSameNameTransferRestrictionPending: !unlocked.basic,
          basic: { amount: SAME_NAME_LIMITS.basic, isUnlocked: unlocked.basic },
          additional: { amount: SAME_NAME_LIMITS.additional, isUnlocked: unlocked.additional },
          aumBalance: holdings.AUM,
          aumThreshold: THRESHOLDS.AUM,
          timeDepositBalance: holdings.TD,
          timeDepositThreshold: THRESHOLDS.TD,
        };
      },
    },
    Mutation: {
      unlockSameNameLimit(_, { option }, context) {
        const { id } = currentCustomer(context);
        const unlocked = context.bank.state.sameNameLimits[id];
        const tier = option ? 'additional' : 'basic';
        // A customer without an entry, or one who repeats a request, gets true with no step-up and
        // no change.
        if (!unlocked || unlocked[tier]) return true;
        if (controlsOf(context.bank, id).isLocked) throw refusal('LimitsLocked');
        // The additional tier needs the basic one first, then a balance that reaches the
        // threshold: with TD, 9999.99 is refused and 10000 passes. The basic tier has no such
        // condition.
        if (option && (!unlocked.basic || holdingsOf(context.bank, id)[option].lt(THRESHOLDS[option]))) {
          throw refusal('SameNameConditionNotMet');
        }
        const money = printedMoney(SAME_NAME_LIMITS[tier], 'HKD');
        const summary = {
          en: `Unlock ${option ? 'another' : 'up to'} ${money} a day each way between Kiv and your own accounts elsewhere`,
          zh: `解鎖與你其他銀行同名戶口之間的轉賬，每日轉入及轉出各${option ? '再增加' : '最多'} ${money}`,
        };
        requireStepUp(context, { userAction: 'update_transaction_limit', input: ['sameName', tier], summary });
        // Reached only once requireStepUp has returned; if it throws, the tier stays locked.
        unlocked[tier] = true;
        return true;
      },
    },
  },
};
