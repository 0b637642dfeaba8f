import { TIME_TO_RESEND_VERIFICATION_CODE } from '#/core/state/appActions';
import type { RootState } from '#/core/state/types';

/** Milliseconds between two SMS codes. The bank counts in seconds, our own default in milliseconds. */
export const resendWaitSelector = ({ rebinding: { otpResendRateInSeconds: rate } }: RootState): number =>
  rate === TIME_TO_RESEND_VERIFICATION_CODE ? rate : rate * 1000;

/** False while the journey still stands at the choice of factors, as it does after a refused first request. */
export const isSmsStepOpenSelector = ({ rebinding }: RootState): boolean =>
  rebinding.oAuthData !== null && rebinding.oAuthData !== rebinding.secondAuthenticatorChoicesOAuthData;
