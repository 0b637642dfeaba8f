/*
 * Checks how currencies are arranged, with plain data and no rendering. The first table takes a
 * drag through the flat list and back into sections; the others run saved customizations against
 * one set of balances that covers an unknown value and an empty account. The last test covers the
 * sum.
 */
import { moved } from '#/components/dragList/DragList';
import type { FcyCustomization } from '#/domain/accounts/depositsSlice';
import { getForeignExchange, type HubBalance } from '../getForeignExchange';
import { type CurrencySections, dataToSections, sectionsToData, shownBalances } from './sections';

const sections: CurrencySections = { pinnedCurrencies: [], otherCurrencies: ['USD', 'EUR'], hiddenCurrencies: ['JPY'] };

// The flat list is the header of the others, USD, EUR, the hidden header and JPY. EUR starts at
// place 2, so a drop at 4 lands after JPY and a drop at 0 lands before any header.
test.each([
  ['below a hidden row', 4, ['USD'], ['JPY', 'EUR']],
  ['under its own header', 1, ['EUR', 'USD'], ['JPY']],
  ['above the first header', 0, ['EUR', 'USD'], ['JPY']],
])('a row dropped %s', (_, place, otherCurrencies, hiddenCurrencies) => {
  const entries = sectionsToData(sections, (key) => key);
  expect(dataToSections(moved(entries, 2, place))).toEqual({ pinnedCurrencies: [], otherCurrencies, hiddenCurrencies });
});

const balances: HubBalance[] = [
  { currencyCode: 'AUD', balance: 1, balanceHkdEquivalent: 0.1 },
  { currencyCode: 'USD', balance: 1, balanceHkdEquivalent: 0.2 },
  { currencyCode: 'EUR', balance: 1, balanceHkdEquivalent: null },
  { currencyCode: 'JPY', balance: 0, balanceHkdEquivalent: 0 },
];

/**
 * Reverses the order of the codes: Dollar sorts before Pound of Australia, though AUD sorts before
 * USD. Sorting by code would fail the alphabetical case.
 */
const nameOf = (currency: string) => ({ AUD: 'Pound of Australia', USD: 'Dollar' })[currency] ?? currency;

test.each([
  ['LARGEST_AMOUNT', 'EUR USD AUD'],
  ['ALPHABETICAL', 'EUR USD AUD'],
  ['CUSTOMIZED', 'EUR USD AUD'],
] as const)('by %s, pinned comes first, hidden is left out and new is kept', (sortKey, order) => {
  // GBP is saved but has no balance, so it must vanish. AUD has a balance but isn't saved, so it
  // must join the others.
  const customization: FcyCustomization = { sortKey, pinned: ['EUR'], shown: ['USD', 'GBP'], hidden: ['JPY'] };
  const shown = shownBalances(balances, customization, nameOf);
  expect(shown.map(({ currencyCode }) => currencyCode).join(' ')).toBe(order);
});

// USD holds money too but stays hidden, because it isn't among those hidden while empty.
test('a currency that was hidden while empty is shown once it holds money', () => {
  const customization: FcyCustomization = {
    sortKey: 'CUSTOMIZED',
    pinned: [],
    shown: ['AUD'],
    hidden: ['USD', 'EUR', 'JPY'],
    hiddenWhileEmpty: ['EUR', 'JPY'],
  };
  const shown = shownBalances(balances, customization, nameOf);
  expect(shown.map(({ currencyCode }) => currencyCode)).toEqual(['AUD', 'EUR']);
});

// Plain floating point would make 0.1 + 0.2 come to 0.30000000000000004.
test('the total is exact, and leaves out Hong Kong dollars and unknown values', () => {
  expect(getForeignExchange([...balances, { currencyCode: 'HKD', balance: 9, balanceHkdEquivalent: 9 }]).amount).toBe(
    0.3,
  );
});
