/*
 * Finds the first task the customer still has to do after login, by running the selectors over the
 * store in the order of the table.
 */
import { useTypedSelector } from '#/core/state/hooks';
import {
  forceEmailVerificationSelector,
  forcePhoneNumberVerificationSelector,
  forceUpdateEmailSelector,
  forceUpdatePhoneNumberSelector,
  personalDetailsRetakeApplicationSelector,
} from '#/store/customer/selectors';

/** In the order in which they must be done. */
const TASKS = [
  { route: 'RetakeApplicationStack', isPending: personalDetailsRetakeApplicationSelector },
  { route: 'ForceEmailVerification', isPending: forceEmailVerificationSelector },
  { route: 'ForceUpdatePhoneNumber', isPending: forceUpdatePhoneNumberSelector },
  { route: 'ForcePhoneNumberVerification', isPending: forcePhoneNumberVerificationSelector },
  { route: 'ForceUpdateEmail', isPending: forceUpdateEmailSelector },
] as const;

export type MandatoryTaskRoute = (typeof TASKS)[number]['route'];

export function usePostLoginMandateCheck() {
  // If both the phone update and the email update are pending, 'ForceUpdatePhoneNumber' is
  // returned, as it stands earlier. The selector gives a plain string or null, so the caller
  // renders again only when the task changes.
  const route = useTypedSelector((state) => TASKS.find(({ isPending }) => isPending(state))?.route ?? null);
  return { route, hasMandateCheck: route !== null };
}
