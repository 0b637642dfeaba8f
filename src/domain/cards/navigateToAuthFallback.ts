import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getCardFallbackPreference } from './data/cardQueries';

/** Only a customer who has never chosen gets the introduction. Whoever has opened something else meanwhile keeps it. */
export async function navigateToAuthFallback(): Promise<void> {
  const origin = NavigationService.getCurrentRouteName();
  const preference = await getCardFallbackPreference().catch(() => undefined);
  if (NavigationService.getCurrentRouteName() !== origin) return;
  NavigationService.navigateWithParams(
    preference === undefined ? Routes.AuthFallbackIntro : Routes.AuthFallbackSetting,
  );
}
