import { findDepositAccount, ownAccount } from '../accounts/accounts.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context, Resolvers } from '../frame/domain.ts';
import { type Activity, activitiesOf } from './activities.ts';
import { cashFlow, type Period, spendingByCategory } from './summaries.ts';

const MAX_PAGE_SIZE = 200;

interface ActivityFilter {
  statuses?: string[] | null;
  accountIds?: string[] | null;
  categories?: string[] | null;
  currency?: string | null;
  movement?: string | null;
  fromTimestamp?: string | null;
  toTimestamp?: string | null;
}

interface PageArguments {
  filter?: ActivityFilter | null;
  first: number;
  after?: string | null;
}

function matches(activity: Activity, filter: ActivityFilter): boolean {
  const allows = (choices: string[] | null | undefined, ...values: string[]) =>
    !choices?.length || values.some((value) => choices.includes(value));
  return (
    allows(filter.statuses, activity.status) &&
    allows(filter.accountIds, activity.fromAccountId, activity.toAccountId) &&
    allows(filter.categories, activity.category) &&
    (!filter.currency || filter.currency === activity.currencyCode) &&
    (!filter.movement || filter.movement === activity.movement) &&
    (!filter.fromTimestamp || filter.fromTimestamp <= activity.timestamp) &&
    (!filter.toTimestamp || filter.toTimestamp >= activity.timestamp)
  );
}

function pageOf(bank: Bank, customer: Customer, { filter, first, after }: PageArguments) {
  if (!(first >= 1 && first <= MAX_PAGE_SIZE)) throw invalidInput('The page size is out of range.');
  for (const id of filter?.accountIds ?? []) ownAccount(bank, customer.id, id);

  // The cursor is looked up before filtering: its activity may have changed its status since.
  const all = activitiesOf(bank, customer.id);
  const position = all.findIndex(({ id }) => id === after);
  if (after && position < 0) throw forbidden('cursor');
  const rest = all.slice(position + 1).filter((activity) => matches(activity, filter ?? {}));
  const items = rest.slice(0, first);
  return { items, pageInfo: { endCursor: items.at(-1)?.id, hasNextPage: rest.length > first } };
}

/** The activity that an id first led to; null when there is none yet. */
function findOwn(bank: Bank, customer: Customer, isMatch: (activity: Activity) => boolean) {
  const activity = bank.state.activities.find(isMatch);
  if (activity && activity.customerId !== customer.id) throw forbidden('activity');
  return activity;
}

const ownActivities = (context: Context) => activitiesOf(context.bank, currentCustomer(context).id);

const fromAccount = (activity: Activity, _: unknown, { bank }: Context) =>
  findDepositAccount(bank, activity.fromAccountId);
const toAccount = (activity: Activity, _: unknown, { bank }: Context) => findDepositAccount(bank, activity.toAccountId);
const account = (...args: Parameters<typeof fromAccount>) => fromAccount(...args) ?? toAccount(...args);

declare module '../frame/domain.ts' {
  interface Sources {
    Activity: Activity;
    ActivityInternalTransferTransaction: Activity;
    ActivityUnifiedTransaction: Activity;
  }
}

export const resolvers: Resolvers = {
  Query: {
    spendingByCategory: (_, period: Period, context) => spendingByCategory(ownActivities(context), period),
    cashFlow: (_, period: Period, context) => cashFlow(ownActivities(context), period),
  },
  Customer: {
    activities: (customer: Customer, page: PageArguments, { bank }) => pageOf(bank, customer, page),
    activity: (customer: Customer, { activityId }: { activityId: string }, { bank }) =>
      findOwn(bank, customer, ({ id }) => id === activityId),
    activityByOriginalId: (customer: Customer, args: { originalId: string }, { bank }) =>
      findOwn(bank, customer, ({ originalId }) => originalId === args.originalId),
  },
  Activity: { account },
  ActivityInternalTransferTransaction: { fromAccount, toAccount },
  ActivityUnifiedTransaction: { fromAccount, toAccount },
};
