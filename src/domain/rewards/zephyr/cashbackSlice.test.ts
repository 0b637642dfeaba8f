import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { createTestStore } from '#testing/createTestStore';
import { setTermsAndConditionsAcceptance } from './cashbackSlice';

test('the next customer has not accepted the terms', () => {
  const store = createTestStore();
  store.dispatch(setTermsAndConditionsAcceptance(true));
  expect(store.getState().cashback.isTermsAndConditionsAccepted).toBe(true);
  store.dispatch(resetStateAfterLogout());
  expect(store.getState().cashback.isTermsAndConditionsAccepted).toBe(false);
});
