import { determineAntiAttritionBannerType, isSameName } from './determineAntiAttritionBannerType';

test.each([
  [{ amount: 50_000 }, 'ramplet'],
  [{ amount: 49_999.99 }, 'none'],
  [{ amount: 6000, currency: 'USD' }, 'ramplet'],
  [{ amount: 60_000, currency: 'CNY' }, 'none'],
  [{ amount: 50_000, isMatchPerson: false }, 'none'],
  [{ payeeName: 'wisepayment ltd' }, 'wiseTransfer'],
  [{ payeeName: 'wisepayment ltd', isCreditAccount: true }, 'none'],
] as const)('%j shows %s', (differences, expected) => {
  const usual = { currency: 'HKD', isCreditAccount: false, isMatchPerson: true } as const;
  expect(determineAntiAttritionBannerType({ ...usual, ...differences }).type).toBe(expected);
});

test('the customer’s own name is known in any order, and masked', () => {
  const names = ['chan, ada', 'CHAN A**', 'CHAN A***', 'Ada Chan Mei'];
  expect(names.map((name) => isSameName(name, 'Ada Chan'))).toEqual([true, true, false, false]);
});
