/*
 * Checks how the flow's queries behave when the bank is slow: a late credit account is given up
 * on, late payees are waited for. Faults are added before the hook is rendered, because its
 * queries start with it.
 */
import { waitFor } from '@testing-library/react-native';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../../bank/practice/client.ts';
import { usePaymentFlowQueries } from './usePaymentFlowQueries';

// Refetching on return is left out of these tests.
jest.mock('#/core/navigation/useRefetchOnReturn', () => ({ useRefetchOnReturn: jest.fn() }));

const bank = withLocalBank();

test('a credit account that the bank does not answer for keeps nobody from paying with their own money', async () => {
  const store = await bindAs(bank, 'ada');
  const practice = createPracticeClient(bank.url);
  for (const operation of ['CreditAccount', 'GetCreditAccountFpsUsageAndStatus']) {
    // 100 seconds is far beyond the 4 seconds of CREDIT_PATIENCE.
    await practice.addFault({ kind: 'slow', operation, ms: 100_000 });
  }
  const { result } = await renderHookWithApp(() => usePaymentFlowQueries(false), { store });
  await waitFor(() => expect(result.current.data?.accounts).toMatchObject({ mainAccount: {}, creditAccount: null }));
});

test('the saved payees are there when the flow opens, also if they come last', async () => {
  const store = await bindAs(bank, 'ada');
  // One second is within that patience.
  await createPracticeClient(bank.url).addFault({ kind: 'slow', operation: 'GetPayees', ms: 1000 });
  const { result } = await renderHookWithApp(() => usePaymentFlowQueries(false), { store });
  await waitFor(() => expect(result.current.data).toBeDefined());
  // Not wrapped in waitFor: the first data handed out must already hold the payees.
  expect(result.current.data?.payees).not.toEqual([]);
});
