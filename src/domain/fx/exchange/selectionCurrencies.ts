import { CurrencyCode } from '#/core/graphql/schema.generated';

export const getFallbackCurrency = (currency: string) =>
  currency === CurrencyCode.HKD ? CurrencyCode.USD : CurrencyCode.HKD;

const known = (code: string) => Object.values(CurrencyCode).find((currency) => currency === code);

export function getSelectionCurrencies(buyCurrency = '', sellCurrency = '') {
  const [buy, sell] = [known(buyCurrency), known(sellCurrency)];
  const bought = buy ?? getFallbackCurrency(sell ?? CurrencyCode.HKD);
  return { buyCurrency: bought, sellCurrency: sell && sell !== bought ? sell : getFallbackCurrency(bought) };
}
