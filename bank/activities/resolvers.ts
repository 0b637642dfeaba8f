import { accountsOf, ownAccount } from '../accounts/accounts.ts';
import { isRefund, refundsOf } from '../cards/keptPurchases.ts';
import { cardholderNameOf } from '../cards/nameOnCard.ts';
import { languageOf } from '../content/DomainContent.ts';
import { findCreditAccount, findCreditAccountAt } from '../credit/creditAccounts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers, Source } from '../frame/domain.ts';
import { outcomeOfRequest } from '../frame/executeOnce.ts';
import type { ActivityFilter } from '../frame/schema.generated.ts';
import type { Period } from '../frame/seasons.ts';
import { addDays, dayOf, startOfDay } from '../frame/time.ts';
import { findAnyBank } from '../payments/payees/banks.ts';
import { goneRewards } from '../rewards/keptRewards.ts';
import { type Activity, type ActivityOf, activitiesOf, childrenOf, isKind } from './activities.ts';
import { sum } from './ledger.ts';
import { matches, pageOf, referenceNumberOf } from './listing.ts';
import {
  cashFlow,
  type Days,
  LONGEST_ORDER,
  monthlySummaries,
  spendingByCategory,
  startOfSummaries,
} from './summaries.ts';

/** A sent request is also found by the id of each of its items. */
const originalIdsOf = (activity: Activity) => [
  activity.originalId,
  ...('requestees' in activity ? activity.requestees.map(({ id }) => id) : []),
];

function findOwn(bank: Bank, customer: Customer, isMatch: (activity: Activity) => boolean) {
  const { activities } = bank.state;
  // Mostly a recent one.
  const own = activities.findLast((activity) => activity.customerId === customer.id && isMatch(activity));
  if (!own && activities.some(isMatch)) throw forbidden('activity');
  return own;
}

function checkAccounts(bank: Bank, customerId: string, filter: ActivityFilter | null | undefined) {
  for (const id of filter?.accountIds ?? []) {
    if (!findCreditAccountAt(bank, customerId, id)) ownAccount(bank, customerId, id);
  }
}

const periodOf = ({ from, to }: Days): Period => ({ from: startOfDay(from), until: startOfDay(addDays(to, 1)) });

const summarised = ({ clock }: Bank) => ({ from: startOfSummaries(clock.today()) });

function ownActivities(context: Context, { categories, accountIds }: ActivityFilter, period: Partial<Period>) {
  const { bank } = context;
  const { id } = currentCustomer(context);
  checkAccounts(bank, id, { accountIds });
  return activitiesOf(bank, id, period).filter((activity) => matches(bank, activity, { categories, accountIds }));
}

const findDeposit = (bank: Bank, depositId: string) => bank.state.timeDeposits.find(({ id }) => id === depositId);

const termOf = (bank: Bank, activity: Activity) =>
  activity.__typename === 'ActivityTimeDepositTransaction'
    ? (findDeposit(bank, activity.originalId) ?? activity)
    : undefined;

/** The other end of a payment within the bank is somebody else's account, and stays hidden. */
function ownEnd(bank: Bank, { customerId }: Activity, accountId: string): Source<'ActivityAccount'> | undefined {
  // The newest line stands for the closed ones before it, also in the list that has its records.
  const credit = findCreditAccountAt(bank, customerId, accountId) && findCreditAccount(bank, customerId);
  if (credit) return { ...credit, __typename: 'CreditAccount' };
  const account = accountsOf(bank, customerId).find(({ id }) => id === accountId);
  switch (account?.kind) {
    case 'main':
      return { ...account, __typename: 'MainAccount' };
    case 'goal':
      return { ...account, __typename: 'SubAccount' };
    case 'locked':
      return { ...account, __typename: 'ZuzuvOvuvAccount' };
    case 'bonusInterest':
      return { ...account, __typename: 'BonusInterestAccount' };
    case 'investmentCash':
      return { __typename: 'ActivityInvestmentBalance', tmAccountId: account.id };
    case 'timeDeposit': {
      const deposit = findDeposit(bank, account.id);
      return deposit && { ...deposit, __typename: 'TimeDepositAccount' };
    }
    default:
      return undefined;
  }
}

