import { CustomerExtendedStatus } from '#/core/graphql/schema.generated';
import { AuthLevel } from './AuthLevel';
import type { RootState } from './types';

const WEB_SESSION_ID_DIGITS = 6;

/** The customer has proved who they are. A token alone does not say so: there are tokens before a login. */
export const isLoggedInSelector = ({ auth }: RootState): boolean =>
  auth.token !== null && (auth.authLevel === AuthLevel.Acr1 || auth.authLevel === AuthLevel.Acr2);

/** Logged in, with an account that the bank has opened. */
export const isActiveCustomerSelector = (state: RootState): boolean =>
  isLoggedInSelector(state) && state.auth.extendedStatus === CustomerExtendedStatus.Active;

/** The token names somebody: a customer who is logged in, or an applicant whom the bank knows by their phone. */
export const hasCustomerSessionSelector = ({ auth }: RootState): boolean =>
  auth.token !== null && auth.authLevel !== AuthLevel.PreAcr0;

/** After a wipe there is no count until the next start, and the phone is at its first session again. */
export const getWebSessionId = ({ auth }: RootState): string =>
  String(auth.webSessionCount || 1).padStart(WEB_SESSION_ID_DIGITS, '0');

export const selectIsStepUpVisible = ({ auth }: RootState): boolean => auth.stepUpAuthenticationEvent !== null;
