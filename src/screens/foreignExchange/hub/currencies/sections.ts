/*
 * Turns balances and a saved customization into pinned, other and hidden currencies, and converts
 * those sections to and from the flat list that is dragged. arrange makes every decision about
 * place and order, and shownBalances maps its result back to accounts. For a drag, sectionsToData
 * flattens the sections, the caller moves an entry, and dataToSections reads the new sections off
 * the headers. The functions are pure, so saving is up to the caller.
 */
import '../texts';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import type { FcyCustomization } from '#/domain/accounts/depositsSlice';
import { FcySortOptionKey } from '#/domain/accounts/depositsSlice';
import type { HubBalance } from '../getForeignExchange';
import { getForeignExchange } from '../getForeignExchange';

export const SECTION_PINNED = 'SECTION_PINNED';
export const SECTION_OTHER = 'SECTION_OTHER';
export const SECTION_HIDDEN = 'SECTION_HIDDEN';

export type CurrencySections = Record<'pinnedCurrencies' | 'otherCurrencies' | 'hiddenCurrencies', CurrencyCode[]>;
export type FlatEntry =
  { __type: 'SectionItem'; label: string; key: string } | { __type: 'MovableItem'; currencyCode: CurrencyCode };

/**
 * The order here is the order on the screen.
 */
const SECTIONS = [
  { key: SECTION_PINNED, list: 'pinnedCurrencies', label: 'accounts.fx.customization.section.pinned' },
  { key: SECTION_OTHER, list: 'otherCurrencies', label: 'accounts.fx.customization.section.other' },
  { key: SECTION_HIDDEN, list: 'hiddenCurrencies', label: 'accounts.fx.customization.section.hidden' },
] as const;

/**
 * An empty section gets no header, so nothing can be dragged into it; the first pin has to come
 * from the checkbox.
 */
export function sectionsToData(sections: CurrencySections, t: (key: TextKey) => string): FlatEntry[] {
  return SECTIONS.filter(({ list }) => sections[list].length > 0).flatMap(({ key, list, label }): FlatEntry[] => [
    { __type: 'SectionItem', label: t(label), key },
    ...sections[list].map((currencyCode) => ({ __type: 'MovableItem' as const, currencyCode })),
  ]);
}

const listOf = (entry: FlatEntry) =>
  entry.__type === 'SectionItem' ? SECTIONS.find(({ key }) => key === entry.key)?.list : undefined;

/** A row above the first header goes into that header's section. */
export function dataToSections(entries: readonly FlatEntry[]): CurrencySections {
  const sections: CurrencySections = { pinnedCurrencies: [], otherCurrencies: [], hiddenCurrencies: [] };
  // Starts with the section of the first header, so that a row dropped above it has somewhere to
  // go. The fallback applies only to a list without headers.
  let current = entries.map(listOf).find((list) => list !== undefined) ?? 'otherCurrencies';
  for (const entry of entries) {
    current = listOf(entry) ?? current;
    if (entry.__type === 'MovableItem') sections[current].push(entry.currencyCode);
  }
  return sections;
}

/** As the rows show it, in the customer's language. */
type NameOfCurrency = (currency: CurrencyCode) => string;

/**
 * Adds up all balances in the currency, since one currency can have several accounts.
 */
const worthOf = (balances: readonly HubBalance[], currency: CurrencyCode) =>
  getForeignExchange(balances.filter(({ currencyCode }) => currencyCode === currency)).amount;

/**
 * Also true for a currency with no balance at all. A balance that is anything but 0 counts as not
 * empty.
 */
export const isEmpty = (balances: readonly HubBalance[], currency: CurrencyCode) =>
  balances.every(({ currencyCode, balance }) => currencyCode !== currency || balance === 0);

/** A currency that is new since the customer arranged the list comes last among the others, as does an empty one that
 * was hidden and holds money now. */
export function arrange(
  balances: readonly HubBalance[],
  customization: FcyCustomization | null,
  nameOf: NameOfCurrency,
): CurrencySections {
  const { sortKey = FcySortOptionKey.LARGEST_AMOUNT, pinned = [], shown = [] } = customization ?? {};
  const { hidden: stored = [], hiddenWhileEmpty = [] } = customization ?? {};
  // The saved lists are left alone, so a currency that came back with money is hidden again once
  // its balance returns to 0.
  const hidden = stored.filter((currency) => !hiddenWhileEmpty.includes(currency) || isEmpty(balances, currency));
  const held = [...new Set(balances.map(({ currencyCode }) => currencyCode))];
  // Must follow the filter above: a currency released from hidden is in no list any more and is
  // picked up here. Without a customization this holds every currency.
  const added = held.filter((currency) => ![...pinned, ...shown, ...hidden].includes(currency));

  function sorted(currencies: readonly CurrencyCode[]) {
    // Drops saved currencies that have no balance. The filter also makes a copy, which matters
    // because sort works in place and would otherwise change the arrays in the store.
    const list = currencies.filter((currency) => held.includes(currency));
    if (sortKey === FcySortOptionKey.CUSTOMIZED) return list;
    return sortKey === FcySortOptionKey.ALPHABETICAL
      ? list.sort((a, b) => nameOf(a).localeCompare(nameOf(b)))
      : list.sort((a, b) => worthOf(balances, b) - worthOf(balances, a));
  }
  return {
    pinnedCurrencies: sorted(pinned),
    otherCurrencies: sorted([...shown, ...added]),
    hiddenCurrencies: sorted(hidden),
  };
}

/**
 * Accounts in the same currency stay together, in the order they came in.
 */
export function shownBalances(
  balances: readonly HubBalance[],
  customization: FcyCustomization | null,
  nameOf: NameOfCurrency,
): HubBalance[] {
  const { pinnedCurrencies, otherCurrencies } = arrange(balances, customization, nameOf);
  return [...pinnedCurrencies, ...otherCurrencies].flatMap((currency) =>
    balances.filter(({ currencyCode }) => currencyCode === currency),
  );
}
