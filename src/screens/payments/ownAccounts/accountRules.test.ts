/*
 * Checks which accounts may stand opposite each other, and which are offered at all. The second
 * rule is imported under another name; it calls no React hook, so it runs outside a component.
 */
import { filterOwnAccountTransferAccount, useSectionsWithoutUniqueCurrencyCode as withPartners } from './accountRules';

test.each([
  ['goal', 'HKD', true, true],
  ['goal', 'USD', false, true],
  ['main', 'USD', false, true],
  ['main', 'HKD', false, false],
] as const)(
  'opposite the main HKD balance, %s in %s passes: %s, and with an exchange: %s',
  (id, currency, ...expected) => {
    const passes = (mayChange: boolean) =>
      filterOwnAccountTransferAccount({ id: 'main', currency: 'HKD' }, { id, currency }, mayChange);
    expect([passes(false), passes(true)]).toEqual(expected);
  },
);

// 'Other' and the goal without balances yield no currency, which leaves HKD and USD with one entry
// each. The extra 'USD' then gives the goal its partner.
test('only accounts with a partner in their currency are offered', () => {
  const main = { title: 'Main', data: [{ __typename: 'DepositAccountBalance', currencyCode: 'HKD' }] };
  const goal = { __typename: 'SubAccount', currencyBalances: [{ currencyCode: 'USD' }] };
  const sections = [
    main,
    {
      title: 'Goals',
      data: [goal, { __typename: 'SubAccount', currencyBalances: [] }, { __typename: 'Other', currencyCode: 'HKD' }],
    },
  ];

  expect(withPartners(sections)).toEqual([]);
  expect(withPartners(sections, 'USD')).toEqual([{ title: 'Goals', data: [goal] }]);
});
