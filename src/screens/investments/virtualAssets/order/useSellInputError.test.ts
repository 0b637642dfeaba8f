/*
 * Covers when a sale is held back and how its size limit is worded. The first group varies only
 * the balance, and the last test checks the wording when the minimum is zero.
 */
import { renderHookWithApp } from '#testing/renderWithApp';
import { InputMode } from './constants';
import { useSellInputError } from './useSellInputError';

// Zero and undefined must differ: a known balance of 0 blocks the sale, an unknown one does not.
test.each([
  ['what there is', 0.5, false],
  ['more than that', 0.4, true],
  ['all of it set aside by another order', 0, true],
  ['a holding that is not known yet', undefined, false],
])('a sale of half a coin, with %s', async (_, vaBalance, isTooMuch) => {
  // Price, quantity and money agree (0.5 at 200 is 100) and no range error is passed, so only the
  // balance can cause the error.
  const { result } = await renderHookWithApp(() =>
    useSellInputError({
      asset: 'BTC',
      vaAmount: 0.5,
      fiatAmount: 100,
      price: 200,
      vaBalance,
      fiatDenomination: 'USD',
      inputMode: InputMode.ASSET,
    }),
  );
  expect(result.current.hasError).toBe(isTooMuch);
});

test('a sale that is too large names its maximum alone, for it has no minimum', async () => {
  const { result } = await renderHookWithApp(() =>
    useSellInputError({
      vaAmount: 2,
      fiatAmount: 60_000,
      price: 30_000,
      fiatDenomination: 'USD',
      inputMode: InputMode.FIAT,
      fiatRangeError: { minOrderAmount: 0, maxOrderAmount: 50_000 },
    }),
  );
  expect(result.current.outOfRangeInsightMessage).toBe('Enter up to 50,000 USD');
});
