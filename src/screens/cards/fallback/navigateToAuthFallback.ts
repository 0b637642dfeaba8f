import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { getCardFallbackPreference } from '../data/cardQueries';

/** Only a customer who has never chosen gets the introduction. */
export async function navigateToAuthFallback(): Promise<void> {
  const preference = await getCardFallbackPreference().catch(() => undefined);
  NavigationService.navigateWithParams(
    preference === undefined ? Routes.AuthFallbackIntro : Routes.AuthFallbackSetting,
  );
}
