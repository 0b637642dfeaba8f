import { useTypedSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import {
  forceEmailVerificationSelector,
  forcePhoneNumberVerificationSelector,
  forceUpdateEmailSelector,
  forceUpdatePhoneNumberSelector,
  personalDetailsRetakeApplicationSelector,
} from '#/domain/customer/selectors';

function useTask(selectPending: (state: RootState) => unknown) {
  return { shouldShowOverlay: Boolean(useTypedSelector(selectPending)) };
}

export const useRetakeApplication = () => useTask(personalDetailsRetakeApplicationSelector);
export const useForceEmailVerification = () => useTask(forceEmailVerificationSelector);
export const useForceUpdatePhoneNumber = () => useTask(forceUpdatePhoneNumberSelector);
export const useForcePhoneNumberVerification = () => useTask(forcePhoneNumberVerificationSelector);
export const useForceUpdateEmail = () => useTask(forceUpdateEmailSelector);
