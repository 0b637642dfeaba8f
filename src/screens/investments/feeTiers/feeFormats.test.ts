/*
 * Checks the wording of fees and smallest fees against the English texts themselves, so a changed
 * translation shows up here as well.
 */
import { InvestmentTierTradingFeeScheme } from '#/core/graphql/schema.generated';
import { getTranslation } from '#/core/texts/getTranslation';
import { SupportedLanguages } from '#/core/texts/languages';
import { formatMinimumAmountBenefitText, formatValuePerScheme } from './feeFormats';

/**
 * Calls getTranslation directly, as a hook cannot run outside a component.
 */
const t: Parameters<typeof formatValuePerScheme>[0] = (key, values) =>
  getTranslation(key, SupportedLanguages.En, {}, values);

// Without an amount the given currency is dropped too: null USD becomes 0 HKD.
it.each([
  [{ amount: 1000.4, currency: 'USD' }, 'Min. 1000.4 USD'],
  [{ amount: 20, currency: 'USD' }, 'Min. 20 USD'],
  [{ amount: null, currency: 'USD' }, 'Min. 0 HKD'],
  [null, 'Min. 0 HKD'],
])('writes a smallest fee of %j', (money, text) => {
  expect(formatMinimumAmountBenefitText(t, money)).toBe(text);
});

// A non-breaking space keeps number and currency on one line.
it.each([
  [0.0049, InvestmentTierTradingFeeScheme.PerShare, '0.005\u00a0USD a share'],
  [null, InvestmentTierTradingFeeScheme.PerShare, '0.000\u00a0USD a share'],
  [0.0008, InvestmentTierTradingFeeScheme.Percentage, '0.08%'],
])('writes a fee of %s %s', (fee, scheme, text) => {
  expect(formatValuePerScheme(t, fee, scheme)).toBe(text);
});
