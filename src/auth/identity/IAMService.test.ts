/*
 * Drives the identity service through whole journeys against a local practice bank: binding a
 * phone, logging in, resetting a passcode, stepping up, renewing and revoking tokens. The first
 * block runs once for each setting of enableKeycloak, and the later tests cover behaviour tied to
 * one setting. The helpers build on one another, from the first factor over the SMS code to a
 * bound phone, and hand each step's answer to the next. The tests share one bank, one SDK, one
 * cookie store and one options object, so they depend on the reset that runs before each of them.
 */
import { authenticateAsync } from 'expo-local-authentication';
import { AuthenticatorName } from '#/auth/authenticator/constants';
import { DaonErrorCodes, getRetriesRemaining } from '#/auth/authenticator/DaonErrorCodes';
import { DaonService, daonEventEmitter } from '#/auth/authenticator/DaonService';
import { Login } from '#/auth/login/Login';
import { config } from '#/core/config/config';
import { FrontendErrorCodes } from '#/core/errors/AppError';
import { apolloClient } from '#/core/graphql/apolloClient';
import { Logger } from '#/core/log/Logger';
import { prompts } from '#/platform/authenticator/standIn/prompts';
import { toBase64 } from '#/platform/crypto/encoding';
import { md5 } from '#/platform/crypto/md5';
import { cookieStore } from '#/platform/http/cookieStore';
import { remoteLog } from '#/platform/remoteLog/remoteLog';
import { setConfig, withLocalBank } from '#testing/localBank';
import { CAST, CAST_PASSCODE } from '../../../bank/customer/cast';
import { createPracticeClient } from '../../../bank/practice/client';
import { AuthMode, LoginMethod } from './constants';
import { enrollFidoWithCis } from './enrollFidoWithCis';
import { IAMService } from './IAMService';
import { onDevLogin } from './keycloak/devLogin';
import { KeycloakService } from './keycloak/KeycloakService';
import { OAuthCommon } from './OAuthCommon';
import { OAuthErrorCodes } from './OAuthErrorCodes';
import { getOfferedFactors, isVideoCallRequired } from './offeredFactors';
import { revokeSSOToken, revokeTokens } from './revocation';
import { parseAcrFromIdToken, parseCustomerIdFromIdToken } from './tokens';
import type { SdkResolver, SessionTokens } from './types';

const bank = withLocalBank();
/**
 * A function rather than a constant, so that bank.url is read when a helper runs and not while the
 * module loads.
 */
const practice = () => createPracticeClient(bank.url);

const { id: customerId, idCardNumber } = CAST.ada;
const NEW_PASSCODE = '135792';
const PREFIX = 'attempt';
/**
 * The ordinary resolver that answers the server's requests to the SDK. Tests that need a fault or
 * a forged answer wrap it and pass the wrapper in its place.
 */
const sdk = DaonService.getAdosServerDataFromListener;
/**
 * Shared by the tests and changed in one place: the hook before each test fills in daonDeviceId. A
 * test that needs other values spreads a copy, so that its change does not leak into the next
 * test.
 */
const options = {
  customerId,
  authRequestIdPrefix: PREFIX,
  tmxSessionId: 'risk',
  webSessionId: '000001',
  ipAddress: '192.0.2.1',
  daonDeviceId: '',
};

/**
 * Matches on the error code alone and ignores other fields, so it fits both thrown errors and the
 * extensions of a GraphQL error.
 */
const refusedWith = (errorCode: string) => expect.objectContaining({ errorCode });
/**
 * Turns a rejection into a value, so that several checks can look at the same error. A promise
 * that succeeds gives undefined, which then fails those checks. The handler is attached at once,
 * so a promise that is awaited much later causes no unhandled rejection.
 */
const failureOf = (promise: Promise<unknown>) =>
  promise.then(
    () => undefined,
    (error: unknown) => error,
  );
const isRegistered = async (name: AuthenticatorName) =>
  (await DaonService.getSupportedAuthenticator(name))?.isRegistered;

/**
 * Does not throw on a GraphQL error: the caller gets the extensions of the first one as error, or
 * undefined when there is none. Tests can therefore check a refusal and a success in the same way.
 */
async function graphql(token: string, query: string, variables?: object) {
  const response = await fetch(`${bank.url}/graphql`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', authorization: `Bearer ${token}` },
    body: JSON.stringify({ query, variables }),
  });
  const { data, errors } = await response.json();
  return { data, error: errors?.[0].extensions };
}

/**
 * Gives undefined when the bank names no customer for the token, so the tests use it both to show
 * whose token it is and to show that a token has stopped working.
 */
const ownerOf = async (token: string) => (await graphql(token, '{ customer { id } }')).data?.customer?.id;

async function agentsCode() {
  await practice().scenario('ada', 'video-code');
  return practice().latestCode();
}

