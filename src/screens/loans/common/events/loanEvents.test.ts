/*
 * Sends split purchase events through a test store and checks what they do to the cashLoan slice.
 * The store is first set to wait for loan b, then gets events that must change nothing, and last
 * the one that ends the wait.
 */
import { deliverEvent } from '#/core/events/deliverEvent';
import { createTestStore } from '#testing/createTestStore';
import { setIsLoadingApi, setLoanStatus, setLocId } from '../state/cashLoanSlice';
import { subscribePostSplitPurchaseEvents } from './loanEventSets';

test('only a whole event about the awaited loan ends the wait', async () => {
  const { dispatch, getState } = createTestStore();
  const waiting = [
    setLocId('b'),
    setLoanStatus('SUBMITTED'),
    setIsLoadingApi(true),
    subscribePostSplitPurchaseEvents(),
  ];
  for (const action of waiting) dispatch(action);
  const setUp = (payload: object) => dispatch(deliverEvent({ payloadType: 'SplitPurchaseLoanSetupEvent', payload }));
  const firstInstalmentDate = '2027-01-26T22:00:00+08:00';

  // Three near misses: a setup of loan a, a setup of loan b without statusV2, and a rejection of
  // loan a.
  await setUp({ locId: 'a', statusV2: 'ACTIVE', firstInstalmentDate });
  await setUp({ locId: 'b', firstInstalmentDate });
  await dispatch(deliverEvent({ payloadType: 'SplitPurchaseLoanRejectedEvent', payload: { locId: 'a' } }));
  expect(getState().cashLoan).toMatchObject({ locId: 'b', loanStatus: 'SUBMITTED', isLoadingApi: true });

  await setUp({ locId: 'b', statusV2: 'ACTIVE', firstInstalmentDate });
  // 22:00 at +08:00 is 14:00 in UTC, the same moment in the form the slice keeps.
  expect(getState().cashLoan).toMatchObject({
    loanStatus: 'ACTIVE',
    isLoadingApi: false,
    firstInstalmentDate: '2027-01-26T14:00:00.000Z',
  });
});
