import { setAppStrings } from '#/core/state/appSlice';
import { useGetInitConfigurations } from '#/screens/accounts/timeDeposits/opening/useGetInitConfigurations';
import { milesTerms, openingProduct } from '#/screens/accounts/timeDeposits/testProducts';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { getEarlyWithdrawalFee } from '../products/getEarlyWithdrawalFee';
import { chooseOffer, findAmountProblem } from './depositOrder';

async function configuredWith(name: string, text: string) {
  const store = createTestStore();
  store.dispatch(setAppStrings({ [`accounts.timeDeposit.openingV2.${name}`]: { 'en-US': text } }));
  return (await renderHookWithApp(useGetInitConfigurations, { store })).result.current;
}

describe('the values that the form starts with', () => {
  test.each([
    ['HKD', ['HKD', 'USD'], 'USD', 'USD'],
    ['USD', ['HKD', 'USD'], undefined, 'USD'],
    ['HKD', ['USD'], undefined, 'USD'],
    ['usd', ['USD', 'HKD'], undefined, 'HKD'],
  ] as const)('currency "%s", with %j on offer and %s requested, is %s', async (text, offered, requested, currency) => {
    expect((await configuredWith('init.denomination', text)).getInitDenomination(offered, requested)).toBe(currency);
  });

  test.each([
    ['2500.5', 2500.5],
    ['', 1000],
    ['lots', 1000],
  ])('amount "%s" is %s', async (text, amount) => {
    expect((await configuredWith('depositAmount.initPrincipal', text)).getInitPrincipalAmount('HKD')).toBe(amount);
  });

  test.each([
    ['6|MONTH', 6, 'MONTH'],
    ['6', 6, undefined],
    ['|DAY', undefined, 'DAY'],
    ['6|WEEK', 6, undefined],
  ])('term "%s" is %s of %s', async (text, initTenor, initTenorUnit) => {
    expect((await configuredWith('init.tenor', text)).getInitTenor('HKD')).toEqual({ initTenor, initTenorUnit });
  });
});

const cashOnly = openingProduct({}, { tenor: 1 });
const both = [3, 6].map((tenor) => openingProduct({}, { tenor, zephyrReward: milesTerms(1) }));

test.each([
  ['the term asked for', [cashOnly, ...both], 6, [6, 'ZEPHYR']],
  ['the shortest term that pays miles', [cashOnly, ...both], 1, [3, 'ZEPHYR']],
  ['cash where nothing pays miles', [cashOnly], 6, [1, 'CASH']],
])('asking for miles chooses %s', (_, products, tenor, expected) => {
  const offer = chooseOffer(products, 'ZEPHYR', { tenor });
  expect([offer?.product.tenor, offer?.rewardType]).toEqual(expected);
});

test('the minimum and the whole balance can be deposited, a cent beyond either cannot', () => {
  const problems = [999.99, 1000, 2500.5, 2500.51].map((amount) => findAmountProblem(amount, 1000, 2500.5));
  expect(problems).toEqual(['belowMinimum', undefined, undefined, 'aboveBalance']);
});

test.each([
  [1000, 500],
  [400_000, 975.34],
])('an early withdrawal of %s costs up to %s, for all 89 days of the term', (amount, fee) => {
  expect(getEarlyWithdrawalFee(openingProduct({}), amount)).toBe(fee);
});
