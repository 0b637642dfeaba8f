/*
 * Keeps the app-wide state, its actions and the reducer that applies them. Most actions are
 * setters for a single field: defineSetters notes the type and field of each when the module
 * loads, and the reducer's default case looks the field up again. Changes that touch several
 * fields or depend on the held value have actions and cases of their own. A reset at logout
 * restores the customer's fields and trims the notification handlers, while the rest of the state
 * stays as it was.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { Theme } from '#/core/colourScheme/Theme';
import { DEFAULT_IP } from '#/core/config/config';
import type { ServerEventHandler, ServerEventHandlers } from '#/core/events/ServerEvent';
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { Event } from '#/core/graphql/schema.generated';
import { SwitchRoutes } from '#/core/navigation/routes';
import { type AppStrings, SupportedLanguages } from '#/core/texts/languages';
import type { DeviceFacts } from '#/platform/device/getDeviceFacts';
import { withPayload } from './actionHelpers';
import { defineSetters } from './defineSetters';
import type { InitialisationFailReasons } from './InitialisationFailReasons';
import type { TooltipKey } from './TooltipKey';

export type SnackbarProps = {
  isVisible: boolean;
  message: string;
  isAboveCta?: boolean;
  /**
   * A function kept in the state, so snackbarProps does not survive being turned into JSON.
   */
  button?: { label: string; onPress: () => void };
};

type MaintenanceScreenProps = {
  title: string | null;
  description: string | null;
  canContinueToApp: boolean;
};

/**
 * Some fields hold Date objects or functions, so a plain JSON round trip would not give the same
 * state back. A field added here also needs a value in initialCustomerState or initialState, and
 * that choice decides whether a customer reset clears it.
 */
export type AppState = {
  appIcon: string | null;
  currentSwitchRoute: SwitchRoutes;
  /**
   * Starts as true, so the app counts as online until a setIsOnline action says otherwise.
   */
  isOnline: boolean;
  isAppInitialized: boolean;
  /**
   * Starts as true and stays so until it is set to false, so a start-up path that forgets to do it
   * leaves the flag up.
   */
  isSplashScreenVisible: boolean;
  isAppIncompatible: boolean;
  /** The handlers of server events, by event name. */
  notificationSubscriptions: Record<string, ServerEventHandler[] | undefined>;
  locale: SupportedLanguages;
  theme: Theme;
  appStrings: AppStrings;
  showOnboardingSuccessScreen: boolean;
  isTestFlight: boolean;
  initialisationFailReason: InitialisationFailReasons | null;
  ipAddress: string;
  connectionType: string;
  additionalDeviceInfo: DeviceFacts & { appVersion: string; locale: string };
  otpSentAt: Date | null;
  snackbarProps: SnackbarProps;
  maintenanceScreenProps: MaintenanceScreenProps;
  isAdjustInitialized: boolean;
  /** A link that arrived before the app could open it. */
  initialDeeplink: string | null;
  isAppsFlyerInitialized: boolean;
  isAmplitudeInitialized: boolean;
  /**
   * Follows initialDeeplink and has no setter of its own: the case for setInitialDeeplink writes
   * both.
   */
  shouldTriggerDeeplink: boolean;
  isMoengageInitialized: boolean;
  /** When the maintenance and version check last ran. */
  lastAccessCheckTime: Date | null;
  isMyWalletTransitionEnabled: boolean;
  phoneNumberUpdatedDate: string | null;
  showTranslationKeys: boolean;
  customerFeatureFlags: FeatureFlags | null;
  globalFeatureFlags: FeatureFlags | null;
  /**
   * Null until the first tooltip registers. After the last one leaves it is an empty list, not
   * null again.
   */
  registeredTooltips: TooltipKey[] | null;
  /**
   * Null until the stored list has been loaded, so null means "not known yet" and an empty list
   * means "none shown".
   */
  alreadyShownTooltips: TooltipKey[] | null;
  loanOnboardingEstimatedCalculatorValues: { tenor: number; amount: number } | null;
  featureCardsOrder: string[];
  maliciousApps: string[];
  showScreenProtector: boolean;
  isInsuranceEnabled: boolean;
  isBottomTabBarVisible: boolean;
  showPreLoginMarketingScreen: boolean;
  preLoginMarketingScreenData: { theme: string; image: { url: string } | null } | null;
  postLoginMandatoryTaskChecked: boolean;
  enableKivPlusDarkMode: boolean;
};