/** The next post that is made while the SDK waits runs into the fault. */
const breakingInFlight =
  (kind: 'drop' | 'nonsense' | 'empty'): SdkResolver =>
  async (request) => {
    // The fault is armed when the journey hands over its SDK request, so the calls that led there
    // still pass. The config is read here, inside the resolver, because the setting changes
    // between runs and so does the path that carries the SDK's answer.
    await practice().addFault({ kind, operation: config.enableKeycloak ? '/login-actions' : '/am/json/authenticate' });
    return sdk(request);
  };

/**
 * The answer to the first call is dropped; what comes back is the second answer, with the choices
 * for the next factor.
 */
async function passFirstFactor(passcode = CAST_PASSCODE) {
  await IAMService.onRebindingFetchFirstFactor(idCardNumber, options);
  return IAMService.onRebindingValidateHKIDAndPasscode(idCardNumber, passcode, sdk, options);
}

async function requestSmsCode() {
  const { response } = await IAMService.onRebindingSmsOtpRequest(await passFirstFactor(), PREFIX);
  return {
    step: response,
    // Stays tied to the answer of the first request, also after a resend. One verify can therefore
    // be tried with a wrong code, an expired one and the newest one in turn.
    verify: (code: string) => IAMService.onRebindingSmsOtpVerification(response, code, PREFIX, sdk),
  };
}

/**
 * The full set-up for tests that need a bound phone. A journey can end its SMS step without a
 * token, as it does after a selfie, and the throw then stops the test here instead of letting an
 * empty session cause a puzzling failure later.
 */
async function bindPhone(): Promise<SessionTokens> {
  const { verify } = await requestSmsCode();
  const { token } = await verify(await practice().latestCode());
  if (!token) throw new Error('The journey asked for more.');
  return token;
}

/**
 * Resolves a new silent challenge for each login, so that no attempt reuses the answer of an
 * earlier one. The resolver can be replaced to disturb the part in which the server waits for the
 * SDK.
 */
async function logIn(passcode: string, resolver = sdk) {
  const daonSilentResponse = await Login.resolveLocalSilentChallenge();
  return IAMService.onLogin(LoginMethod.PASSCODE, { daonSilentResponse }, resolver, passcode, options);
}

async function logInByFingerprint() {
  const daonSilentResponse = await Login.resolveLocalSilentChallenge();
  const daonFidoResponse = await Login.resolveLocalFidoChallenge(LoginMethod.TOUCH);
  return IAMService.onLogin(LoginMethod.TOUCH, { daonSilentResponse, daonFidoResponse }, sdk, undefined, options);
}

async function takeForgotPasscodeCall(code: string) {
  // The call itself runs under a pre-registration token.
  const { idToken, accessToken } = await IAMService.onPreregistration('risk');
  return IAMService.onForgotPasscodeCSVideoVerification(code, { ...options, idToken, accessToken });
}

/**
 * The phone gives its silent response before the call starts, so a phone that the bank has unbound
 * fails here and not at the new passcode. The agent's code is fetched after that step, and the
 * returned value is what setting the new passcode needs.
 */
async function passForgotPasscodeVideoCall() {
  await IAMService.onForgotPasscodeFetchAvailableFactor(options, await Login.resolveLocalSilentChallenge());
  return takeForgotPasscodeCall(await agentsCode());
}

/**
 * Registers a face for the customer of the token in three moves: the bank creates a challenge, the
 * SDK answers it with the help of upload, and the answer goes back to the bank under the same
 * challenge id. It needs the person in front of the camera to pose, or no capture reaches upload.
 */
