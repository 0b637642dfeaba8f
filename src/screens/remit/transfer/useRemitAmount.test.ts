import { act, waitFor } from '@testing-library/react-native';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useRemitAmount } from './useRemitAmount';

jest.mock('#/core/navigation/useIsShown');
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn() {} }));

const bank = withLocalBank();

test('an amount typed on one side is carried over to the other once the quote is there, and back as it was typed', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(
    () =>
      useRemitAmount(
        { currencyPairSpec: [], balances: [] },
        { isRecurring: true },
        { targetCurrency: CurrencyCode.GBP, isHeld: false },
      ),
    { store },
  );
  await act(() => result.current.setAmount('source', 5001));
  await act(() => result.current.fixSide('target'));
  expect(result.current).toMatchObject({ fixedSide: 'target', sourceAmount: 5001 });

  await waitFor(() => expect(result.current.side).toBe('target'), { timeout: 15_000 });
  expect(result.current.amount).toBeGreaterThan(400);
  await act(() => result.current.fixSide('source'));
  expect(result.current).toMatchObject({ side: 'source', amount: 5001 });
});
