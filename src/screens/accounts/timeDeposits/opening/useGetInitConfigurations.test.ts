/*
 * Checks how content strings become the form's starting values, including strings that cannot be
 * used. `configuredWith` puts one string into a fresh store, renders the hook on it and returns
 * the getters, so no case sees another's string.
 */
import { setAppStrings } from '#/core/state/appSlice';
import { createTestStore } from '#testing/createTestStore';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useGetInitConfigurations } from './useGetInitConfigurations';

async function configuredWith(name: string, text: string) {
  const store = createTestStore();
  store.dispatch(setAppStrings({ [`accounts.timeDeposit.openingV2.${name}`]: { 'en-US': text } }));
  return (await renderHookWithApp(useGetInitConfigurations, { store })).result.current;
}

describe('the values that the form starts with', () => {
  // A requested currency wins over the string. In the last row 'usd' fails to match because of its
  // case, and the result is the default HKD, not USD, the first on offer.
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
    ['10,000', 10_000],
    ['', 1000],
    ['lots', 1000],
  ])('amount "%s" is %s', async (text, amount) => {
    expect((await configuredWith('depositAmount.initPrincipal', text)).getInitPrincipalAmount('HKD')).toBe(amount);
  });

  // The two halves fail separately: '6|WEEK' loses its unknown unit but keeps the 6.
  test.each([
    ['6|MONTH', 6, 'MONTH'],
    ['6', 6, undefined],
    ['|DAY', undefined, 'DAY'],
    ['6|WEEK', 6, undefined],
  ])('term "%s" is %s of %s', async (text, initTenor, initTenorUnit) => {
    expect((await configuredWith('init.tenor', text)).getInitTenor('HKD')).toEqual({ initTenor, initTenorUnit });
  });
});