async function setUpSelfie(token: string) {
  const created = await graphql(
    token,
    'mutation { createSelfieRegistration { id: fidoRegistrationChallengeId fidoRegistrationRequest } }',
  );
  const { id, fidoRegistrationRequest } = created.data.createSelfieRegistration;

  async function upload(capture: string) {
    const fileData = {
      fileName: 'selfieFile.txt',
      fileType: 'text/plain',
      fileSize: capture.length,
      fileMd5: toBase64(md5(capture)),
    };
    const { data } = await graphql(
      token,
      'mutation ($data: CreateSelfieUploadFormInput!) { form: createSelfieUploadForm(data: $data) { uploadId uploadLink formData { key value } } }',
      { data: { fileData, registrationChallengeId: id } },
    );
    // Builds one part of a multipart body by hand. The line breaks must be CRLF, and the blank
    // line divides the header from the content. Each part opens with two dashes and the boundary,
    // and the body closes with the boundary between two pairs of dashes.
    const part = (disposition: string, content: string) =>
      `--next-part\r\nContent-Disposition: form-data; ${disposition}\r\n\r\n${content}\r\n`;
    const fields: { key: string; value: string }[] = data.form.formData;
    await fetch(data.form.uploadLink, {
      method: 'POST',
      headers: { 'content-type': 'multipart/form-data; boundary=next-part' },
      body: `${fields.map(({ key, value }) => part(`name="${key}"`, value)).join('')}${part('name="file"; filename="selfieFile.txt"', capture)}--next-part--\r\n`,
    });

    // The aliases rename the bank's fields to the names that verifyAdosData is given, so the
    // status answer can be passed on without mapping.
    const poll = () =>
      graphql(
        token,
        'mutation ($input: SelfieUploadStatusInput!) { status: selfieUploadStatus(input: $input) { fidoResponse { challengeResponseData: fidoRegistrationResponse challengeResponseCode: fidoResponseCode } } }',
        { input: { fileId: data.form.uploadId, registrationChallengeId: id } },
      );
    // The first answer is thrown away and the second goes to the SDK, so the test counts on the
    // bank having its verdict by the second poll.
    await poll();
    DaonService.verifyAdosData((await poll()).data.status.fidoResponse);
  }

  const fidoRegistrationResponse = await OAuthCommon.resolveADoSRegistrationChallenge(
    AuthenticatorName.ADOS_FACE,
    fidoRegistrationRequest,
    upload,
  );
  daonEventEmitter.releaseEventListener();
  await graphql(
    token,
    'mutation ($input: CompleteRegistrationInput!) { completeSelfieRegistration(input: $input) { fidoResponseCode } }',
    {
      input: { fidoRegistrationChallengeId: id, fidoRegistrationResponse },
    },
  );
}

let person: 'poses' | 'walksAway';

// Plays the customer for every selfie prompt in these tests. It is subscribed once, when the
// module loads, and reads person at the moment of the prompt, so a test has to set person before
// it starts the selfie.
prompts.subscribe(() => {
  const prompt = prompts.getCurrent();
  // The listener can be called again while a picture is being checked. Without the isChecking test
  // it would submit a second picture, or cancel, in the middle of that check.
  if (prompt?.kind !== 'selfie' || prompt.isChecking) return;
  if (person === 'poses') prompt.submit('picture');
  else prompt.cancel();
});

// The order matters. Spies are undone first, so that the set-up itself runs on the real fetch. The
// bank and the SDK's keys are then both emptied, as a key left on one side alone would belong to
// no binding. The device id is read last, after the SDK has started, and goes into the shared
// options.
beforeEach(async () => {
  jest.restoreAllMocks();
  person = 'poses';
  cookieStore.clearAll();
  await practice().reset();
  await DaonService.init();
  await DaonService.deregisterAllAuthenticators();
  options.daonDeviceId = (await DaonService.getDeviceStatus()).deviceId;
});

