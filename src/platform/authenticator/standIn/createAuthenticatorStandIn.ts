import { sha256 } from '#/platform/crypto/digests';
import { toBase64Url } from '#/platform/crypto/encoding';
import { Aaid, SDK_SUCCESS_CODE, SdkErrorCode, SdkEvent } from '../sdkConstants';
import type { AuthenticatorBridge, SdkResult, SdkTexts } from '../types';
import { listBiometrics, requireBiometric } from './biometrics';
import { deviceKeys } from './deviceKeys';
import type { Claims, FidoRequest } from './fidoMessages';
import { prompts } from './prompts';
import { SdkFailure } from './SdkFailure';

type Verdict = { readonly responseData: string; readonly responseCode: number };
type Passcodes = { readonly passcode: string; readonly newPasscode?: string };

const TICK_MS = 1000;

const FALLBACK_TEXTS: SdkTexts = {
  biometricPrompt: 'Confirm it’s you',
  captureTitle: 'Take a selfie',
  captureHint: '',
  cancel: 'Cancel',
  otherMethod: 'Use another method',
};

// The curves are large, and the first screen signs nothing.
const loadMessages = () => import('./fidoMessages');

const isBiometric = (aaid: string) => aaid === Aaid.deviceFace || aaid === Aaid.deviceFingerprint;
const isServerVerified = (aaid: string) => aaid === Aaid.passcode || aaid === Aaid.adosFace;

const listOffered = async () => [Aaid.silent, Aaid.passcode, Aaid.adosFace, ...(await listBiometrics())];

async function requireKey(aaid: string): Promise<string> {
  const secretKey = (await deviceKeys.read()).secretKeys[aaid];
  if (!secretKey) throw new SdkFailure(SdkErrorCode.keyNotFound, `${aaid} is not registered.`);
  return secretKey;
}

