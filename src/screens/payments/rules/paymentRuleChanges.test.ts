import { act, waitFor } from '@testing-library/react-native';
import { useGetFpsPaymentRulesQuery } from '#/domain/payments/rules/paymentRules.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useDeleteFpsPayment } from './usePaymentRuleChanges';

const bank = withLocalBank();
const usePage = () => ({ rules: useGetFpsPaymentRulesQuery().data?.fpsPaymentRules, ...useDeleteFpsPayment() });

test('a cancelled transfer is no longer listed, though the answer was lost or the list cannot be read', async () => {
  const store = await bindAs(bank, 'ada');
  const { result } = await renderHookWithApp(usePage, { store });
  const { result: openedAnew } = await renderHookWithApp(usePage, { store });
  await waitFor(() => expect(result.current.rules).toHaveLength(2));
  const [first, second] = result.current.rules ?? [];
  const { deleteScheduledFpsPayment } = result.current;
  const practice = createPracticeClient(bank.url);
  const failToRead = () => practice.addFault({ kind: 'code', operation: 'GetFpsPaymentRules', times: 99 });

  await act(async () => {
    await practice.addFault({ kind: 'lost', operation: 'DeleteScheduledFpsPayment' });
    await failToRead();
    await expect(deleteScheduledFpsPayment({ id: first?.id ?? '' })).rejects.toThrow();
    await practice.clearFaults();
    await openedAnew.current.deleteScheduledFpsPayment({ id: first?.id ?? '' });
  });
  await waitFor(() => expect(result.current.rules).toEqual([second]));

  await act(async () => {
    await failToRead();
    await deleteScheduledFpsPayment({ id: second?.id ?? '' });
  });
  await waitFor(() => expect(result.current.rules).toEqual([]));
});
