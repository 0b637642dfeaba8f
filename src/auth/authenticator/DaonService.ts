import { Linking, Platform } from 'react-native';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { createEventListener } from '#/platform/authenticator/createEventListener';
import { RNDaon } from '#/platform/authenticator/RNDaon';
import { SdkEvent } from '#/platform/authenticator/sdkConstants';
import type { SdkResult } from '#/platform/authenticator/types';
import { IS_ANDROID, IS_IOS } from '#/platform/device/operatingSystem';
import { AuthenticatorName, BiometricType, getAuthenticatorIdByName } from './constants';
import { IdentityXAdosClientErrors } from './DaonErrorCodes';
import { getDaonInitParams } from './getDaonInitParams';
import { readRetriesRemaining } from './readRetriesRemaining';
import './texts';

/** The server's verdict on what the SDK captured. */
export type AdosVerdict = { readonly challengeResponseData: string; readonly challengeResponseCode: number };

export type SdkParams = {
  /** The passcode authenticator when left out. */
  readonly authenticator?: AuthenticatorName;
  readonly challengeMessage: string;
  readonly isRegister?: boolean;
  readonly passcode?: string;
  readonly newPasscode?: string;
};

export type SdkRequest = {
  /** Must reply once: with the server's verdict, or with the empty text and 0 when there is none. */
  readonly callback: (adosServerData: string, reply: (responseData: string, responseCode: number) => void) => unknown;
  readonly oAuthData: unknown;
  readonly params: SdkParams;
};

const TICK_WITHOUT_TICKER_MS = 3000;
const UNVERIFIED_CODE = IS_IOS ? IdentityXAdosClientErrors.ADOS_SERVER_DATA_COULD_NOT_BE_VALIDATED : 500;
const SUPPORTED_PLATFORMS: readonly string[] = ['ios', 'android', 'web'];
const LOG_TAG = { squad: Squad.APS, journey: Journey.SELFIE_VERIFICATION };

export const daonEventEmitter = createEventListener(SdkEvent.adosData);
const logListener = createEventListener(SdkEvent.log);

function logSdkEvent(logJsonString: string) {
  try {
    const { errorCodeLog, extraDataJsonString } = JSON.parse(logJsonString);
    Logger.info(errorCodeLog, extraDataJsonString ? JSON.parse(extraDataJsonString) : {}, LOG_TAG);
  } catch (jsonError) {
    Logger.info('Daon Logger', { jsonError, logJsonString }, LOG_TAG);
  }
}

function answerSdk(responseData: string, responseCode: number) {
  if (!SUPPORTED_PLATFORMS.includes(Platform.OS)) throw new Error(`Unsupported platform: ${Platform.OS}`);
  RNDaon.onAdosDataVerificationCallback(responseData, responseCode);
}

// The operations are arrow functions because journeys are handed them without the instance.
export class DaonServiceClass {
  isInitialized = false;
  private passcodeRetriesRemainingCount: number | null = null;

  getDaonInitParams = getDaonInitParams;

  init = async (force = false): Promise<void> => {
    if (this.isInitialized && !force) return;
    Logger.addBreadcrumb({ category: 'DAON', message: 'Initialize Daon SDK' });
    this.isInitialized = await RNDaon.init(getDaonInitParams(true));
    logListener.resetEventListener(logSdkEvent);
  };

  initWithoutSilentPasscode = async (): Promise<void> => {
    this.isInitialized = await RNDaon.init(getDaonInitParams(false));
  };

  /** Runs the SDK for one challenge, and has `callback` take what it captures to the server. */
  getAdosServerDataFromListener = ({ callback, oAuthData, params }: SdkRequest): Promise<SdkResult | null> => {
    daonEventEmitter.resetEventListener((adosServerData) => {
      if (!oAuthData) return this.verifyAdosDataFailed();
      callback(adosServerData, (challengeResponseData, challengeResponseCode) => {
        if (!challengeResponseData && challengeResponseCode === 0) this.verifyAdosDataFailed();
        else this.verifyAdosData({ challengeResponseData, challengeResponseCode });
      });
    });

    const {
      authenticator = AuthenticatorName.PASSCODE_SRP,
      challengeMessage,
      passcode = '',
      newPasscode = '',
    } = params;
    const aaid = getAuthenticatorIdByName(authenticator) ?? '';
    return params.isRegister
      ? RNDaon.registerAuthenticator(challengeMessage, aaid, passcode)
      : RNDaon.authenticate(challengeMessage, aaid, passcode, newPasscode);
  };

