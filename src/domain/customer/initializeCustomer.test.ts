/*
 * Runs `initializeCustomer` against a real test store and checks the customer state that a login
 * leaves behind. The table pins the order of urgency: its cases offer competing tasks and expect a
 * single winner, and `isAppUseRestrictedSelector` is checked on the same state. A second test logs
 * in and out again to show what the reset keeps.
 */
import { resetStateAfterLogout } from '#/core/state/actionHelpers';
import { createTestStore } from '#testing/createTestStore';
import type { CustomerState } from './customerSlice';
import { type CustomerAtLogin, initializeCustomer } from './initializeCustomer';
import { isAppUseRestrictedSelector } from './selectors';

/**
 * None of these has a `confirmedAt`, which is what makes them open; the retake case adds a
 * confirmed copy to show that it is passed over.
 */
const dormancy = { id: 'd', source: 'DORMANCY' } as const;
const retake = { id: 'r', source: 'RETAKE' } as const;
const address = { id: 'a', source: 'ADDRESS_CLEANSING' } as const;
const required = { isRequired: true };

/**
 * `task` lists just the fields that differ from the initial state after the login, so an empty
 * object means that no task was raised.
 */
const cases: [name: string, customer: CustomerAtLogin, task: Partial<CustomerState>, isRestricted: boolean][] = [
  [
    'nothing to do',
    { personalDetailsConfirmations: null, emailVerificationRequirements: { isRequired: false } },
    {},
    false,
  ],
  [
    'dormancy before all else',
    { phoneNumber: null, personalDetailsConfirmations: [retake, dormancy] },
    { personalDetailsConfirmationDormancyAccount: dormancy },
    true,
  ],
  [
    'the last open retake',
    {
      personalDetailsConfirmations: [
        { ...retake, id: 'older' },
        retake,
        { ...retake, id: 'done', confirmedAt: '2026-01-01T00:00:00Z' },
        { id: 'no source' },
      ],
    },
    { personalDetailsConfirmationRetakeApplication: retake },
    true,
  ],
  [
    'an empty phone number as a missing one',
    { phoneNumber: { number: '' }, phoneNumberInvalid: true },
    { forcePhoneNumberUpdate: true },
    true,
  ],
  [
    'the phone before the e-mail',
    { phoneNumberInvalid: true, emailInvalid: true },
    { forcePhoneNumberVerification: true },
    true,
  ],
  [
    'a new e-mail before its verification',
    { emailInvalid: true, emailVerificationRequirements: required },
    { forceEmailUpdate: true },
    true,
  ],
  [
    'the verification before the address',
    { emailVerificationRequirements: required, personalDetailsConfirmations: [address] },
    { forceEmailVerification: true, emailVerificationRequirements: required },
    true,
  ],
  [
    'the address, which restricts nothing',
    { personalDetailsConfirmations: [address] },
    { personalDetailsConfirmationAddressCleansing: address },
    false,
  ],
];

test.each(cases)('a login raises %s', async (_, customer, task, isRestricted) => {
  const store = createTestStore();
  const before = store.getState().customer;
  // The spread comes second, so a case can replace this number with null or an empty one. Without
  // the default, a case that says nothing of the phone would end in `forcePhoneNumberUpdate`
  // before its e-mail or address was looked at.
  await store.dispatch(initializeCustomer({ phoneNumber: { number: '55500101' }, ...customer }));

  // Comparing the whole slice also catches a second task raised beside the expected one.
  expect(store.getState().customer).toEqual({ ...before, ...task });
  expect(isAppUseRestrictedSelector(store.getState())).toBe(isRestricted);
});

test('only the nickname outlives a logout', async () => {
  const store = createTestStore();
  const before = store.getState().customer;
  // No phone number is given, so this login raises a task as well, and the logout has more than
  // one field to clear.
  await store.dispatch(initializeCustomer({ nickname: 'Henry', idIssuingCountry: 'CN' }));
  expect(store.getState().customer).toMatchObject({ isCnidHolder: true, forcePhoneNumberUpdate: true });

  store.dispatch(resetStateAfterLogout());
  expect(store.getState().customer).toEqual({ ...before, nickname: 'Henry' });
});
