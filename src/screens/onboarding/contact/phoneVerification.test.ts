/*
 * Checks that submitting the contact step again doesn't send a second code to the same number,
 * while a changed number gets one. It runs the real thunk on a test store with the Apollo client
 * mocked, and counts the phone number mutations.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { setOtpSentAt } from '#/core/state/appSlice';
import { setOnboardingState } from '#/domain/onboarding/onboardingSlice';
import { createTestStore } from '#testing/createTestStore';
import { SetOnboardingPhoneNumberDocument } from './contact.generated';
import { sendOtpToPhoneNumber } from './phoneVerification';

test.each([
  ['the same number gets no second code', false, 0],
  ['a changed number gets its own', true, 1],
])('just after a code was sent, %s', async (_, phoneNumberWasChanged, codes) => {
  const { dispatch } = createTestStore();
  dispatch(setOnboardingState('NICKNAME_EMAIL_PHONE', []));
  dispatch(setOtpSentAt(new Date()));
  // One answer serves both mutations, so it carries the fields of each.
  const data = { setOnboardingContact: { invitationCodes: [] }, setOnboardingPhoneNumber: true };
  // The spy is shared by both rows, so the calls of the earlier one are cleared before counting.
  const mutate = jest.spyOn(apolloClient, 'mutate').mockClear().mockResolvedValue({ data });
  const contact = { nickname: 'Yan', email: 'yan@example.com', invitationCode: '', invitationCodeForSelection: '' };
  const phone = { unverifiedCountryCode: '+852', unverifiedCountryCodeISO2: 'HK', unverifiedPhoneNumber: '61234567' };
  await dispatch(sendOtpToPhoneNumber({ ...contact, ...phone, phoneNumberWasChanged }));
  // The contact mutation goes out in both cases and has to be filtered out.
  const sent = mutate.mock.calls.filter(([{ mutation }]) => mutation === SetOnboardingPhoneNumberDocument);
  expect(sent).toHaveLength(codes);
});