  verifyAdosData = ({ challengeResponseData, challengeResponseCode }: AdosVerdict): void => {
    this.passcodeRetriesRemainingCount = readRetriesRemaining(challengeResponseData);
    Logger.addBreadcrumb({
      category: 'DAON',
      message: 'ADoS data verification callback',
      data: { challengeResponseCode },
    });
    answerSdk(challengeResponseData, challengeResponseCode);
  };

  verifyAdosDataFailed = (errorCode?: number): void => {
    Logger.addBreadcrumb({ category: 'DAON', message: 'ADoS data verification failed', data: { errorCode } });
    answerSdk('ADoS server data could not be verified', errorCode ?? UNVERIFIED_CODE);
  };

  getPasscodeRetriesRemainingCount = () => this.passcodeRetriesRemainingCount;

  getSupportedAuthenticator = async (name: AuthenticatorName) => {
    const aaid = getAuthenticatorIdByName(name);
    return aaid ? RNDaon.getSupportedAuthenticator(aaid) : null;
  };

  getPrimaryBiometricDevice = async (): Promise<BiometricType | null> => {
    const offered = await this.discover();
    const offers = (name: AuthenticatorName) => offered.some(({ aaid }) => aaid === getAuthenticatorIdByName(name));
    if (offers(AuthenticatorName.FACE_ID)) return BiometricType.FaceID;
    return offers(AuthenticatorName.TOUCH_ID) ? BiometricType.TouchID : null;
  };

  /** `type` is a `BiometricType` or a login method. */
  getBiometricDeviceName = (translate: TranslationFunction, type: string | null | undefined): string | null => {
    const system = IS_IOS ? 'ios' : 'android';
    if (type === BiometricType.TouchID || type === 'TOUCH') return translate(`iam.biometric.type.${system}.touch`);
    if (type === BiometricType.FaceID || type === 'FACE') return translate(`iam.biometric.type.${system}.face`);
    return null;
  };

  openBiometricSetting = async (): Promise<void> => {
    if (IS_ANDROID) return Linking.sendIntent('android.settings.SECURITY_SETTINGS');
    // The app’s own page has the Face ID switch.
    if (IS_IOS) await Linking.openSettings();
  };

  waitForNextTick = (tickerName: string): Promise<void> =>
    new Promise((resolve) => {
      if (!IS_ANDROID) {
        setTimeout(resolve, TICK_WITHOUT_TICKER_MS);
        return;
      }
      const listener = createEventListener(tickerName);
      listener.setupEventListener(() => {
        listener.releaseEventListener();
        resolve();
      });
    });

  loadTranslations = (translate: TranslationFunction): void =>
    RNDaon.loadTranslations({
      biometricPrompt: translate('iam.authenticator.biometric.prompt'),
      captureTitle: translate('iam.authenticator.capture.title'),
      captureHint: translate('iam.authenticator.capture.hint'),
      otherMethod: translate('iam.authenticator.capture.otherMethod'),
      cancel: translate('common.cta.cancel'),
    });

  getDeviceStatus = () => RNDaon.getDeviceStatus();
  discover = () => RNDaon.discover();
  deregisterAuthenticator = (aaid: string) => RNDaon.deregisterAuthenticator(aaid);
  deregisterAllAuthenticators = () => RNDaon.deregisterAllAuthenticators();
  setIsSecondFactor = (flag: boolean) => RNDaon.setIsSecondFactor(flag);
  setHasAlternativeAuthenticators = (flag: boolean) => RNDaon.setHasAlternativeAuthenticators(flag);
  loadFaceConfiguration = () => RNDaon.loadFaceConfiguration();
  closeIosSelfieRegistrationUI = () => RNDaon.closeIosSelfieRegistrationUI();
  enforceCameraClosure = () => RNDaon.enforceCameraClosure();
  startJsTicker = (tickerName: string) => RNDaon.startJsTicker(tickerName);
  stopJsTicker = () => RNDaon.stopJsTicker();
}

export const DaonService = new DaonServiceClass();
