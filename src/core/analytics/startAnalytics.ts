import { config } from '#/core/config/config';
import { isGlobalFeatureFlagEnabled } from '#/core/flags/isGlobalFeatureFlagEnabled';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import {
  setInitialDeeplink,
  setIsAdjustInitialized,
  setIsAmplitudeInitialized,
  setIsAppsFlyerInitialized,
  setIsMoengageInitialized,
} from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AdjustEnvironment } from '#/platform/attribution/adjustSdk';
import { Tagger } from './Tagger';
import { AdjustTagger } from './taggers/AdjustTagger';
import { AppsFlyerTagger } from './taggers/AppsFlyerTagger';
import { FirebaseTagger } from './taggers/FirebaseTagger';
import { MoEngageTagger } from './taggers/MoEngageTagger';
import { AdjustInstance } from './vendors/AdjustInstance';
import { AppsFlyerClass } from './vendors/AppsFlyerClass';
import { amplitudeInstance } from './vendors/amplitudeInstance';
import { MoEngageClass } from './vendors/MoEngageClass';

const LOG_TAG = { squad: Squad.MARKETING_TECH, journey: Journey.APP_INIT };

/** Says whether this call started the SDK. */
export const initAppsFlyer = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().app.isAppsFlyerInitialized || !config.enableAppsFlyer) return false;
  AppsFlyerClass.setAFEnabled();
  if (!(await AppsFlyerClass.getInstance().init())) return false;
  dispatch(setIsAppsFlyerInitialized(true));
  Tagger.registerTagger(new AppsFlyerTagger());
  return true;
};

export const linkAppsFlyerAndAmplitude = (): AppThunk<Promise<void>> => async () => {
  const AmplitudeDeviceId = amplitudeInstance.getDeviceId();
  const AmplitudeSessionId = amplitudeInstance.getSessionId();
  const appsFlyerId = await AppsFlyerClass.getInstance().getAppsFlyerId();

  if (AmplitudeDeviceId && AmplitudeSessionId) {
    AppsFlyerClass.getInstance().setAdditionalData({ AmplitudeDeviceId, AmplitudeSessionId });
  } else {
    Logger.warn('Missing Amplitude Deivce ID or Amplitude Session ID for AppsFlyer integration', {}, LOG_TAG);
  }
  amplitudeInstance.attachAppsFlyerInfoToAmplitude(appsFlyerId);
};

export const createAdjustInstance = (): AppThunk => (dispatch, getState) => {
  if (getState().app.isAdjustInitialized) return;
  const { enableAppSecret, ...appSecret } = config.adjust.appSecret;

  AdjustInstance.createAdjustInstance({
    appToken: config.adjust.appToken,
    environment: AdjustEnvironment.EnvironmentProduction,
    appSecret: enableAppSecret ? appSecret : undefined,
    logLevel: config.adjust.enableDebugLogging ? 'debug' : 'warn',
    shouldLaunchDeeplink: true,
    onDeferredDeeplink(uri) {
      if (getState().app.isAdjustInitialized) {
        AdjustInstance.processDeeplink(uri).catch((error: unknown) => Logger.error(error, {}, LOG_TAG));
      }
      dispatch(setInitialDeeplink(uri));
    },
  });
  Tagger.registerTagger(new AdjustTagger());

  const { customerId } = getState().auth;
  if (customerId) AdjustInstance.addSessionPartnerParameter('customerId', customerId);
  dispatch(setIsAdjustInitialized(true));
};

export const initMoengage = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  if (!isGlobalFeatureFlagEnabled(state, 'moengage') || !config.enableMoEngage) return;
  if (state.app.isMoengageInitialized) return;

  MoEngageClass.setMoEEnabled();
  MoEngageClass.getInstance().initializeSDK();
  MoEngageClass.getInstance().enableAdIdTracking();
  Tagger.registerTagger(new MoEngageTagger());
  dispatch(setIsMoengageInitialized(true));
};

/** Starts, once in a run, the services that wait for no flag. */
export const startAnalytics = (): AppThunk<Promise<void>> => async (dispatch) => {
  Tagger.registerTagger(new FirebaseTagger());
  dispatch(createAdjustInstance());
  const [hasAppsFlyer] = await Promise.all([dispatch(initAppsFlyer()), amplitudeInstance.init()]);
  dispatch(setIsAmplitudeInitialized(true));
  if (hasAppsFlyer) await dispatch(linkAppsFlyerAndAmplitude());
};