const fromAccount = (activity: Activity, _: unknown, { bank }: Context) =>
  ownEnd(bank, activity, activity.fromAccountId);
const toAccount = (activity: Activity, _: unknown, { bank }: Context) => ownEnd(bank, activity, activity.toAccountId);
const members = (activity: Activity, _: unknown, { bank }: Context) => childrenOf(bank, activity);

const ends = { fromAccount, toAccount };
const referenced = { referenceNumber: referenceNumberOf };
const atMerchant = {
  ...referenced,
  cardholderName: (activity: Activity, _: unknown, { bank }: Context) => cardholderNameOf(bank, activity),
};
const named = {
  counterPartyDisplayName: (party: { counterPartyName: string; counterPartyDisplayName?: string }) =>
    party.counterPartyDisplayName ?? party.counterPartyName,
};

/** Records keep it in English. */
function counterPartyBankName(
  activity: Activity & { counterPartyBankCode?: string; counterPartyBankName?: string },
  _: unknown,
  { bank }: Context,
) {
  const isChinese = languageOf(bank.state.customers[activity.customerId]?.preferences.locale) === 'zh';
  return (isChinese && findAnyBank(activity.counterPartyBankCode)?.bankNameTC) || activity.counterPartyBankName;
}

/** A lender that a consolidation has paid is the bank itself. */
const counterPartyDisplayName = (payment: ActivityOf<'ActivityFpsPaymentTransaction'>, _: unknown, context: Context) =>
  (payment.counterPartyName === payment.counterPartyBankName && counterPartyBankName(payment, _, context)) ||
  named.counterPartyDisplayName(payment);

type KindSources = { [Name in Activity['__typename']]: ActivityOf<Name> };

declare module '../frame/domain.ts' {
  interface Sources extends KindSources {
    Activity: Activity;
    ChildActivity: Activity;
  }
}

/** The same figures as the rewards hub has, with the interest in its two parts. */
const earnedFrom =
  (category: string, isCounted: (activity: Activity) => boolean = () => true) =>
  ({ id }: Customer, _: unknown, { bank }: Context) => {
    const activities = activitiesOf(bank, id, summarised(bank)).filter(isCounted);
    const [thisMonth] = monthlySummaries(activities, [category], bank.clock.today());
    return { items: [{ hkdEquivalent: thisMonth?.past12MonthsAmount }] };
  };

/**
 * A refund is no income: it makes the payment smaller, in the month in which that was made. Nor is a reward that was
 * taken back a purchase: it makes rewards smaller.
 */
function countedActivities(context: Context, filter: ActivityFilter, days: Days): Activity[] {
  const { bank } = context;
  const period = periodOf({ ...days, from: addDays(days.from, -LONGEST_ORDER) });
  const rewards = goneRewards(bank, currentCustomer(context).id, period.from);
  return ownActivities(context, filter, period).map((activity) => {
    const { id, amount, countedElsewhere = 0 } = activity;
    if (isRefund(activity) && activity.relatedActivityId) return { ...activity, countedElsewhere: amount };
    const refunds = refundsOf(bank, id);
    const gone = refunds.length > 0 ? sum(refunds.map((refund) => refund.amount)) : rewards.get(id);
    return gone?.gt(0) ? { ...activity, countedElsewhere: gone.plus(countedElsewhere).toFixed() } : activity;
  });
}

const isOfTimeDeposit = isKind('ActivityTimeDepositTransaction');