describe.each([
  ['ForgeRock', false],
  ['Keycloak', true],
])('against %s', (_, enableKeycloak) => {
  // Jest runs the hook at file level before this one, so the common set-up there must not count on
  // this flag being in place.
  beforeEach(() => setConfig({ enableKeycloak }));

  describe('binding a phone', () => {
    it('takes the passcode and an SMS code, after which the passcode logs in', async () => {
      const first = await IAMService.onRebindingFetchFirstFactor(idCardNumber, options);
      expect(first).toMatchObject({
        firstFactorChoicesList: ['ADoS', 'ADoSFace', 'CsVideo'],
        isCSVideoRequired: false,
      });

      const choices = await IAMService.onRebindingValidateHKIDAndPasscode(idCardNumber, CAST_PASSCODE, sdk, options);
      expect(getOfferedFactors(choices)).toEqual(['SmsOtp', 'ADoSFace']);
      const { response, resendRateInSeconds } = await IAMService.onRebindingSmsOtpRequest(choices, PREFIX);
      expect(resendRateInSeconds).toBe(90);
      const { token } = await IAMService.onRebindingSmsOtpVerification(
        response,
        await practice().latestCode(),
        PREFIX,
        sdk,
      );

      expect(parseCustomerIdFromIdToken(token?.idToken ?? '')).toBe(customerId);
      // Binding has to leave both keys behind, because logIn answers a silent challenge first and
      // the passcode challenge after it.
      expect([await isRegistered('SILENT'), await isRegistered('PASSCODE_SRP')]).toEqual([true, true]);
      const { authResponseWithToken } = await logIn(CAST_PASSCODE);
      expect(parseAcrFromIdToken(authResponseWithToken.idToken)).toBe('acr1');
      expect(await ownerOf(authResponseWithToken.accessToken)).toBe(customerId);
    });

    it('refuses an unknown identity number', async () => {
      await expect(IAMService.onRebindingFetchFirstFactor('Z683365(5)', options)).rejects.toEqual(
        refusedWith(OAuthErrorCodes.NoAvailableAuthenticators),
      );
    });

    it('counts a wrong passcode, keeps no key for it, and lets the customer try again', async () => {
      // Five wrong passcodes lock the key, so one failure leaves 4. The second try below goes
      // straight to the passcode without fetching the factors again, which shows that the failure
      // has not ended the journey.
      const failure = await failureOf(passFirstFactor('111111'));
      expect(failure).toEqual(refusedWith(DaonErrorCodes.IncorrectPasscode));
      expect(getRetriesRemaining(failure)).toBe(4);
      expect(await isRegistered('PASSCODE_SRP')).toBe(false);

      const choices = await IAMService.onRebindingValidateHKIDAndPasscode(idCardNumber, CAST_PASSCODE, sdk, options);
      expect(getOfferedFactors(choices)).toContain('SmsOtp');
    });

    it('tells a wrong code, an early resend and an expired code apart, and takes the newest code', async () => {
      const { step, verify } = await requestSmsCode();
      const firstCode = await practice().latestCode();
      await expect(verify('wrong!')).rejects.toEqual(refusedWith(OAuthErrorCodes.IncorrectPhoneOtp));

      await practice().advanceClock({ seconds: 30 });
      // Of the 90 seconds between two codes, 30 have passed, so about 60 remain. A precision of -1
      // accepts a difference below 5, here anything between 53 and 63, which leaves room for the
      // time that the calls take.
      const tooSoon = await failureOf(IAMService.onRebindingSmsOtpResend(step, PREFIX));
      expect(tooSoon).toEqual(refusedWith(OAuthErrorCodes.ResendOtpRequestsRateReached));
      expect(tooSoon).toHaveProperty('internalData.otpResendRateInSeconds', expect.closeTo(58, -1));

      // Ten more minutes do two things: the first code expires, and the wait before a resend is
      // over. The journey itself lives on, so the same step can still ask for a new code.
      await practice().advanceClock({ minutes: 10 });
      await expect(verify(firstCode)).rejects.toEqual(refusedWith(OAuthErrorCodes.ExpiredOtp));

      await IAMService.onRebindingSmsOtpResend(step, PREFIX);
      expect((await verify(await practice().latestCode())).token).not.toBeNull();
    });

    it('goes on by SMS when the customer leaves the second-factor selfie', async () => {
      const choices = await passFirstFactor();
      // Set after the first factor and before the selfie. The same choices are used again for the
      // SMS below, so leaving the selfie must neither use them up nor leave a prompt open.
      person = 'walksAway';
      await expect(IAMService.onRebindingSelfieVerification(choices, PREFIX, sdk)).rejects.toEqual(
        refusedWith(DaonErrorCodes.UserCancelAction),
      );
      expect(prompts.getCurrent()).toBeNull();

      const { response } = await IAMService.onRebindingSmsOtpRequest(choices, PREFIX);
      const { token } = await IAMService.onRebindingSmsOtpVerification(
        response,
        await practice().latestCode(),
        PREFIX,
        sdk,
      );
      expect(token).not.toBeNull();
    });

    it('asks for a new passcode after a selfie, and refuses an easy one', async () => {
      await IAMService.onRebindingFetchFirstFactor(idCardNumber, options);
      const takeSelfie = () => IAMService.onRebindingSelfieFirstFactor(idCardNumber, sdk, options);
      // The scenario spoils a single selfie: the next one succeeds although nothing sets the
      // scenario back.
      await practice().scenario('ada', 'selfie-stranger');
      await expect(takeSelfie()).rejects.toEqual(refusedWith(DaonErrorCodes.VERIFY_FACE_FAILED));

      const choices = await takeSelfie();
      expect(getOfferedFactors(choices)).toEqual(['SmsOtp']);
      const { response } = await IAMService.onRebindingSmsOtpRequest(choices, PREFIX);
      const { token, oAuthData } = await IAMService.onRebindingSmsOtpVerification(
        response,
        await practice().latestCode(),
        PREFIX,
        sdk,
      );
      // The customer has not shown a passcode on this path, so the SMS step gives no token yet.
      // Its oAuthData carries the journey to the new passcode, and the refusal of an easy one
      // leaves that data usable for the next try.
      expect(token).toBeNull();

      const setPasscode = (passcode: string) =>
        IAMService.onRebindingSetNewPasscode(passcode, oAuthData ?? {}, sdk, options);
      await expect(setPasscode('123456')).rejects.toEqual(refusedWith(DaonErrorCodes.PasscodeTooSimple));
      await setPasscode(NEW_PASSCODE);
      await expect(logIn(CAST_PASSCODE)).rejects.toEqual(refusedWith(DaonErrorCodes.IncorrectPasscode));
      await logIn(NEW_PASSCODE);
    });

    it('says that the journey has expired, also when that shows while the SDK waits', async () => {
      await IAMService.onRebindingFetchFirstFactor(idCardNumber, options);
      const { oAuthData } = await IAMService.onRebindingCSVideoVerification(
        idCardNumber,
        await agentsCode(),
        sdk,
        options,
      );
      // The clock moves after the video call has been accepted, so the step for the new passcode
      // is the first to meet the expired journey.
      await practice().advanceClock({ minutes: 31 });
      await expect(IAMService.onRebindingSetNewPasscode(NEW_PASSCODE, oAuthData ?? {}, sdk, options)).rejects.toEqual(
        refusedWith(OAuthErrorCodes.AuthenticationSessionExpired),
      );
    });

    it('tells nobody but a dormant customer of their video call, and waits for it across the journey that the call needs', async () => {
      await practice().scenario('ada', 'dormant');
      // An identity number alone must not give away that the account is dormant, so the first
      // answer says that no call is needed. The requirement shows once the passcode has been
      // accepted.
      expect(await IAMService.onRebindingFetchFirstFactor(idCardNumber, options)).toMatchObject({
        isCSVideoRequired: false,
      });
      const choices = await passFirstFactor();
      expect(isVideoCallRequired(choices)).toBe(true);
      const kept = await IAMService.onRebindingSelfieVerificationWithoutSilentAuth(choices, PREFIX, sdk);

      // The returned tokens are not used. The call puts a second journey between the selfie and
      // the video call, and the selfie's fidoResponse, kept by the caller, must still be accepted
      // afterwards.
      await IAMService.onPreregistration('risk');
      const { token } = await IAMService.onRebindingCSVideoVerificationForElderlyDormantAccount(
        kept.fidoResponse,
        await agentsCode(),
        sdk,
        options,
      );
      expect(await ownerOf(token?.accessToken ?? '')).toBe(customerId);
    });

    it('does not enrol a phone for an existing customer by the id alone', async () => {
      await expect(IAMService.onOnboardingSilentAuthentication(options, AuthenticatorName.SILENT, sdk)).rejects.toEqual(
        refusedWith(OAuthErrorCodes.NoAvailableAuthenticators),
      );
    });

    it('enrols the phone of a new applicant, once', async () => {
      await practice().scenario('ben', 'new-applicant');
      // The first run registers the phone, so the second is refused with the same code that an
      // existing customer gets.
      const enrol = () =>
        IAMService.onOnboardingSilentAuthentication(
          { ...options, customerId: CAST.ben.id },
          AuthenticatorName.SILENT,
          sdk,
        );
      const { accessToken, idToken } = await enrol();
      expect([parseAcrFromIdToken(idToken), await ownerOf(accessToken), await isRegistered('SILENT')]).toEqual([
        'acr0',
        CAST.ben.id,
        true,
      ]);
      await expect(enrol()).rejects.toEqual(refusedWith(OAuthErrorCodes.NoAvailableAuthenticators));
    });
  });

  describe('on a bound phone', () => {
    let session: SessionTokens;
    beforeEach(async () => {
      session = await bindPhone();
    });

    it('locks the passcode after five wrong ones, until a video call has reset it', async () => {
      const failures = [];
      // Five wrong passcodes and then the right one. The fourth failure still leaves 1 try, the
      // fifth leaves 0 and reports the lock, and the sixth attempt is refused as locked although
      // its passcode is correct.
      for (const passcode of [...Array(5).fill('111111'), CAST_PASSCODE])
        failures.push(await failureOf(logIn(passcode)));
      expect(failures.map(getRetriesRemaining)).toEqual([4, 3, 2, 1, 0, 0]);
      expect(failures.slice(3)).toEqual(
        [DaonErrorCodes.IncorrectPasscode, DaonErrorCodes.PasscodeLocked, DaonErrorCodes.PasscodeLocked].map(
          refusedWith,
        ),
      );

      await IAMService.onForgotPasscodeSetNewPasscode(NEW_PASSCODE, await passForgotPasscodeVideoCall(), sdk);
      await logIn(NEW_PASSCODE);
    });

    it('takes the code of a second call, after a wrong one in the first', async () => {
      await IAMService.onForgotPasscodeFetchAvailableFactor(options, await Login.resolveLocalSilentChallenge());
      // Fetched once, before the call that fails. Each call runs under a new pre-registration
      // token, so the code must stay valid beyond the journey in which the wrong one was entered.
      const code = await agentsCode();
      await expect(takeForgotPasscodeCall('wrong!')).rejects.toEqual(refusedWith(OAuthErrorCodes.IncorrectPhoneOtp));
      await IAMService.onForgotPasscodeSetNewPasscode(NEW_PASSCODE, await takeForgotPasscodeCall(code), sdk);
      await logIn(NEW_PASSCODE);
    });

    it('does not report a new passcode as set when its closing message is refused', async () => {
      // Lets the real SDK answer and changes the first "final" in that answer. An answer without
      // the word goes through as it is, so the exchange runs normally up to the message that
      // closes it. The old passcode has to work afterwards, since the reset was not completed.
      const forging: SdkResolver = async (request) => ({
        response: (await sdk(request))?.response.replace('final', 'other') ?? '',
      });
      await expect(
        IAMService.onForgotPasscodeSetNewPasscode(NEW_PASSCODE, await passForgotPasscodeVideoCall(), forging),
      ).rejects.toMatchObject({
        additionalData: { errorCode: 'ERR_IDX' },
      });
      await logIn(CAST_PASSCODE);
    });

    it('offers the selfie for a forgotten passcode only where the client has that step', async () => {
      const step = await IAMService.onForgotPasscodeFetchAvailableFactor(
        options,
        await Login.resolveLocalSilentChallenge(),
      );
      expect(getOfferedFactors(step)).toEqual(enableKeycloak ? ['CsVideo'] : ['ADoSFace', 'CsVideo']);
    });

    it('logs in by fingerprint once it is enrolled', async () => {
      const { print } = jest.requireActual<typeof import('graphql')>('graphql');
      // Sends the mutations of the enrolment to the practice bank under this session's token. The
      // helper posts text, so print turns the parsed mutation back into its source.
      jest
        .spyOn(apolloClient, 'mutate')
        .mockImplementation(({ mutation, variables }) => graphql(session.accessToken, print(mutation), variables));

      // Refuses one fingerprint only. The login that follows must find no key, because a cancelled
      // enrolment may not leave one behind, and the second enrolment then goes through.
      jest.mocked(authenticateAsync).mockResolvedValueOnce({ success: false, error: 'user_cancel' });
      await expect(enrollFidoWithCis()).rejects.toEqual(refusedWith(DaonErrorCodes.UserCancelAction));
      await expect(logInByFingerprint()).rejects.toEqual(refusedWith(DaonErrorCodes.FidoAuthenticatorKeyNotFound));

      expect(await enrollFidoWithCis()).toBe(LoginMethod.TOUCH);
      expect(await ownerOf((await logInByFingerprint()).authResponseWithToken.accessToken)).toBe(customerId);
    });

    // Jest builds this table while it collects the tests, before any hook has run. The expected
    // code is therefore chosen by the enableKeycloak argument of the block and not by the config.
    // The two settings differ in the empty answer alone.
    it.each([
      ['drop', FrontendErrorCodes.RequestNetworkError],
      ['nonsense', OAuthErrorCodes.AuthenticationCallFailed],
      ['empty', enableKeycloak ? DaonErrorCodes.Generic : OAuthErrorCodes.AuthenticationCallFailed],
    ] as const)(
      'ends a login whose in-flight verification meets the fault "%s", and logs in afterwards',
      async (kind, errorCode) => {
        await expect(logIn(CAST_PASSCODE, breakingInFlight(kind))).rejects.toEqual(refusedWith(errorCode));
        await logIn(CAST_PASSCODE);
      },
    );

    it('says that the phone is blocked once the bank has unbound it', async () => {
      await practice().scenario('ada', 'unbind');
      expect(await ownerOf(session.accessToken)).toBeUndefined();
      await expect(logIn(CAST_PASSCODE)).rejects.toEqual(refusedWith(OAuthErrorCodes.AuthenticatorBlocked));
      await expect(passForgotPasscodeVideoCall()).rejects.toEqual(refusedWith(OAuthErrorCodes.AuthenticatorBlocked));
    });

    it('renews the tokens, once for each refresh token', async () => {
      // Six minutes outlast the access token but not the refresh token. The second renewal uses
      // the same refresh token again and is refused, so a caller must store the new one that each
      // renewal returns.
      await practice().advanceClock({ minutes: 6 });
      expect(await ownerOf(session.accessToken)).toBeUndefined();
      expect(await ownerOf((await IAMService.onRefreshToken(session.refreshToken)).accessToken)).toBe(customerId);
      await expect(IAMService.onRefreshToken(session.refreshToken)).rejects.toEqual(
        refusedWith(OAuthErrorCodes.NoAccessToken),
      );
    });

    it('revokes the tokens', async () => {
      await revokeTokens(session.accessToken, session.refreshToken, 'Failed');
      expect(await ownerOf(session.accessToken)).toBeUndefined();
      await expect(IAMService.onRefreshToken(session.refreshToken)).rejects.toEqual(
        refusedWith(OAuthErrorCodes.NoAccessToken),
      );
    });

    it('sends the passcode nowhere in the clear, and logs no secret', async () => {
      Logger.init();
      const [sent, logged] = [jest.spyOn(globalThis, 'fetch'), jest.spyOn(remoteLog, 'send')];
      const { authResponseWithToken, tokenId } = await logIn(CAST_PASSCODE);

      expect(JSON.stringify(sent.mock.calls)).not.toContain(CAST_PASSCODE);
      // Without this check, a login that logged nothing would pass the loop below and prove
      // nothing.
      expect(logged).toHaveBeenCalled();
      // Falsy values are left out, because an empty string is contained in any text and would fail
      // the check without a leak.
      for (const secret of [
        CAST_PASSCODE,
        authResponseWithToken.accessToken,
        authResponseWithToken.refreshToken,
        tokenId,
      ].filter(Boolean)) {
        expect(JSON.stringify(logged.mock.calls)).not.toContain(secret);
      }
    });

    describe('a step-up', () => {
      // Links the two helpers below: stageEmail writes it, and guardedChange reads it when called.
      // An email must therefore be staged before any guarded change, including the one that start
      // makes.
      let stagingProfileId = '';

      async function stageEmail(email: string) {
        await graphql(session.accessToken, `mutation { sendContactOtp(input: { email: "${email}" }) { __typename } }`);
        const code = await practice().latestCode();
        const { data } = await graphql(
          session.accessToken,
          `mutation { verifyContactOtp(input: { code: "${code}" }) { id } }`,
        );
        stagingProfileId = data.verifyContactOtp.id;
      }

      const guardedChange = (token: string) =>
        graphql(
          token,
          `mutation { commitCustomerStagingProfile(input: { stagingProfileId: "${stagingProfileId}" }) { id } }`,
        );

      // Opens a step-up the way a customer does, by trying the guarded change with the ordinary
      // session. The attempt has to be refused, since the additionalData of that refusal is what
      // ties the following steps to the operation.
      async function start() {
        const stepUpAdditionalData = (await guardedChange(session.accessToken)).error.additionalData;
        const { chooseAuthenticationFactor } = await IAMService.onStepUpFetchAvailableFactor(
          customerId,
          session.idToken,
          {
            ...options,
            stepUpAdditionalData,
            daonSilentResponse: await Login.resolveLocalSilentChallenge(),
          },
        );
        return { stepUp: stepUpAdditionalData, factors: chooseAuthenticationFactor };
      }

      // Each entry goes through a whole step-up and ends with its tokens, so one test can put the
      // same checks to all three factors.
      const byFactor = {
        async SmsOtp() {
          const { stepUp } = await start();
          const sent = await IAMService.onStepUpSmsOtpRequest(customerId, session.idToken, stepUp);
          await expect(IAMService.onStepUpSmsOtpVerification('wrong!', sent.response, '')).rejects.toEqual(
            refusedWith(OAuthErrorCodes.IncorrectPhoneOtp),
          );
          // Moves the clock by exactly the wait that the bank announced, so the resend is allowed.
          // The resend's own response and the code sent with it are then used together.
          await practice().advanceClock({ seconds: sent.resendRateInSeconds });
          const { response } = await IAMService.onStepUpSmsOtpResend(sent.response);
          return IAMService.onStepUpSmsOtpVerification(await practice().latestCode(), response, options.daonDeviceId);
        },
        async CsVideo() {
          // Without the login's cookie, Keycloak has the phone prove itself first.
          cookieStore.clearAll();
          const { stepUp } = await start();
          return IAMService.onStepUpCSVideoVerification(await agentsCode(), stepUp, customerId, session.idToken);
        },
        async ADoSFace() {
          // Before a face is registered, the selfie is not on offer. The step-up is started again
          // after the registration, because the factors of the first start were drawn up without
          // it.
          expect((await start()).factors).toEqual(['SmsOtp', 'CsVideo']);
          await setUpSelfie(session.accessToken);
          const { stepUp, factors } = await start();
          expect(factors).toContain('ADoSFace');
          return IAMService.onStepUpSelfieVerification(sdk, stepUp, customerId, session.idToken);
        },
      };

      it.each(['SmsOtp', 'CsVideo', 'ADoSFace'] as const)('by %s opens the guarded operation once', async (factor) => {
        await stageEmail('first@mail.example');
        const { accessToken, idToken } = await byFactor[factor]();
        expect(parseAcrFromIdToken(idToken)).toBe('acr2');
        expect((await guardedChange(accessToken)).error).toBeUndefined();
        // The second email gets a staging profile of its own, so the refusal below concerns the
        // token and not a change that was already committed. A stepped-up token is spent after one
        // guarded operation.
        await stageEmail('second@mail.example');
        expect((await guardedChange(accessToken)).error).toEqual(refusedWith('STEP_UP_REQUIRED'));
      });
    });
  });

  it('gives a pre-registration token that reaches no customer', async () => {
    const { accessToken, idToken } = await IAMService.onPreregistration('risk');
    expect([parseAcrFromIdToken(idToken), await ownerOf(accessToken)]).toEqual(['preAcr0', undefined]);
  });
});

