import { CurrencyCode } from '#/core/graphql/schema.generated';
import type { CurrencyFlags } from './useRemitCurrencyFeatureFlags';

/** In the order in which they are offered. An exotic one pays only when it is the selected one. */
export const Currencies: readonly { key: CurrencyCode; exotic: boolean }[] = [
  ...(['HKD', 'GBP', 'USD', 'CNY', 'AUD', 'CAD', 'EUR', 'JPY', 'SGD'] as const).map((key) => ({ key, exotic: false })),
  ...(['CHF', 'NZD', 'THB'] as const).map((key) => ({ key, exotic: true })),
];

const rowOf = (currency: string | undefined) => Currencies.find(({ key }) => key === currency);

/** Nothing uses it yet. */
export const isExoticCurrency = (currency: string): boolean => rowOf(currency)?.exotic ?? false;

export const mapAvailableRemitCurrencies = (flags: CurrencyFlags): CurrencyCode[] => [
  ...new Set(Currencies.map(({ key }) => key).filter((key) => flags[key] === true)),
];

type Balance = string | { __typename: string; currencyCode?: CurrencyCode };

const NEVER_PAYING = ['InvestmentBalance', 'SubAccount', 'BonusInterestAccount'];

export function mapAvailableRemitFromCurrencies<Entry extends Balance>(
  balances: readonly Entry[],
  { From }: { From: CurrencyFlags },
  admitFlaggedMainBalances = false,
  selectedCurrency?: CurrencyCode,
): Entry[] {
  return balances.filter((entry: Balance) => {
    if (typeof entry === 'string' || NEVER_PAYING.includes(entry.__typename) || !entry.currencyCode) return false;
    const { currencyCode } = entry;
    if (currencyCode === CurrencyCode.HKD) return true;
    const isSelected = currencyCode === selectedCurrency;
    if (rowOf(currencyCode)?.exotic ?? true) return From[currencyCode] && isSelected;
    return entry.__typename === 'DepositAccountBalance' && admitFlaggedMainBalances ? From[currencyCode] : isSelected;
  });
}
