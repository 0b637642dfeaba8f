/*
 * Turns the customer's dashboard data into groups of accounts, each with a count and a worth in
 * HKD, and prepares the lists behind some of them. The groups are built in a fixed order and those
 * that count nothing are dropped at the end. Time deposits are first sorted and given their HKD
 * worth by id, and the same list serves the group's total. The functions keep no state and leave
 * the arrays they are given in their order.
 */
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { CurrencyCode, TimeDepositAccountStatus } from '#/core/graphql/schema.generated';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { CurrencyBalanceFragment } from '#/domain/accounts/accounts.generated';
import type { DashboardCustomer } from '#/domain/customer/overview/useDashboard';
import type { TimeDepositAccount } from '#/domain/deposits/useTimeDepositAccounts';

export type AccountGroupKind = 'main' | 'goals' | 'timeDeposits' | 'zuzuvOvuv' | 'ramplet' | 'credit' | 'investments';

type AccountGroup = { kind: AccountGroupKind; count: number; hkdAmount: number };

export const GROUP_ICONS: Record<AccountGroupKind, KivIconName> = {
  main: 'wallet',
  goals: 'goals',
  timeDeposits: 'timeDeposit',
  zuzuvOvuv: 'lockOn',
  ramplet: 'gift',
  credit: 'creditCard',
  investments: 'investments',
};

const totalOf = (accounts: readonly { totalBalanceInHKD: number }[]) =>
  highPrecisionSumValues(accounts.map(({ totalBalanceInHKD }) => totalBalanceInHKD));

/** The foreign currencies that hold money, the most valuable first. */
export function getForeignBalances(balances: readonly CurrencyBalanceFragment[]): CurrencyBalanceFragment[] {
  // The filter makes a new array, so the sort that follows in place does not reorder the caller's
  // balances. A balance without an HKD equivalent counts as 0 and sinks below those with a
  // positive one.
  return balances
    .filter(({ currencyCode, balance }) => currencyCode !== CurrencyCode.HKD && balance !== 0)
    .sort((a, b) => (b.balanceHkdEquivalent ?? 0) - (a.balanceHkdEquivalent ?? 0));
}

/** What the customer owns, by kind of account. A kind that they have none of is left out. */
export function getAccountGroups(customer: DashboardCustomer): AccountGroup[] {
  const { mainAccount, subAccounts, timeDepositAccountsV5, zuzuvOvuvAccounts, bonusInterestAccounts } = customer;
  // Without a credit account this is 0, which also makes the count of the credit group 0 and so
  // removes it.
  const onCredit = customer.creditAccount?.balances.positiveBalance.amount ?? 0;
  const depositTotals = getTimeDeposits(customer).map((deposit) => deposit.hkdEquivalentPrincipalAmount ?? 0);

  // The order here is the order of the result. The main account counts itself plus its foreign
  // balances: with HKD, 5 USD and 0 CNY that is 1 + 1 = 2. Zuzuv Ovuv counts currency balances,
  // not accounts, so one account with three currencies counts 3. Investments are worth what the
  // assets exceed the balance by: 1500 - 1000 = 500.
  const groups: AccountGroup[] = [
    {
      kind: 'main',
      count: mainAccount ? 1 + getForeignBalances(mainAccount.currencyBalances).length : 0,
      hkdAmount: mainAccount?.totalBalanceInHKD ?? 0,
    },
    { kind: 'goals', count: subAccounts.length, hkdAmount: totalOf(subAccounts) },
    { kind: 'timeDeposits', count: timeDepositAccountsV5.length, hkdAmount: highPrecisionSumValues(depositTotals) },
    {
      kind: 'zuzuvOvuv',
      count: zuzuvOvuvAccounts.flatMap(({ currencyBalances }) => currencyBalances).length,
      hkdAmount: totalOf(zuzuvOvuvAccounts),
    },
    { kind: 'ramplet', count: bonusInterestAccounts.length, hkdAmount: totalOf(bonusInterestAccounts) },
    // What has been repaid beyond the debt, or refunded.
    { kind: 'credit', count: onCredit > 0 ? 1 : 0, hkdAmount: onCredit },
    {
      kind: 'investments',
      count: customer.investmentAccount ? 1 : 0,
      hkdAmount: highPrecisionSumValues([customer.assets, -customer.balance]),
    },
  ];
  // The count decides, not the amount, so an empty savings goal still shows its group.
  return groups.filter(({ count }) => count > 0);
}

type Deposit = { status: TimeDepositAccountStatus; startDate: string | null };

/** The newest first, so that one that has just been opened is seen; those that are closing go last. */
export function sortTimeDeposits<Item extends Deposit>(deposits: readonly Item[]): Item[] {
  // As 0 or 1, this is compared before the dates. Two deposits alike in this give 0, and the sort
  // falls through to their start.
  const isClosing = ({ status }: Item) => Number(status === TimeDepositAccountStatus.PendingClosure);
  // A deposit without a start date counts as later than any dated one, so it leads.
  const startOf = ({ startDate }: Item) => (startDate ? Date.parse(startDate) : Number.MAX_SAFE_INTEGER);
  // Deposits of one day share their start, and the bank lists the oldest first.
  return [...deposits].reverse().sort((a, b) => isClosing(a) - isClosing(b) || startOf(b) - startOf(a));
}

export function getTimeDeposits({
  timeDepositAccountsV5,
  aggregatedBalancesInHKD,
}: DashboardCustomer): TimeDepositAccount[] {
  // A deposit whose id has no aggregated balance gets undefined here, which the group total takes
  // as 0.
  return sortTimeDeposits(timeDepositAccountsV5).map((deposit) => ({
    ...deposit,
    hkdEquivalentPrincipalAmount: aggregatedBalancesInHKD.find(({ id }) => id === deposit.id)?.totalBalance,
  }));
}
