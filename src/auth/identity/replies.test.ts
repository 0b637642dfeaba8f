import { Logger } from '#/core/log/Logger';
import { httpClient } from '#/platform/http/httpClient';
import { handleFRResponse } from './forgeRock/replyRules';
import { exchangeTokenIdForAuthorizationCode } from './forgeRock/tokenRequests';
import { extractDaonResponse, getChallengeResponseCode, setValuesForFields } from './forgeRock/treeReply';
import { Keycloak } from './keycloak/Keycloak';
import { formatResponseForErrorHandling, getAuthStatusCodeFromResponse, handleReponse } from './keycloak/replyRules';
import { newJourneyUrl, requireChallenge } from './keycloak/steps';
import { OAuthErrorCodes } from './OAuthErrorCodes';
import { getAuthenticateUrl, getKeycloakAuthUrl } from './urls';

// What the local bank never sends, but the real identity provider may.

function thrownBy(run: () => unknown): unknown {
  try {
    return run();
  } catch (error) {
    return error;
  }
}

afterEach(() => jest.restoreAllMocks());

describe('ForgeRock', () => {
  const withFidoRecord = (record: object) => ({
    authId: 'running-journey',
    callbacks: [
      { output: [{ value: 'fidoResponse' }], input: [{ value: '' }] },
      { output: [{ value: JSON.stringify(record) }] },
    ],
  });

  it.each([
    [
      { fidoResponseCode: '0', otpResendRateInSeconds: '60' },
      { fidoResponseCode: undefined, otpResendRateInSeconds: 60 },
    ],
    [
      { fidoAuthResponse: 'auth', fidoRegistrationResponse: 'reg', fidoResponseCode: '7' },
      { fidoResponse: 'auth', fidoResponseCode: 7 },
    ],
    [
      {
        fidoAuthResponse: 'outer',
        fidoResponseCode: '7',
        authenticationRequest: { fidoAuthenticationResponse: 'inner' },
      },
      { fidoResponse: 'inner', fidoResponseCode: undefined },
    ],
  ])('reads the refusal %j', (additionalProperties, internalData) => {
    const failureUrl = JSON.stringify({ code: 'ERR_NEW', additionalProperties });
    const error = thrownBy(() => handleFRResponse({ detail: { failureUrl } }, 401));
    expect(error).toMatchObject({ errorCode: OAuthErrorCodes.Generic, additionalData: { errorCode: 'ERR_NEW' } });
    expect(error).toHaveProperty('internalData', expect.objectContaining(internalData));
  });

  it.each([
    ['https://id.example/authorize', OAuthErrorCodes.MissingRedirectUri, /^No redirect URI/],
    ['https://id.example/callback', OAuthErrorCodes.NoAuthCode, /^No code returned/],
    ['https://id.example/callback?code=c&error=denied', OAuthErrorCodes.NoAuthCode, /redirect uri\. null$/],
  ])('takes no code from %s', async (url, errorCode, debugMessage) => {
    jest.spyOn(httpClient, 'get').mockResolvedValue({ status: 302, url, text: '' });
    await expect(exchangeTokenIdForAuthorizationCode('https://id.example/authorize', 'session')).rejects.toMatchObject({
      errorCode,
      debugMessage: expect.stringMatching(debugMessage),
    });
  });

  it('answers by own fields only, and leaves the step that the store holds as it was', () => {
    const step = {
      callbacks: ['otpCode', 'toString'].map((value) => ({ output: [{ value }], input: [{ value: 'before' }] })),
    };
    const answersOf = ({ callbacks }: ReturnType<typeof setValuesForFields>) =>
      callbacks.map(({ input }) => input?.[0]?.value);
    expect(answersOf(setValuesForFields(step, { otpCode: '1' }))).toEqual(['1', 'before']);
    expect(answersOf(step)).toEqual(['before', 'before']);
  });

  it('takes a FIDO code of 0 for none', () => {
    const step = withFidoRecord({ fidoRegistrationResponseCode: 0 });
    expect(thrownBy(() => getChallengeResponseCode(step))).toMatchObject({ errorCode: OAuthErrorCodes.MissingData });
  });

  it('logs the shape of an unreadable registration result, but nothing that is in it', () => {
    const log = jest.spyOn(Logger, 'error').mockImplementation();
    const step = withFidoRecord({ fidoRegistrationResponse: 'signed-data', fidoRegistrationResponseCode: '' });
    expect(() => extractDaonResponse(step)).toThrow('Cannot extract Daon FIDO response');
    expect(JSON.stringify(log.mock.calls)).toContain('fidoRegistrationResponse');
    expect(JSON.stringify(log.mock.calls)).not.toMatch(/running-journey|signed-data/);
  });

  it.each([
    ['DeviceRebindingV7', /authIndexValue=acr1&.*scope=read%20profile%20openid$/],
    ['Unknown', /authIndexValue=ForgotPasswordV2&.*&noSession=true$/],
    [undefined, /authIndexValue=ForgotPasswordV2&/],
    ['', /acrTreeName undefined/],
  ])('addresses the service %p, given a fall-back', (service, expected) => {
    expect(String(thrownBy(() => getAuthenticateUrl(service, 'ForgotPasswordV2')))).toMatch(expected);
  });
});

describe('Keycloak', () => {
  it('passes a FIDO refusal on while the SDK waits, and raises it on a closing post', () => {
    const body = {
      errorCode: 'ERR_IDX',
      actionUri: '/again',
      registrationRequest: 'reg',
      passcodeAuthenticationRequest: 'auth',
    };
    expect(handleReponse(body)).toMatchObject({ fidoResponseData: 'auth', fidoResponseCode: 0 });
    expect(Keycloak.actionUrl).toBe('/again');
    expect(() => formatResponseForErrorHandling({ status: 200, url: '', text: JSON.stringify(body) })).toThrow();
  });

  it('goes on where a refusal has left a journey that is put aside for others', () => {
    const runAnother = () => {
      newJourneyUrl('https://id.example/auth');
      Keycloak.actionUrl = '/other';
    };
    const resumed = () => {
      Keycloak.resume();
      return Keycloak.actionUrl;
    };
    newJourneyUrl('https://id.example/auth');
    Keycloak.actionUrl = '/first';
    Keycloak.suspend();

    runAnother();
    expect(resumed()).toBe('/first');
    thrownBy(() => handleReponse({ errorCode: OAuthErrorCodes.IncorrectPhoneOtp, actionUri: '/second-try' }));
    expect(resumed()).toBe('/second-try');
    runAnother();
    expect(resumed()).toBe('/second-try');
  });

  it.each([
    [[], 1200],
    [[{ id: 'com.daon.authStatusCode', data: '2001' }], 2001],
    [[{ id: 'com.daon.authStatusCode', data: '' }], undefined],
  ])('reads the status of a FIDO answer with the extensions %j', (exts, expected) => {
    expect(getAuthStatusCodeFromResponse([{ header: { exts } }])).toBe(expected);
  });

  it('leaves out of a start address what was not given', () => {
    expect(getKeycloakAuthUrl('https://id.example/auth')).not.toMatch(/acr_values|korvel-auth-journey|code_challenge=/);
  });
});

test('a Keycloak registration takes its own request, not the verdict on the step before', () => {
  const step = { fidoResponseData: 'the verdict', registrationRequest: 'the request' };
  expect([requireChallenge(step, true), requireChallenge(step)]).toEqual(['the request', 'the verdict']);
});
