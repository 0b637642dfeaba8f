import { Decimal } from 'decimal.js';
import { type Account, accountsOf } from '../accounts/accounts.ts';
import { cardholderNameOf } from '../cards/nameOnCard.ts';
import { creditAccountsOf, findCreditAccountAt } from '../credit/creditAccounts.ts';
import { forbidden, invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { ActivityFilter } from '../frame/schema.generated.ts';
import {
  type Activity,
  activitiesOf,
  bookingsOf,
  childrenOf,
  findActivity,
  isPending,
  pendingActivitiesOf,
} from './activities.ts';
import { isSettled } from './summaries.ts';
import { titleWordsOf } from './titles.ts';

const MAX_PAGE_SIZE = 200;

const SEARCHED_FIELDS = new Set([
  'merchant',
  'cleansedMerchant',
  'merchantName',
  'merchantNameTC',
  'counterPartyName',
  'counterPartyDisplayName',
  'message',
  'description',
  'loanName',
  'location',
  'category',
  'billAccount',
  'brokerName',
  'buyCurrency',
  'currencyCode',
  'sellCurrency',
]);

interface PageArguments {
  filter?: ActivityFilter | null;
  includePending: boolean;
  first: number;
  after?: string | null;
  openOrdersAsOne?: boolean;
  /** Leaves out what the filter cannot name. */
  isMeant?: (activity: Activity) => boolean;
}

export const referenceNumberOf = ({ id }: Activity) => `KV${id.replaceAll('-', '').slice(0, 12).toUpperCase()}`;

const PRODUCTS: Partial<Record<Account['kind'], string>> = {
  bonusInterest: 'Ramplet',
  investmentCash: 'investment account 投資戶口',
  locked: 'Zuzuv Ovuv',
};
const CREDIT = 'Kiv Credit 信貸';
/** Named only where money moves between a customer's own accounts: it has a part in nearly everything else. */
const MAIN_ACCOUNT = 'main account to 主要戶口 轉至';

function wordsOf(bank: Bank, activity: Activity): string {
  const accounts = accountsOf(bank, activity.customerId).filter(
    ({ id }) => id === activity.fromAccountId || id === activity.toAccountId,
  );
  const isCredit = (id: string) => findCreditAccountAt(bank, activity.customerId, id) !== undefined;
  const isOnCredit = isCredit(activity.fromAccountId);
  const isOwn = activity.movement === 'OWN_ACCOUNT_TRANSFER';
  // Cashback bears the name of its purchase.
  const purchase =
    activity.__typename === 'ActivityCashback' ? findActivity(bank, activity.relatedActivityId) : undefined;
  return [
    ...Object.entries(activity).flatMap(([name, value]) => (SEARCHED_FIELDS.has(name) ? [value] : [])),
    ...(activity.keywords ?? []),
    cardholderNameOf(bank, activity),
    ...('requestees' in activity
      ? [...activity.requestees.map(({ name }) => name), activity.requestees.length - 1]
      : []),
    ...(purchase && 'merchant' in purchase ? [purchase.merchant, purchase.cleansedMerchant] : []),
    isOwn && (isOnCredit || isCredit(activity.toAccountId)) ? CREDIT : '',
    isOwn ? MAIN_ACCOUNT : '',
    ...accounts.map((account) => ('name' in account ? account.name : PRODUCTS[account.kind])),
    ...titleWordsOf(activity, isOnCredit),
    'payee' in activity ? activity.payee?.name : '',
  ]
    .join('\n')
    .toLowerCase();
}

/** Chinese has no blanks between its words, so one of the search may be several of the record's. */
function isComposedOf(words: string, text: string): boolean {
  if (!/\p{Script=Han}/u.test(text)) return false;
  let start = 0;
  while (start < text.length) {
    let end = start + 2;
    if (end > text.length || !words.includes(text.slice(start, end))) return false;
    while (end < text.length && words.includes(text.slice(start, end + 1))) end += 1;
    start = end;
  }
  return true;
}

/** The app writes it between a figure and its Chinese unit. */
const WORD_JOINER = '\u2060';

/** Of an FPS ID. */
const SHORTEST_ADDRESS = 7;

/** A mobile number or other address is found by the whole of it: parts of numbers would be taken for amounts. */
function isPaidAt(activity: Activity, text: string): boolean {
  const address = 'counterPartyIdentifier' in activity ? activity.counterPartyIdentifier?.identifierValue : undefined;
  const bare = (each = '') => each.toLowerCase().replaceAll(/[\s+()-]/g, '');
  return bare(text).length >= SHORTEST_ADDRESS && bare(address).endsWith(bare(text));
}

/** Every word is part of a name or message, the start of the amount, or the whole reference number. */
function isFoundBy(bank: Bank, activity: Activity, text: string): boolean {
  const words = wordsOf(bank, activity);
  const amount = new Decimal(activity.amount).toFixed(2);
  // With the sign that the app writes before it.
  const isAmount = (word: string) => /^[-−]?\d/.test(word) && amount.startsWith(word.replaceAll(/[-−,]/g, ''));
  return text
    .toLowerCase()
    .replaceAll(WORD_JOINER, '')
    .split(/[\s「」：:，+()（）]+/)
    .filter((word) => word !== '-')
    .every(
      (word) =>
        words.includes(word) ||
        isAmount(word) ||
        word === referenceNumberOf(activity).toLowerCase() ||
        isComposedOf(words, word),
    );
}

/** What moves between a customer's own accounts is money out of one and into the other; of other records one side counts. */
function sidesOf(activity: Activity) {
  const { currencyCode: currency, amount, fromAccountId, toAccountId, movement } = activity;
  if (movement !== 'OWN_ACCOUNT_TRANSFER') {
    return [{ currency, amount, movement, accountIds: [fromAccountId, toAccountId] }];
  }
  const sold =
    'sellCurrency' in activity ? { currency: activity.sellCurrency, amount: activity.sellAmount } : undefined;
  return [
    { currency, amount, movement: 'CREDIT', accountIds: [toAccountId] },
    { currency, amount, ...sold, movement: 'DEBIT', accountIds: [fromAccountId] },
  ];
}

/** Its payment has a record of its own, and only that one is money in or out. */
const isRequest = ({ __typename }: Activity) =>
  __typename === 'ActivityIncomingPaymentRequestItem' || __typename === 'ActivityOutgoingPaymentRequestGroup';

const typeOf = ({ __typename }: Activity) =>
  __typename
    .replace(/^Activity/, '')
    .replace(/(?<=[a-z])(?=[A-Z])/g, '_')
    .toUpperCase();

function carriesAny(activity: Activity, wanted: NonNullable<ActivityFilter['customFieldsMatchAny']>): boolean {
  const fields = 'customFields' in activity ? (activity.customFields ?? []) : [];
  return fields.some(({ keyString, fieldValue }) =>
    Object.entries(wanted).some(([name, value]) => name === keyString && value === fieldValue),
  );
}

/** The app knows one credit line, which stands for the closed ones before it. */
function withClosedLines(bank: Bank, customerId: string, accountIds: readonly string[] | null | undefined) {
  const [newest, ...closed] = accountIds?.length ? creditAccountsOf(bank, customerId).map(({ id }) => id) : [];
  return newest && accountIds?.includes(newest) ? [...accountIds, ...closed] : accountIds;
}

/** The money of a group moved with its members. Those that were cancelled have moved none. */
function datesOf(bank: Bank, activity: Activity, isDatedByBooking: boolean | null | undefined): string[] {
  if (!isDatedByBooking) return [activity.timestamp];
  const members = activity.isNote ? childrenOf(bank, activity).filter(isSettled) : [];
  return (members.length > 0 ? members : [activity]).flatMap(bookingsOf).map(({ at }) => at);
}

export function matches(bank: Bank, activity: Activity, filter: Omit<ActivityFilter, 'statuses'>): boolean {
  const { text, fromTimestamp, toTimestamp, minAmount, maxAmount } = filter;
  const allows = (choices: readonly string[] | null | undefined, ...values: string[]) =>
    !choices?.length || values.some((value) => choices.includes(value));
  // To the customer as a whole, own money has neither come in nor gone out.
  const isOfOneAccount = filter.accountIds?.length === 1;
  const wanted = withClosedLines(bank, activity.customerId, filter.accountIds);
  return (
    allows(filter.categories, activity.category, ...(activity.category.startsWith('Invest') ? ['Investments'] : [])) &&
    (!filter.activityTypes?.length || filter.activityTypes.some((type) => type === typeOf(activity))) &&
    (!filter.movement || !isRequest(activity)) &&
    (!filter.customFieldsMatchAny || carriesAny(activity, filter.customFieldsMatchAny)) &&
    datesOf(bank, activity, filter.isDatedByBooking).some(
      (at) => (!fromTimestamp || fromTimestamp <= at) && (!toTimestamp || toTimestamp >= at),
    ) &&
    sidesOf(activity).some(
      ({ currency, amount, accountIds, movement }) =>
        allows(wanted, ...accountIds) &&
        (!filter.movement ||
          filter.movement === activity.movement ||
          (filter.movement === movement && isOfOneAccount)) &&
        (!filter.currency || filter.currency === currency) &&
        (minAmount == null || new Decimal(amount).gte(minAmount)) &&
        (maxAmount == null || new Decimal(amount).lte(maxAmount)),
    ) &&
    (!text?.trim() || isFoundBy(bank, activity, text.trim()) || isPaidAt(activity, text))
  );
}

const isOpenInvestmentOrder = ({ status, category }: Activity) =>
  (status === 'OPEN_ORDER' || status === 'PARTIALLY_EXECUTED') && category.startsWith('Invest');

export function pageOf(bank: Bank, customerId: string, page: PageArguments) {
  const { filter, isMeant = () => true, includePending, first, after, openOrdersAsOne } = page;
  if (first < 1 || first > MAX_PAGE_SIZE) throw invalidInput('The page size is out of range.');

  // A group may span accounts, so the list of an account or a currency shows its members instead.
  const isUngrouped = Boolean(filter?.accountIds?.length || filter?.currency);
  const isListed = (activity: Activity) =>
    isUngrouped ? !activity.isNote || childrenOf(bank, activity).length === 0 : !activity.parentId;
  const statuses = filter?.statuses?.length ? filter.statuses : undefined;
  const isWanted = ({ status }: Activity) => statuses?.includes(status) ?? (includePending || !isPending(status));

  // The cursor is looked up before filtering: its activity may have changed its status since.
  const all = (!after && statuses?.every(isPending) ? pendingActivitiesOf : activitiesOf)(bank, customerId);
  const position = after ? all.findIndex(({ id }) => id === after) : -1;
  if (after && position < 0) throw forbidden('cursor');
  const rest = all.slice(position + 1);
  /** Looks no further than it must. */
  const listed = (count: number, isOne = (_: Activity) => true) =>
    rest
      .values()
      .filter((activity) => isOne(activity) && isMeant(activity) && isWanted(activity))
      .filter((activity) => matches(bank, activity, filter ?? {}) && isListed(activity))
      .take(count)
      .toArray();

  const openOrders = openOrdersAsOne ? listed(rest.length, isOpenInvestmentOrder) : [];
  if (openOrders.length > 1) {
    const others = listed(first - 1, (activity) => !isOpenInvestmentOrder(activity));
    const shown = new Set([...openOrders, ...others]);
    return { items: rest.filter((activity) => shown.has(activity)), pageInfo: { hasNextPage: false } };
  }
  const items = listed(first + 1);
  const hasNextPage = items.length > first;
  if (hasNextPage) items.pop();
  return { items, pageInfo: { endCursor: items.at(-1)?.id, hasNextPage } };
}
