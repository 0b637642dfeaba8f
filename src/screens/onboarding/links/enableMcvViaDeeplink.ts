/*
 * Switches on onboarding with a Mainland China identity card after a link was opened, and tells
 * the user so.
 */
import './texts';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { setItem } from '#/core/storage/storage';
import { getTranslation } from '#/core/texts/getTranslation';
import { setIsMcvEnabledViaDeeplink } from '#/domain/onboarding/onboardingSlice';
import { showSystemAlert } from '#/platform/systemDialog/showSystemAlert';
import { isMcvEnabledSelector } from '../selectors';

export const enableMcvViaDeeplink = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // Opening the link again once enabled shows no second alert and writes nothing.
  if (isMcvEnabledSelector(getState())) return;
  const { locale, appStrings } = getState().app;

  // Not awaited, so the switch doesn't wait for the alert to be closed.
  void showSystemAlert({
    title: getTranslation('onboarding.mcv.deeplink.enabled.description', locale, appStrings),
    confirmLabel: getTranslation('common.cta.ok', locale, appStrings),
  });
  dispatch(setIsMcvEnabledViaDeeplink(true));
  // Kept under the key that `restoreMcvSwitch` reads back.
  await setItem(AsyncStorageKeys.IS_MCV_ENABLED_VIA_DEEPLINK, true);
};
