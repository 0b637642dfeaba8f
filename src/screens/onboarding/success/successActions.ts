/*
 * Brackets the life of the success page: mounting clears the marks that it is still to be shown,
 * and unmounting resets the account, card and credit data.
 */
import { AdjustEvents } from '#/core/analytics/vendors/AdjustEvents';
import { AdjustInstance } from '#/core/analytics/vendors/AdjustInstance';
import { setShowOnboardingSuccessScreen } from '#/core/state/appSlice';
import type { AppThunk } from '#/core/state/types';
import { AsyncStorageKeys } from '#/core/storage/AsyncStorageKeys';
import { removeItem } from '#/core/storage/storage';
import { setMainAccountNumber } from '#/domain/accounts/depositsSlice';
import { setMainCardNumber } from '#/domain/cards/cardsSlice';
import { setCreditLimit, setCreditStatus } from '#/domain/credit/creditSlice';

export const onboardingSuccessScreenMounted = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(setShowOnboardingSuccessScreen(false));
  // The store's flag is already down by now. If the removal rejects, the thunk stops here and the
  // event is not tracked.
  await removeItem(AsyncStorageKeys.SHOW_ONBOARDING_SUCCESS_SCREEN);
  AdjustInstance.trackEvent(AdjustEvents.AccountCreated);
};

export const onboardingSuccessScreenUnmount = (): AppThunk => (dispatch) => {
  dispatch(setMainAccountNumber(null));
  dispatch(setMainCardNumber(null));
  dispatch(setCreditStatus(null));
  // A null later limit is what getCreditTooltip takes as nothing to announce.
  dispatch(setCreditLimit({ creditLimit: 0, creditLimitAfterCardActivation: null }));
};
