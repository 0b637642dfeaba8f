/*
 * Plays a customer who tries several amounts and terms, then leaves, and checks what is sent and
 * when.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { renderHookWithApp } from '#testing/renderWithApp';
import { useFetchBatchPricingOnUnmountUseCase } from './useFetchBatchPricingOnUnmountUseCase';

test('what the customer looked at is sent on leaving, by amount, also when a request fails', async () => {
  // Each request fails, so this also shows that one failure does not stop the next amount.
  const query = jest.spyOn(apolloClient, 'query').mockRejectedValue(new Error('offline'));
  let choice = { loanAmount: 5000, tenor: 6 };
  const hook = await renderHookWithApp(() => useFetchBatchPricingOnUnmountUseCase({ loanType: 'CASH', ...choice }));
  // The loop assigns to the outer choice, which the hook's callback reads on each rerender. The
  // amount of 0 must leave no trace.
  for (choice of [
    { loanAmount: 5000, tenor: 12 },
    { loanAmount: 0, tenor: 12 },
    { loanAmount: 8000, tenor: 24 },
  ]) {
    await hook.rerender(undefined);
  }
  expect(query).not.toHaveBeenCalled();

  await hook.unmount();
  expect(query.mock.calls.map(([{ variables }]) => variables)).toEqual([
    { input: { amount: 5000, tenors: [12, 6] } },
    { input: { amount: 8000, tenors: [24] } },
  ]);
});