/** A FIDO authenticator in software: one key pair per authenticator, kept in the device's secure storage. */
export function createAuthenticatorStandIn(): AuthenticatorBridge {
  const listeners = new Set<{ eventName: string; listener: (data: string) => void }>();
  let isInitialised = false;
  let texts = FALLBACK_TEXTS;
  let isSecondFactor = false;
  let hasAlternatives = false;
  let ticker: ReturnType<typeof setInterval> | undefined;
  let deliverVerdict: ((verdict: Verdict) => void) | undefined;
  let lastRegistration: { serverData: string; aaid: string; secretKey: string } | undefined;

  const listenersOf = (eventName: string) => [...listeners].filter((entry) => entry.eventName === eventName);

  function emit(eventName: string, data: string) {
    for (const { listener } of listenersOf(eventName)) listener(data);
  }

  async function run(aaid: string, operation: () => Promise<string>): Promise<SdkResult> {
    try {
      if (!isInitialised) throw new SdkFailure(SdkErrorCode.notInitialised, 'The SDK is not initialised.');
      if (!(await listOffered()).includes(aaid)) {
        throw new SdkFailure(SdkErrorCode.noSuitableAuthenticator, `This device does not offer "${aaid}".`);
      }
      return { response: await operation() };
    } catch (error) {
      if (!(error instanceof SdkFailure)) throw error;
      const { code, message } = error;
      if (aaid === Aaid.adosFace) {
        emit(SdkEvent.log, JSON.stringify({ errorCodeLog: message, extraDataJsonString: JSON.stringify({ code }) }));
      }
      return { response: '', error: { code, message } };
    } finally {
      if (aaid === Aaid.adosFace) prompts.close();
    }
  }

  async function capture(aaid: string, request: FidoRequest, { passcode, newPasscode }: Passcodes) {
    if (aaid === Aaid.passcode) {
      const { sealPasscode } = await loadMessages();
      return {
        passcode: sealPasscode(passcode, request),
        newPasscode: newPasscode ? sealPasscode(newPasscode, request) : undefined,
      };
    }
    const picture = await prompts.takeSelfie(texts, isSecondFactor && hasAlternatives);
    if (picture === null) throw new SdkFailure(SdkErrorCode.userCancelled, 'The selfie was cancelled.');
    if (!picture) throw new SdkFailure(SdkErrorCode.insufficientFrameData, 'The camera gave no picture.');
    // The local bank cannot match faces, so it has no use for the picture itself.
    return { selfieDigest: toBase64Url(sha256(picture)) };
  }

  async function requireServerApproval(adosData: string, request: FidoRequest) {
    if (listenersOf(SdkEvent.adosData).length === 0) {
      throw new SdkFailure(SdkErrorCode.protocolError, 'Nobody listens for ADoS data.');
    }
    const { responseData, responseCode } = await new Promise<Verdict>((resolve) => {
      // An operation that still waits has lost the listener to this one.
      deliverVerdict?.({ responseData: '', responseCode: SdkErrorCode.userCancelled });
      deliverVerdict = resolve;
      emit(SdkEvent.adosData, adosData);
    });
    if (responseCode !== SDK_SUCCESS_CODE) throw new SdkFailure(responseCode, 'The server did not accept the data.');
    const { readServerData } = await loadMessages();
    if (readServerData(responseData) !== request.header.serverData) {
      throw new SdkFailure(SdkErrorCode.protocolError, 'The verdict belongs to another challenge.');
    }
  }

  async function answer(request: FidoRequest, secretKey: string, claims: Omit<Claims, 'stage'>, passcodes: Passcodes) {
    const { signMessage } = await loadMessages();
    if (isBiometric(claims.aaid)) await requireBiometric(texts);
    if (isServerVerified(claims.aaid)) {
      const captured = await capture(claims.aaid, request, passcodes);
      await requireServerApproval(
        await signMessage(secretKey, { ...claims, ...captured, stage: 'capture' }, request),
        request,
      );
    }
    return signMessage(secretKey, { ...claims, stage: 'final' }, request);
  }

  return {
    async init() {
      isInitialised = true;
      return true;
    },

    async preload() {
      await loadMessages();
    },

    getDeviceStatus: async () => ({ deviceId: (await deviceKeys.read()).deviceId }),

    discover: async () => (await listOffered()).map((aaid) => ({ aaid })),

    async getSupportedAuthenticator(aaid) {
      if (!(await listOffered()).includes(aaid)) return null;
      return { aaid, isRegistered: Boolean((await deviceKeys.read()).secretKeys[aaid]) };
    },

    // Whoever has switched off their fingerprint must not find it on again.
    deregisterAuthenticator: (aaid) => deviceKeys.setKey(aaid, undefined, isBiometric(aaid)),

    deregisterAllAuthenticators() {
      lastRegistration = undefined;
      return deviceKeys.removeAll();
    },

    registerAuthenticator: (challenge, aaid, passcode) =>
      run(aaid, async () => {
        const { readRequest, generateKeyPair } = await loadMessages();
        const request = readRequest(challenge, 'Reg');
        const { secretKey, publicKey } = generateKeyPair();
        const response = await answer(request, secretKey, { aaid, publicKey }, { passcode });
        lastRegistration = { serverData: request.header.serverData, aaid, secretKey };
        // The server's verdict has confirmed these already; the others wait for `notifySDKResult`.
        if (isServerVerified(aaid)) await deviceKeys.setKey(aaid, secretKey);
        return response;
      }),

    authenticate: (challenge, aaid, passcode, newPasscode) =>
      run(aaid, async () => {
        const { readRequest } = await loadMessages();
        return answer(readRequest(challenge, 'Auth'), await requireKey(aaid), { aaid }, { passcode, newPasscode });
      }),

    singleShotAuthenticate: ([aaid = '']) =>
      run(aaid, async () => {
        if (isServerVerified(aaid)) throw new SdkFailure(SdkErrorCode.protocolError, `${aaid} needs a challenge.`);
        const { signMessage } = await loadMessages();
        const secretKey = await requireKey(aaid);
        if (isBiometric(aaid)) await requireBiometric(texts);
        return signMessage(secretKey, { aaid, stage: 'singleShot' });
      }),

    onAdosDataVerificationCallback(responseData, responseCode) {
      deliverVerdict?.({ responseData, responseCode });
      deliverVerdict = undefined;
    },

    async notifySDKResult(registrationResponse, responseCode) {
      const { readServerData } = await loadMessages();
      const registration = lastRegistration;
      if (!registration || registration.serverData !== readServerData(registrationResponse)) {
        throw new Error('No registration waits for this result.');
      }
      lastRegistration = undefined;
      await deviceKeys.setKey(
        registration.aaid,
        responseCode === SDK_SUCCESS_CODE ? registration.secretKey : undefined,
      );
    },

    loadTranslations(translated) {
      texts = translated;
    },
    setIsSecondFactor(flag) {
      isSecondFactor = flag;
    },
    setHasAlternativeAuthenticators(flag) {
      hasAlternatives = flag;
    },
    async loadFaceConfiguration() {
      isSecondFactor = false;
      hasAlternatives = false;
    },
    closeIosSelfieRegistrationUI: prompts.close,
    enforceCameraClosure: async () => prompts.close(),

    startJsTicker(eventName) {
      clearInterval(ticker);
      ticker = setInterval(() => emit(eventName, ''), TICK_MS);
    },
    stopJsTicker: () => clearInterval(ticker),

    addListener(eventName, listener) {
      const entry = { eventName, listener };
      listeners.add(entry);
      return () => listeners.delete(entry);
    },
  };
}
