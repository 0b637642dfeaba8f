import { CurrencyCode } from '#/core/graphql/schema.generated';
import { createTestStore } from '#testing/createTestStore';
import { addSavedRate, changeSavedRates, isSamePair } from './savedRates';

test('two tabs save and remove rates without undoing each other’s', async () => {
  const [tab, other] = [createTestStore(), createTestStore()];
  const [dollar, yen, euro] = [
    { buyCurrency: CurrencyCode.USD, sellCurrency: CurrencyCode.HKD },
    { buyCurrency: CurrencyCode.JPY, sellCurrency: CurrencyCode.HKD },
    { buyCurrency: CurrencyCode.EUR, sellCurrency: CurrencyCode.HKD },
  ] as const;
  await tab.dispatch(addSavedRate(dollar));
  await other.dispatch(addSavedRate(yen));
  await tab.dispatch(addSavedRate(euro));
  await other.dispatch(changeSavedRates((saved) => saved.filter((pair) => !isSamePair(pair, yen))));
  expect(other.getState().deposits.savedRates).toEqual([dollar, euro]);
});
