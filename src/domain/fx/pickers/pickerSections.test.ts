import { CurrencyCode } from '#/core/graphql/schema.generated';
import { buildSections, extractKey, type SectionOptions } from './pickerSections';

const { HKD, USD, EUR } = CurrencyCode;

const balance = (currencyCode: CurrencyCode, amount: number) =>
  ({
    __typename: 'DepositAccountBalance',
    id: currencyCode,
    currencyCode,
    balance: amount,
    balanceHkdEquivalent: null,
    interestEarnedCurrentMonth: null,
  }) as const;

const holdings = {
  balances: [balance(HKD, 5), balance(USD, 90)],
  investmentCash: [],
  bonusAccounts: [],
  goals: [],
  supportedCurrencies: [HKD, USD, EUR],
};
const HELD = ['DepositAccountBalanceUSD', 'DepositAccountBalanceHKD'];

test.each<[string, SectionOptions, string[][]]>([
  ['the highest balance first, then the currencies not held', {}, [HELD, ['EUR']]],
  ['both in one section', { showNonActiveDenominationAsMainAccount: true }, [[...HELD, 'EUR']]],
  ['no section for what is filtered out', { mainAccountBalanceFilter: () => false }, [['EUR']]],
  ['only what can be sent abroad', { showAvailableForRemit: true }, [HELD]],
])('a picker lists %s', (_, options, expected) => {
  const shown = {
    showMainAccountSection: true,
    showInvestAccountSection: true,
    showNonActiveDenominationSection: true,
  };
  expect(buildSections(holdings, { ...shown, ...options }).map(({ data }) => data.map(extractKey))).toEqual(expected);
});
