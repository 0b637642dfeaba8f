import { act, waitFor } from '@testing-library/react-native';
import { useGetFpsPaymentRulesQuery } from '#/domain/payments/rules/paymentRules.generated';
import { bindAs } from '#testing/bindAs';
import { withLocalBank } from '#testing/localBank';
import { renderHookWithApp } from '#testing/renderWithApp';
import { createPracticeClient } from '../../../../bank/practice/client.ts';
import { useDeleteFpsPayment } from './usePaymentRuleChanges';

const bank = withLocalBank();
const usePage = () => ({ rules: useGetFpsPaymentRulesQuery().data?.fpsPaymentRules, ...useDeleteFpsPayment() });

test('a scheduled transfer that was cancelled is no longer listed while the list cannot be read', async () => {
  const { result } = await renderHookWithApp(usePage, { store: await bindAs(bank, 'ada') });
  await waitFor(() => expect(result.current.rules).not.toBeUndefined());
  const [first, ...others] = result.current.rules ?? [];
  await createPracticeClient(bank.url).addFault({ kind: 'code', operation: 'GetFpsPaymentRules', times: 99 });
  await act(() => result.current.deleteScheduledFpsPayment({ id: first?.id ?? '' }));
  await waitFor(() => expect(result.current.rules).toEqual(others));
});
