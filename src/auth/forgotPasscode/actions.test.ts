import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonService } from '#/auth/authenticator/DaonService';
import { OAuthErrorCodes } from '#/auth/identity/OAuthErrorCodes';
import { logoutCustomer } from '#/auth/session/logoutCustomer';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { ErrorService } from '#/core/errors/ErrorService';
import { prompts } from '#/platform/authenticator/standIn/prompts';
import { httpClient } from '#/platform/http/httpClient';
import { bindAs } from '#testing/bindAs';
import { createTestStore } from '#testing/createTestStore';
import { withLocalBank } from '#testing/localBank';
import { setNewPassword, startForgotPassword, startForgotPasswordSelfieVerification, submitVideoOtp } from './actions';
import { getPresentableAuthenticatorChoices } from './getPresentableAuthenticatorChoices';

const bank = withLocalBank();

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

test.each([
  ['the connection breaks', () => Promise.reject(new Error('The connection broke')), [true]],
  ['the app is closed', () => new Promise<never>(() => {}), [false, true]],
])('a selfie still resets the passcode after %s before the bank has its key', async (_, breakOff, outcomes) => {
  const store = await bindAs(bank, 'ada');
  await store.dispatch(logoutCustomer());
  jest.spyOn(ErrorService, 'handleErrors').mockImplementation();
  await store.dispatch(startForgotPassword());
  const leaveCamera = prompts.subscribe(() => {
    const prompt = prompts.getCurrent();
    if (prompt?.kind === 'selfie' && !prompt.isChecking) prompt.submit('picture');
  });
  const takeSelfie = () => store.dispatch(startForgotPasswordSelfieVerification((key) => key));

  const { post } = httpClient;
  const brokenOff = new Promise<void>((resolve) => {
    jest.spyOn(httpClient, 'post').mockImplementation(async (...args) => {
      const face = await DaonService.getSupportedAuthenticator(AuthenticatorName.ADOS_FACE);
      if (!face?.isRegistered) return post(...args);
      resolve();
      return breakOff();
    });
  });
  await Promise.race([takeSelfie(), brokenOff]);
  jest.mocked(httpClient.post).mockRestore();

  for (const outcome of outcomes) expect(await takeSelfie()).toBe(outcome);
  leaveCamera();
  jest.restoreAllMocks();
});
