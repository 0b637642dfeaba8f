import { DaonService } from '#/auth/authenticator/DaonService';
import type { TranslationFunction } from '#/core/texts/useTranslation';

/** Sets up the face-capture screen for a journey that opens it, and releases the camera however that ends. */
export async function captureSelfie<Result>(
  { translate, isSecondFactor }: { translate: TranslationFunction; isSecondFactor: boolean },
  journey: () => Promise<Result>,
): Promise<Result> {
  DaonService.loadTranslations(translate);
  DaonService.setIsSecondFactor(isSecondFactor);
  // An earlier journey may have had others to offer.
  DaonService.setHasAlternativeAuthenticators(false);
  try {
    return await journey();
  } finally {
    DaonService.closeIosSelfieRegistrationUI();
    await DaonService.enforceCameraClosure();
  }
}
