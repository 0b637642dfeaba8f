import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { createTestStore } from '#testing/createTestStore';
import { setNewPassword, submitVideoOtp } from './actions';
import { getPresentableAuthenticatorChoices } from './getPresentableAuthenticatorChoices';

const treeReply = (value: unknown) => ({
  authId: 'journey',
  callbacks: [{ type: 'ChoiceCallback', output: [{ name: 'prompt' }, { name: 'choices', value }], input: [] }],
});

const OFFERED = ['CsVideo', 'SmsOtp', 'Voice', 'ADoSFace'];

test.each([
  ['ForgeRock', treeReply(OFFERED)],
  ['Keycloak', { chooseAuthenticationFactor: OFFERED }],
])('%s: only the selfie and the video call are shown, in the journey’s order', (_, reply) => {
  expect(getPresentableAuthenticatorChoices(reply)).toEqual(['CsVideo', 'ADoSFace']);
});

test('choices that are no list are a failure, not an empty page', () => {
  expect(() => getPresentableAuthenticatorChoices(treeReply('CsVideo'))).toThrow('expected to be array');
});

test.each([
  ['a code without the call’s tokens', submitVideoOtp('123456'), AuthAppErrorCodes.initializeForgotPasswordFailed],
  ['a passcode without a verification', setNewPassword('802461'), OAuthErrorCodes.NoOAuthData],
])('%s is refused on the phone, and nothing stays loading', async (_, action, errorCode) => {
  const store = createTestStore();
  await expect(store.dispatch(action)).rejects.toMatchObject({ errorCode });
  expect(store.getState().auth.isLoadingApi).toBe(false);
});
