/*
 * Sends the customer to the e-mail verification screen with wording about trading. The bare import
 * has to stay: the keys travel as plain strings, and their words are defined there.
 */
import './texts';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';

export const openForceEmailVerification = (entryRoute: RouteName) =>
  NavigationService.navigateWithParams(Routes.ForceEmailVerification, {
    entryRoute,
    descriptionKey: 'investments.forceEmailVerification.description',
    backButtonLabelKey: 'investments.forceEmailVerification.cta.goBack',
    forceResetStateDisabled: true,
    isDismissible: true,
  });
