import { renderHookWithApp } from '#testing/renderWithApp';
import { InputMode } from './constants';
import { useSellInputError } from './useSellInputError';

test.each([
  ['what there is', 0.5, false],
  ['more than that', 0.4, true],
  ['all of it set aside by another order', 0, true],
  ['a holding that is not known yet', undefined, false],
])('a sale of half a coin, with %s', async (_, vaBalance, isTooMuch) => {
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
