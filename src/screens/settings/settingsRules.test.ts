/*
 * Checks small rules behind the settings screens that are easy to break at their borders: the
 * reason for a missing tax number, marketing consents, resuming a closure, the notice of a changed
 * phone number, login counts and staged contact changes. The first three are pure functions tried
 * against tables. The others dispatch thunks on a fresh test store and then read its state, and
 * the notice reads the device storage as well.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { setCustomerFeatureFlags, setPhoneNumberUpdatedDate } from '#/core/state/appSlice';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { getItem, setItem } from '#/core/storage/storage';
import { loadAndIncrementLoginCounts } from '#/domain/content/marketing/loadAndIncrementLoginCounts';
import { setCurrentStagingProfile } from '#/domain/customer/customerSlice';
import { getResumeStep } from '#/domain/offboarding/stepActions';
import { createTestStore } from '#testing/createTestStore';
import { checkIfReasonIsNeeded } from './general/consents/marketingChannels';
import { sendContactOtp } from './profile/contact/contactActions';
import { checkIfShowPhoneNumberUpdatedToolbox, checkPhoneNumberUpdatedDate } from './profile/details/phoneNumberNotice';
import { pickReasonInputError } from './profile/tax/pickReasonInputError';

// The last two rows mark the upper border: 255 characters pass and 256 don't.
test.each([
  ['a', 'common.textInput.minCharacters'],
  ['12345 a', 'common.textInput.minCharacters'],
  ['無', 'common.errors.nonEnglishCharacter'],
  ['a'.repeat(255), ''],
  ['a'.repeat(256), 'common.textInput.maxCharacters'],
])('the reason %.10s… gives "%s"', (reason, error) => {
  // The translator hands back its key, so the test compares keys and survives a change of wording.
  expect(pickReasonInputError(reason, (key) => key)).toBe(error);
});

// A reason is due when a channel that is on at the bank is off or absent on screen. Switching one
// on, as in the last row, needs none, and neither does a bank that has no consents on record.
test.each([
  [{ push: false }, undefined, false],
  [{ push: false }, { push: true }, true],
  [{}, { directMail: true }, true],
  [{ push: true }, { push: false }, false],
])('with %j on screen and %j at the bank, a reason is needed: %s', (currentConsents, consentsFromBE, isNeeded) => {
  expect(checkIfReasonIsNeeded({ currentConsents, consentsFromBE })).toBe(isNeeded);
});

// The order matters: a missing reason comes first even if the card is already blocked, and only
// then does the card decide the step.
test.each([
  [{ reason: null, hasCardBlocked: true }, 'REASONS'],
  [{ reason: {} }, 'BLOCK_CARD'],
  [{ reason: {}, hasCardBlocked: true }, 'REQUIREMENTS'],
])('the closure %j resumes at %s', (offboarding, step) => {
  expect(getResumeStep(offboarding)).toBe(step);
});

describe('the notice of a changed phone number', () => {
  // The table is built while the tests are collected, so each time is slightly older when its test
  // runs. That leaves 119 minutes almost a minute to spare, and puts 120 at the limit or just past
  // it.
  const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

  test.each([
    ['119 minutes', minutesAgo(119), true],
    ['two hours', minutesAgo(120), false],
    ['an unreadable time', 'yesterday', false],
  ])('after %s', async (_, date, isKept) => {
    const store = createTestStore();
    await setItem(AsyncStorageKeys.PHONE_NUMBER_UPDATED_DATE, date);
    await store.dispatch(checkPhoneNumberUpdatedDate());
    expect(store.getState().app.phoneNumberUpdatedDate).toBe(isKept ? date : null);
    expect(await getItem(AsyncStorageKeys.PHONE_NUMBER_UPDATED_DATE)).toBe(isKept ? date : null);

    // The check above has cleared an outdated date from the state, so it is put back to try the
    // second check by itself.
    store.dispatch(setPhoneNumberUpdatedDate(date));
    expect(store.dispatch(checkIfShowPhoneNumberUpdatedToolbox(date))).toBe(isKept);
    expect(store.getState().app.phoneNumberUpdatedDate).toBe(isKept ? date : null);
  });
});

test('logins count from zero, only under their flag, and the count outlasts a logout', async () => {
  const store = createTestStore();
  const counts: number[] = [];
  for (const enabled of [false, true, true, true]) {
    store.dispatch(resetStateAfterLogout());
    store.dispatch(setCustomerFeatureFlags({ mgm_dashboard_pill: { enabled } }));
    await store.dispatch(loadAndIncrementLoginCounts());
    counts.push(store.getState().marketing.loginCounts.mgmAnimatedPill);
  }
  // The first 0 is the login with the flag off, and the second is the first one that counts. Had
  // the login without the flag counted too, the list would read 0, 1, 2, 3.
  expect(counts).toEqual([0, 0, 1, 2]);
});

test('a new code forgets the change that an earlier one staged', async () => {
  const store = createTestStore();
  // Staged first, so that the null at the end can only come from asking for a code.
  store.dispatch(setCurrentStagingProfile({ id: 'staged', email: 'old@example.com' }));
  jest.spyOn(apolloClient, 'mutate').mockResolvedValue({ data: { sendContactOtp: { otpResendRateInSeconds: 60 } } });
  await store.dispatch(sendContactOtp({ email: 'new@example.com' }));
  expect(store.getState().customer.currentStagingProfile).toBeNull();
});
