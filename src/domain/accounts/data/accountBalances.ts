/*
 * Takes the empty entries out of balance lists, so that callers can read each balance without a
 * check. One path cleans a bare list and finds a currency in it; the other copies whole accounts
 * with the cleaned list put in. A missing list or account gives undefined, which stays distinct
 * from an empty list.
 */
import { isDefined } from '#/components/strings/isDefined';

type Maybe<Value> = Value | null | undefined;
type Holder = { currencyBalances: readonly unknown[] };

type WithBalances<Account extends Holder> = Omit<Account, 'currencyBalances'> & {
  currencyBalances: NonNullable<Account['currencyBalances'][number]>[];
};

export function getNonNullableBalances<Balance>(balances: Maybe<readonly Maybe<Balance>[]>): Balance[] | undefined {
  return balances?.filter(isDefined);
}

export function getCurrencyBalance<Balance extends { currencyCode: string }>(
  currency: string,
  balances: Maybe<readonly Maybe<Balance>[]>,
): Balance | undefined {
  return getNonNullableBalances(balances)?.find(({ currencyCode }) => currencyCode === currency);
}

function withBalances<Account extends Holder>(account: Account): WithBalances<Account> {
  const balances: readonly Account['currencyBalances'][number][] = account.currencyBalances;
  // An empty entry becomes an empty array, which flatMap dissolves: [a, null, b] turns into [a,
  // b]. The account passed in is left unchanged, and each call returns a new object.
  return { ...account, currencyBalances: balances.flatMap((balance) => balance ?? []) };
}

function eachWithBalances<Account extends Holder>(accounts: Maybe<readonly Account[]>) {
  return accounts?.map(withBalances);
}

export function getMainAccountWithBalances<Account extends Holder>(account: Maybe<Account>) {
  return account ? withBalances(account) : undefined;
}

export const getSubAccountsWithBalances = eachWithBalances;
export const getZuzuvOvuvAccountsWithBalances = eachWithBalances;
export const getBonusInterestAccountsWithBalances = eachWithBalances;