/**
 * Merges the slice into the shared RootState, so that getState().app is typed without types.ts
 * having to import this module.
 */
declare module '#/core/state/types' {
  interface RootState {
    app: AppState;
  }
}

/** The fields that belong to one customer. All others describe this run of the app. */
const initialCustomerState = {
  customerFeatureFlags: null,
  enableKivPlusDarkMode: false,
  featureCardsOrder: [],
  isMyWalletTransitionEnabled: false,
  loanOnboardingEstimatedCalculatorValues: null,
  phoneNumberUpdatedDate: null,
  postLoginMandatoryTaskChecked: false,
  showOnboardingSuccessScreen: false,
} satisfies Partial<AppState>;

/**
 * Spreads the customer's defaults first, so a fresh start and a customer reset give those fields
 * the same values from one place.
 */
const initialState: AppState = {
  ...initialCustomerState,
  appIcon: null,
  currentSwitchRoute: SwitchRoutes.Welcome,
  isOnline: true,
  isAppInitialized: false,
  isSplashScreenVisible: true,
  isAppIncompatible: false,
  notificationSubscriptions: {},
  locale: SupportedLanguages.En,
  theme: Theme.light,
  appStrings: {},
  isTestFlight: false,
  initialisationFailReason: null,
  ipAddress: DEFAULT_IP,
  connectionType: 'unknown',
  additionalDeviceInfo: {
    deviceOs: '',
    deviceSystemVersion: '',
    deviceModel: '',
    deviceLocalization: '',
    appVersion: '',
    buildNumber: '',
    locale: '',
  },
  otpSentAt: null,
  snackbarProps: { isVisible: false, message: '' },
  maintenanceScreenProps: { title: null, description: null, canContinueToApp: false },
  isAdjustInitialized: false,
  initialDeeplink: null,
  isAppsFlyerInitialized: false,
  isAmplitudeInitialized: false,
  shouldTriggerDeeplink: false,
  isMoengageInitialized: false,
  lastAccessCheckTime: null,
  showTranslationKeys: false,
  globalFeatureFlags: null,
  registeredTooltips: null,
  alreadyShownTooltips: null,
  maliciousApps: [],
  showScreenProtector: false,
  isInsuranceEnabled: false,
  isBottomTabBarVisible: true,
  showPreLoginMarketingScreen: false,
  preLoginMarketingScreenData: null,
};

/**
 * The names given to setter must differ within this slice. Two setters with one name would share
 * an entry in the lookup, and both would then write the field of the later one.
 */
const { setter, applySetter } = defineSetters<AppState>('APP');

export const setAdditionalDeviceInfo = setter('SET_ADDITIONAL_DEVICE_INFO', 'additionalDeviceInfo');
export const setAlreadyShownTooltips = setter('SET_ALREADY_SHOWN_TOOLTIPS', 'alreadyShownTooltips');
export const setAppIcon = setter('SET_APP_ICON', 'appIcon');
/**
 * Changes the locale alone. The texts in appStrings stay as they are until setAppStrings replaces
 * them.
 */
export const setAppLocale = setter('SET_APP_LOCALE', 'locale');
export const setAppStrings = setter('SET_APP_STRINGS', 'appStrings');
export const setConnectionType = setter('SET_CONNECTION_TYPE', 'connectionType');
export const setCurrentSwitchRoute = setter('SET_CURRENT_SWITCH_ROUTE', 'currentSwitchRoute');
/**
 * These flags go back to null at a customer reset, while those of setGlobalFeatureFlags stay.
 */
