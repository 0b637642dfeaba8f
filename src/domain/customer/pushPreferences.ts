/*
 * Keeps the bank's record of language, push switch and push token in line with this phone. One
 * thunk tells whether the bank's copy is out of date, one adjusts it quietly, and one carries out
 * the customer's own choice. They share the two input builders, which read the token and the
 * system permission afresh on each call. Both thunks that save run the device profiling to its end
 * before they do.
 */
import { AppsFlyerClass } from '#/core/analytics/vendors/AppsFlyerClass';
import { MoEngageClass } from '#/core/analytics/vendors/MoEngageClass';
import { isPushNotificationEnabled } from '#/core/device/permissions';
import { performTmxProfiling } from '#/core/deviceRisk/performTmxProfiling';
import { Journey, Logger, Squad } from '#/core/log/Logger';
import { getDeviceToken, PUSH_CHANNEL } from '#/core/push/deviceToken';
import { updateSFMCPushNotificationPermission } from '#/core/push/updateSFMCPushNotificationPermission';
import type { AppThunk } from '#/core/state/types';
import { repeatIfUnanswered } from '#/core/submission/repeatIfUnanswered';
import { savePreferences } from './savePreferences';

export const PushNotificationSettingsUpdate = {
  ENABLE_PUSH: 'ENABLE_PUSH',
  DISABLE_PUSH: 'DISABLE_PUSH',
  /** Follows the system in switching push off, and never switches it on. */
  AUTO_ADJUST: 'AUTO_ADJUST',
} as const;
export type PushNotificationSettingsUpdate =
  (typeof PushNotificationSettingsUpdate)[keyof typeof PushNotificationSettingsUpdate];

const LOG_TAG = { squad: Squad.CUSTOMER, journey: Journey.UPDATE_CUSTOMER_METADATA };

export async function getPushNotificationInput(): Promise<{ token: string; channel: string } | undefined> {
  const token = await getDeviceToken();
  return token ? { token, channel: PUSH_CHANNEL } : undefined;
}

/** Undefined leaves the bank's switch as it is. */
export async function getPushEnabledInput(update: PushNotificationSettingsUpdate): Promise<boolean | undefined> {
  // Switching off needs no permission, so the system is not asked.
  if (update === PushNotificationSettingsUpdate.DISABLE_PUSH) return false;

  const isAllowed = await isPushNotificationEnabled();
  // With the permission granted the answer is undefined and not true, so a customer who switched
  // push off at the bank keeps it off.
  if (update === PushNotificationSettingsUpdate.AUTO_ADJUST) return isAllowed ? undefined : false;
  if (!isAllowed) Logger.info('Cannot enable push notifications, missing system permissions', {}, LOG_TAG);
  return isAllowed;
}

/**
 * The values as the bank last returned them, with null or undefined where it has no token or
 * channel.
 */
type HeldByBank = {
  localeFromBE: string;
  pushEnabledFromBE: boolean;
  pushNotificationChannelFromBE?: string | null;
  pushNotificationTokenFromBE?: string | null;
};

export const checkIfLocaleOrPushNotificationChanged =
  (held: HeldByBank): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    if (held.localeFromBE !== getState().app.locale) return true;
    // Checked one way only: a switch that is on at the bank but blocked by the system is a change,
    // the reverse is the customer's choice.
    if (held.pushEnabledFromBE && !(await isPushNotificationEnabled())) return true;

    const registration = await getPushNotificationInput();
    // `?? undefined` turns the bank's null into undefined. A phone without a token and a bank with
    // null for both fields thus compare as equal; otherwise they would count as changed at each
    // check.
    return (
      registration?.channel !== (held.pushNotificationChannelFromBE ?? undefined) ||
      registration?.token !== (held.pushNotificationTokenFromBE ?? undefined)
    );
  };

export const adjustLocaleAndPushNotificationPreference =
  ({ skipUpdatePushEnabled = false } = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(performTmxProfiling());
    // Read after the profiling, so a language chosen meanwhile is the one sent.
    const { locale } = getState().app;
    const pushEnabled = skipUpdatePushEnabled
      ? undefined
      : await getPushEnabledInput(PushNotificationSettingsUpdate.AUTO_ADJUST);
    const metadata = { pushNotification: await getPushNotificationInput() };
    // It runs while the home screen loads.
    await savePreferences({ metadata, preferences: { locale, pushEnabled } }, { affectsNoQuery: true });
  };

export const updateCustomerPushNotificationsPreference =
  (update: PushNotificationSettingsUpdate): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const pushNotification = await getPushNotificationInput();
    const pushEnabled = await getPushEnabledInput(update);
    // Captured before the two slow steps; the analytics calls below use this value whatever the
    // state holds by then.
    const { customerId } = getState().auth;
    await dispatch(performTmxProfiling());
    // The input is worked out beforehand, so a repeat sends the same values. If this rejects,
    // nothing below runs.
    await repeatIfUnanswered(() => savePreferences({ metadata: { pushNotification }, preferences: { pushEnabled } }));

    if (customerId) {
      MoEngageClass.getInstance().setUserUniqueId(customerId);
      AppsFlyerClass.getInstance().setCustomerId(customerId);
    }
    // Not awaited, so the caller does not wait for it.
    void updateSFMCPushNotificationPermission({});
  };
