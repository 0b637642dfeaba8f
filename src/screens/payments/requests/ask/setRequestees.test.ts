/*
 * Checks against a real store when `setRequestees` changes `includeMyShare`. The list is
 * dispatched at different lengths and the flag is read back after each dispatch, so every step
 * depends on the list the one before it left behind.
 */
import { openFlow, setData } from '#/domain/payments/transfers/paymentsSlice';
import { createTestStore } from '#testing/createTestStore';
import { toTypedRequestee } from './requestees';
import { setRequestees } from './setRequestees';

const people = [1, 2, 3].map((digit) => toTypedRequestee({ countryCode: '+852', number: `5550010${digit}` }));

test('one person is asked for all of it, and several share it with the customer, unless they have said otherwise', () => {
  const { dispatch, getState } = createTestStore();
  dispatch(openFlow('requestPayment'));
  const includesOwnShare = (count: number) => {
    dispatch(setRequestees(people.slice(0, count)));
    return getState().payments.requestPayment.data.includeMyShare;
  };
  expect([1, 2, 1, 2].map(includesOwnShare)).toEqual([false, true, false, true]);
  dispatch(setData('includeMyShare', false));
  // Going from two to three people does not cross the line between one and several, so the
  // customer's false is not overwritten.
  expect(includesOwnShare(3)).toBe(false);
});