export const setCustomerFeatureFlags = setter('SET_CUSTOMER_FEATURE_FLAGS', 'customerFeatureFlags');
export const setEnableKivPlusDarkMode = setter('SET_ENABLE_KIV_PLUS_DARK_MODE', 'enableKivPlusDarkMode');
export const setFeatureCardsOrder = setter('SET_FEATURE_CARDS_ORDER', 'featureCardsOrder');
export const setGlobalFeatureFlags = setter('SET_GLOBAL_FEATURE_FLAGS', 'globalFeatureFlags');
export const setInitialisationFailReason = setter('SET_INITIALISATION_FAIL_REASON', 'initialisationFailReason');
export const setIpAddress = setter('SET_IP_ADDRESS', 'ipAddress');
export const setIsAdjustInitialized = setter('SET_IS_ADJUST_INITIALIZED', 'isAdjustInitialized');
export const setIsAmplitudeInitialized = setter('SET_IS_AMPLITUDE_INITIALIZED', 'isAmplitudeInitialized');
export const setIsAppIncompatible = setter('SET_IS_APP_INCOMPATIBLE', 'isAppIncompatible');
export const setIsAppInitialized = setter('SET_IS_APP_INITIALIZED', 'isAppInitialized');
export const setIsAppsFlyerInitialized = setter('SET_IS_APPS_FLYER_INITIALIZED', 'isAppsFlyerInitialized');
export const setIsBottomTabBarVisible = setter('SET_IS_BOTTOM_TAB_BAR_VISIBLE', 'isBottomTabBarVisible');
export const setIsInsuranceEnabled = setter('SET_IS_INSURANCE_ENABLED', 'isInsuranceEnabled');
export const setIsMoengageInitialized = setter('SET_IS_MOENGAGE_INITIALIZED', 'isMoengageInitialized');
export const setIsMyWalletTransitionEnabled = setter(
  'SET_IS_MY_WALLET_TRANSITION_ENABLED',
  'isMyWalletTransitionEnabled',
);
export const setIsOnline = setter('SET_IS_ONLINE', 'isOnline');
export const setIsSplashScreenVisible = setter('SET_IS_SPLASH_SCREEN_VISIBLE', 'isSplashScreenVisible');
/**
 * Restarts the interval that checkLastInitializeTime measures. It takes a Date, since that thunk
 * calls getTime on it, or null to make a check due at once.
 */
export const setLastAccessCheckTime = setter('SET_LAST_ACCESS_CHECK_TIME', 'lastAccessCheckTime');
export const setLoanOnboardingEstimatedCalculatorValues = setter(
  'SET_LOAN_ONBOARDING_ESTIMATED_CALCULATOR_VALUES',
  'loanOnboardingEstimatedCalculatorValues',
);
export const setMaintenanceScreenProps = setter('SET_MAINTENANCE_SCREEN_PROPS', 'maintenanceScreenProps');
export const setMaliciousApps = setter('SET_MALICIOUS_APPS', 'maliciousApps');
export const setOtpSentAt = setter('SET_OTP_SENT_AT', 'otpSentAt');
export const setPhoneNumberUpdatedDate = setter('SET_PHONE_NUMBER_UPDATED_DATE', 'phoneNumberUpdatedDate');
export const setPostLoginMandatoryTaskChecked = setter(
  'SET_POST_LOGIN_MANDATORY_TASK_CHECKED',
  'postLoginMandatoryTaskChecked',
);
/**
 * Independent of setShowPreLoginMarketingScreen: storing the data does not raise the flag, and
 * lowering the flag does not clear the data.
 */
export const setPreLoginMarketingScreenData = setter(
  'SET_PRE_LOGIN_MARKETING_SCREEN_DATA',
  'preLoginMarketingScreenData',
);
export const setShowOnboardingSuccessScreen = setter(
  'SET_SHOW_ONBOARDING_SUCCESS_SCREEN',
  'showOnboardingSuccessScreen',
);
export const setShowPreLoginMarketingScreen = setter(
  'SET_SHOW_PRE_LOGIN_MARKETING_SCREEN',
  'showPreLoginMarketingScreen',
);
export const setShowScreenProtector = setter('SET_SHOW_SCREEN_PROTECTOR', 'showScreenProtector');
/** Shows the keys in place of the texts. No menu turns it on yet. */
export const setShowTranslationKeys = setter('SET_SHOW_TRANSLATION_KEYS', 'showTranslationKeys');
/**
 * Expects the complete props, isVisible included. The showSnackbar thunk fills that one in.
 */
export const setSnackbarProps = setter('SET_SNACKBAR_PROPS', 'snackbarProps');
export const setTheme = setter('SET_THEME', 'theme');

/**
 * Not made with setter, because one dispatch has to change two fields together.
 */
export const setInitialDeeplink = createAction('APP/SET_INITIAL_DEEPLINK', withPayload<string | null>);
export const resetIsBottomTabBarVisible = createAction('APP/RESET_IS_BOTTOM_TAB_BAR_VISIBLE');
export const registerTooltip = createAction('APP/REGISTER_TOOLTIP', withPayload<TooltipKey>);
export const deregisterTooltip = createAction('APP/DEREGISTER_TOOLTIP', withPayload<TooltipKey>);