describe('against ForgeRock alone', () => {
  beforeEach(() => setConfig({ enableKeycloak: false }));

  it('resets the passcode by selfie, first registering the face and then authenticating with it', async () => {
    await bindPhone();
    // The order of the rounds is fixed: the second can authenticate only with the face that the
    // first has registered. Each round sets a different passcode, so its login proves that this
    // very reset took effect.
    for (const [mode, passcode] of [
      [AuthMode.registration, NEW_PASSCODE],
      [AuthMode.authentication, '975312'],
    ] as const) {
      await IAMService.onForgotPasscodeFetchAvailableFactor(options, await Login.resolveLocalSilentChallenge());
      const step = await IAMService.onForgotPasscodeSelfieVerification(
        DaonService.setHasAlternativeAuthenticators,
        mode,
        sdk,
        options,
      );
      await IAMService.onForgotPasscodeSetNewPasscode(passcode, step, sdk);
      await logIn(passcode);
    }
  });

  it('takes no selfie for a forgotten passcode from somebody who only knows the ids', async () => {
    await bindPhone();
    // The step that hands over the phone's silent response is left out, so there is no session for
    // the selfie to go on from, even though the phone is bound.
    await expect(
      IAMService.onForgotPasscodeSelfieVerification(() => {}, AuthMode.registration, sdk, options),
    ).rejects.toEqual(refusedWith(OAuthErrorCodes.AuthenticationSessionExpired));
  });

  it('numbers the requests of a login, and leaves only the customer’s session open until the logout', async () => {
    await bindPhone();
    // Set after the binding, so that the recorded calls belong to the login alone. The headers are
    // copied before the session checks below, which go through the same fetch and would otherwise
    // be counted.
    const sent = jest.spyOn(globalThis, 'fetch');
    const { tokenId } = await logIn(CAST_PASSCODE);
    const headers = sent.mock.calls.map(([, request]) => new Headers(request?.headers));
    const steps = headers.map((header) => header.get('requestId')?.replace(PREFIX, ''));
    // The first five requests come in a fixed order, and the undefined stands for one that carries
    // no requestId. The others are sorted before the comparison, because they overlap and their
    // order can change from run to run.
    expect(steps.slice(0, 5)).toEqual([
      ...['1a', '1b', '2a'].map((step) => `-auth-step-${step}`),
      '-verify-ados',
      undefined,
    ]);
    // The phone's own session ends while the tokens are fetched.
    expect(steps.slice(5).toSorted()).toEqual(['3a', '3b', '4', '4'].map((step) => `-auth-step-${step}`));

    const isValid = async (session: string) => {
      const response = await fetch(`${bank.url}/am/json/sessions?_action=validate`, {
        method: 'POST',
        headers: { iPlanetDirectoryPro: session },
      });
      return (await response.json()).valid;
    };
    // The first session header that was sent belongs to the phone's own session. It must be closed
    // once the login is done, while the customer's tokenId stays valid until it is revoked.
    const phoneSession = headers.map((header) => header.get('iPlanetDirectoryPro')).find(Boolean);
    expect([await isValid(phoneSession ?? ''), await isValid(tokenId)]).toEqual([false, true]);
    await revokeSSOToken(tokenId);
    expect(await isValid(tokenId)).toBe(false);
  });
});

