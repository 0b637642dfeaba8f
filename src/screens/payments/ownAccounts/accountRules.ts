import { CurrencyCode } from '#/core/graphql/schema.generated';

/** One side of a transfer. An account in several currencies gives one for each, under the same id. */
export type TransferAccount = { readonly id: string; readonly currency: CurrencyCode };

export function filterOwnAccountTransferAccount(
  chosen: TransferAccount,
  candidate: TransferAccount,
  mayChangeCurrency: boolean,
): boolean {
  const isOtherAccount = candidate.id !== chosen.id;
  const isSameCurrency = candidate.currency === chosen.currency;
  return mayChangeCurrency ? isOtherAccount || !isSameCurrency : isOtherAccount && isSameCurrency;
}

type Item =
  | string
  | {
      __typename: string;
      currencyCode?: string;
      primaryCurrency?: string;
      currencyBalances?: readonly { currencyCode: string }[];
    };

function currencyOf(item: Item): string | undefined {
  if (typeof item === 'string') return item;
  if (item.__typename === 'DepositAccountBalance') return item.currencyCode;
  if (item.__typename === 'InvestmentBalance') return item.primaryCurrency;
  if (item.__typename === 'SharedAccount') return CurrencyCode.HKD;
  return item.__typename === 'SubAccount' || item.__typename === 'BonusInterestAccount'
    ? item.currencyBalances?.[0]?.currencyCode
    : undefined;
}

/** Without the sections that this leaves empty. */
export const filterSections = <Section extends { data: readonly unknown[] }>(
  sections: readonly Section[],
  keeps: (item: Section['data'][number]) => boolean,
): Section[] =>
  sections.map((section) => ({ ...section, data: section.data.filter(keeps) })).filter(({ data }) => data.length > 0);

/** Keeps the accounts that have a partner: another entry in their currency, or the extra one. */
export function useSectionsWithoutUniqueCurrencyCode<Section extends { data: readonly Item[] }>(
  sections: readonly Section[],
  extraCurrency?: string,
): Section[] {
  const currencies = [extraCurrency, ...sections.flatMap(({ data }) => data.map(currencyOf))];
  return filterSections(sections, (item) => {
    const currency = currencyOf(item);
    return currency !== undefined && currencies.indexOf(currency) !== currencies.lastIndexOf(currency);
  });
}
