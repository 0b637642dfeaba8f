import {
  useForceEmailVerification,
  useForcePhoneNumberVerification,
  useForceUpdateEmail,
  useForceUpdatePhoneNumber,
  useRetakeApplication,
} from './taskHooks';

export function usePostLoginMandateCheck() {
  const tasksInOrder = [
    { route: 'RetakeApplicationStack', ...useRetakeApplication() },
    { route: 'ForceEmailVerification', ...useForceEmailVerification() },
    { route: 'ForceUpdatePhoneNumber', ...useForceUpdatePhoneNumber() },
    { route: 'ForcePhoneNumberVerification', ...useForcePhoneNumberVerification() },
    { route: 'ForceUpdateEmail', ...useForceUpdateEmail() },
  ] as const;

  const route = tasksInOrder.find(({ shouldShowOverlay }) => shouldShowOverlay)?.route ?? null;
  return { route, hasMandateCheck: route !== null };
}

export type MandatoryTaskRoute = NonNullable<ReturnType<typeof usePostLoginMandateCheck>['route']>;
