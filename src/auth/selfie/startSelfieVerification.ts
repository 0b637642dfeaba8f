import { AppError } from '#/core/errors/AppError';
import { AuthAppErrorCodes } from '#/core/errors/codes/AuthAppErrors';
import { getFeatures } from '#/core/features/registry';
import type { AppThunk } from '#/core/state/types';
import type { TranslationFunction } from '#/core/texts/useTranslation';
import { SelfieAuthenticationManager } from './SelfieAuthenticationManager';
import type { VerificationPurpose } from './VerificationPurpose';

/** Answers whether the selfie passed; false when the customer closed the camera. */
type SelfieJourney = (translate: TranslationFunction) => AppThunk<Promise<boolean>>;

declare module '#/core/features/feature' {
  interface Feature {
    selfieJourneys?: { [Purpose in VerificationPurpose]?: () => Promise<SelfieJourney> };
  }
}

export const startSelfieVerification =
  (translate: TranslationFunction, purpose: VerificationPurpose): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const [loadJourney] = getFeatures().flatMap((feature) => feature.selfieJourneys?.[purpose] ?? []);
    if (!loadJourney) {
      throw new AppError(AuthAppErrorCodes.generic, {
        debugMessage: 'Unknown selfie verification purpose!',
        additionalData: { purpose },
      });
    }

    const journey = await loadJourney();
    await SelfieAuthenticationManager.saveSelfieLogDetailsToAsyncStorage({
      timestamp: new Date().toISOString(),
      verificationPurpose: purpose,
    });
    const hasPassed = await dispatch(journey(translate));
    if (hasPassed) await SelfieAuthenticationManager.forgetAttempt();
    return hasPassed;
  };