/** The slice outlives a logout; this takes out of it what belonged to the customer. */
export const resetCustomerAppState = createAction('APP/RESET_CUSTOMER_APP_STATE');

/**
 * Takes lists of handlers by event name, so one action can add handlers for several events. They
 * join those already held and do not replace them.
 */
export const subscribeNotifications = createAction('APP/SUBSCRIBE_NOTIFICATIONS', withPayload<ServerEventHandlers>);
export const unsubscribeNotifications = createAction('APP/UNSUBSCRIBE_NOTIFICATIONS', withPayload<ServerEventHandlers>);

/**
 * Wraps one handler in the shape that the plural action takes. Keep a reference to the handler:
 * unsubscribing compares functions by identity, so an equal arrow function written anew would not
 * match.
 */
export const subscribeNotification = <Type extends Event>(eventType: Type, handler: ServerEventHandler<Type>) =>
  subscribeNotifications({ [eventType]: [handler] });

export const unsubscribeNotification = <Type extends Event>(eventType: Type, handler: ServerEventHandler<Type>) =>
  unsubscribeNotifications({ [eventType]: [handler] });

/**
 * The cases work on an Immer draft, so assigning to it leaves the previous state untouched. An
 * explicit case takes its action before the default case can see it.
 */
export const appReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setInitialDeeplink, (state, { payload }) => {
      state.initialDeeplink = payload;
      // Any string raises the flag, and null lowers it, so clearing the link also withdraws the
      // request to open it.
      state.shouldTriggerDeeplink = payload !== null;
    })
    .addCase(resetIsBottomTabBarVisible, (state) => {
      state.isBottomTabBarVisible = true;
    })
    .addCase(registerTooltip, (state, { payload }) => {
      // Turns the initial null into a list before the first key goes in.
      state.registeredTooltips ??= [];
      // A tooltip that registers twice is listed once, so a single deregistration removes it.
      if (!state.registeredTooltips.includes(payload)) state.registeredTooltips.push(payload);
    })
    .addCase(deregisterTooltip, (state, { payload }) => {
      // Does nothing if the list is null or lacks the key. The state object then stays the same,
      // and nobody who watches it is notified for nothing.
      if (state.registeredTooltips?.includes(payload)) {
        state.registeredTooltips = state.registeredTooltips.filter((key) => key !== payload);
      }
    })
    .addCase(resetCustomerAppState, (state) => {
      // Every login installs its own handlers. The one for its forced end is installed once, with the app.
      const forcedLogout = state.notificationSubscriptions[Event.ForcedCustomerLogoutEvent];
      const notificationSubscriptions = forcedLogout ? { [Event.ForcedCustomerLogoutEvent]: forcedLogout } : {};
      // The order of the spreads matters: the customer's defaults must come after the current
      // state to override it, and the trimmed handlers last. For example, featureCardsOrder goes
      // back to an empty list while theme and locale keep their values.
      return { ...state, ...initialCustomerState, notificationSubscriptions };
    })
    .addCase(subscribeNotifications, ({ notificationSubscriptions }, { payload }) => {
      // The destructured notificationSubscriptions is itself a draft, so writing to its entries
      // reaches the state. Assigning to the variable would not.
      for (const [eventType, handlers] of Object.entries(payload)) {
        // A handler that is registered again, as at a second login, still runs once.
        const all = new Set<ServerEventHandler>([...(notificationSubscriptions[eventType] ?? []), ...handlers]);
        // A Set keeps insertion order, so older handlers stay ahead of newer ones. With [a] held
        // and [a, b] arriving, the result is [a, b].
        notificationSubscriptions[eventType] = [...all];
      }
    })
    .addCase(unsubscribeNotifications, ({ notificationSubscriptions }, { payload }) => {
      for (const [eventType, handlers] of Object.entries(payload)) {
        const leaving = new Set<ServerEventHandler>(handlers);
        // Undefined if the event has no entry. Handlers that were never added are passed over
        // without an error.
        const staying = notificationSubscriptions[eventType]?.filter((handler) => !leaving.has(handler));
        // Removes the entry along with its last handler, so unsubscribing leaves no empty list
        // behind. Taking a from [a, b] leaves [b], and taking b as well deletes the key.
        if (staying?.length) notificationSubscriptions[eventType] = staying;
        else delete notificationSubscriptions[eventType];
      }
    })
    .addDefaultCase(applySetter),
);