it('keeps a login on Keycloak free of a journey that the customer gave up', async () => {
  setConfig({ enableKeycloak: true });
  await bindPhone();
  const daonSilentResponse = await Login.resolveLocalSilentChallenge();
  // The promise runs its callback at once, so deliver has its real function before anything can
  // call it.
  let deliver = () => {};
  const isDelivered = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  const { fetch } = globalThis;
  // Holds back the answer to one request, the first of the abandoned journey, although the bank
  // has already dealt with it. The real fetch is taken before the spy is set, or the wrapper would
  // call itself.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await fetch(...request);
    await isDelivered;
    return answer;
  });
  // Left running without await, so that the login below starts while this journey still waits for
  // its answer.
  const abandoned = failureOf(IAMService.onForgotPasscodeFetchAvailableFactor(options, daonSilentResponse));

  // The late answer is let through in the middle of the login, while the server waits for the SDK.
  // The old journey must end as cancelled at that point, and the login must still finish.
  await logIn(CAST_PASSCODE, async (request) => {
    deliver();
    expect(await abandoned).toEqual(refusedWith(FrontendErrorCodes.GqlOperationCanceled));
    return sdk(request);
  });
});

it('lets a developer in by name on Keycloak', async () => {
  setConfig({ enableKeycloak: true });
  expect(await ownerOf((await onDevLogin('ben')).accessToken)).toBe(CAST.ben.id);
  await expect(onDevLogin('nobody')).rejects.toEqual(refusedWith(OAuthErrorCodes.NoAvailableAuthenticators));
});

it('gives the phone alone a token on Keycloak that reaches no account', async () => {
  setConfig({ enableKeycloak: true });
  await bindPhone();
  const daonSilentResponse = await Login.resolveLocalSilentChallenge();
  const { accessToken, idToken } = await KeycloakService.onSilentAuthentication({
    username: customerId,
    daonSilentResponse,
  });
  // A new applicant's token from onboarding also has acr0 and does reach its owner, so the level
  // alone does not tell what a token opens.
  expect([parseAcrFromIdToken(idToken), await ownerOf(accessToken)]).toEqual(['acr0', undefined]);
});