export const resolvers: Resolvers = {
  Query: {
    requestOutcome: (_, { requestId }, { bank, ...context }) =>
      outcomeOfRequest(bank, currentCustomer({ bank, ...context }).id, requestId),
    spendingByCategory: (_, args, context) => spendingByCategory(countedActivities(context, args, args), args),
    cashFlow: (_, args, context) => cashFlow(countedActivities(context, args, args), args),
    monthlySummaries(_, args, context) {
      const activities = ownActivities(context, args, summarised(context.bank));
      return monthlySummaries(activities, args.categories, context.bank.clock.today()).map((summary) =>
        args.includeCurrenciesAggregation ? summary : { ...summary, currencies: [] },
      );
    },
  },
  Customer: {
    interestSummaryCasa: earnedFrom('Interest', (activity) => !isOfTimeDeposit(activity)),
    interestSummaryTimeDeposit: earnedFrom('Interest', isOfTimeDeposit),
    cashbackSummary: earnedFrom('Cashback'),
    promotionsSummary: earnedFrom('Promotions'),
    activities(customer, page, { bank }) {
      checkAccounts(bank, customer.id, page.filter);
      return pageOf(bank, customer.id, page);
    },
    activity: (customer, { activityId }, { bank }) => findOwn(bank, customer, ({ id }) => id === activityId),
    activityByOriginalId: (customer, args, { bank }) =>
      findOwn(bank, customer, (activity) => originalIdsOf(activity).includes(args.originalId)),
    firstActivityDate(customer, _, { bank }) {
      const oldest = activitiesOf(bank, customer.id).at(-1);
      return oldest && dayOf(oldest.timestamp);
    },
  },
  Activity: {
    timestamp: ({ timestamp, isUndated }) => (isUndated ? null : timestamp),
    account: (activity, _, { bank }) =>
      ownEnd(bank, activity, activity.fromAccountId) ?? ownEnd(bank, activity, activity.toAccountId),
  },
  ChildActivity: {
    tenor: (child, _, { bank }) => termOf(bank, child)?.tenor,
    tenorUnit: (child, _, { bank }) => termOf(bank, child)?.tenorUnit,
  },
  ActivityMerchantCardTransaction: atMerchant,
  ActivityRefundCardTransaction: atMerchant,
  ActivityLocalCashWithdrawal: referenced,
  ActivityOverseasCashWithdrawal: referenced,
  ActivityJetcoInterbankTransfer: referenced,
  ActivityInternalPaymentTransaction: { ...referenced, ...named },
  ActivityFpsPaymentTransaction: { ...referenced, counterPartyDisplayName, counterPartyBankName },
  ActivityRtgsPaymentTransaction: { ...referenced, ...named, counterPartyBankName },
  ActivityIncomingPaymentRequestItem: named,
  ActivityBillPaymentTransaction: referenced,
  ActivityManualTransfer: referenced,
  ActivityFxConversionTransaction: { ...referenced, ...ends },
  ActivityUnifiedTransaction: { ...ends, account: (...args) => toAccount(...args) ?? fromAccount(...args) },
  ActivityInternalTransferTransaction: {
    ...ends,
    isBySavingRule: ({ savingRuleId }) => savingRuleId !== undefined,
    savingRule: ({ savingRuleId }, _, { bank }) => bank.state.savingRules.find(({ id }) => id === savingRuleId),
  },
  ActivityTimeDepositTransaction: {
    ...ends,
    childActivities: members,
    timeDeposit: ({ originalId }, _, { bank }) => findDeposit(bank, originalId),
  },
  ActivityCustomerInterestAggregation: {
    activityAccountInterestTransactions: (...args) => members(...args).filter(isKind('ActivityInterestTransaction')),
  },
  ActivityCashbackAggregation: {
    cashbackTransactions: (...args) => members(...args).filter(isKind('ActivityCashback')),
  },
  ActivityZephyrAggregation: { childActivities: members },
  ActivityCashback: {
    relatedActivity: ({ relatedActivityId }, _, { bank }) =>
      bank.state.activities
        .filter(isKind('ActivityMerchantCardTransaction'))
        .find(({ id }) => id === relatedActivityId),
  },
};
