import './texts';
import { DaonErrorCodes, getRetriesRemaining } from '#/auth/authenticator/DaonErrorCodes';
import { ErrorService } from '#/core/errors/ErrorService';
import type { TextKey } from '#/core/texts/defineTexts';

export type SelfieErrorButton = 'CANCEL' | 'CONTACTCS' | 'TRYAGAIN' | 'TRY_OTHER_METHOD' | 'GOT_IT';

export type SelfieFailure = {
  descriptionKey: TextKey;
  retries: number | null;
  primary: SelfieErrorButton;
  secondary?: SelfieErrorButton;
};

type WaysOut = { hasOtherMethod: boolean; canContactService: boolean };

/** What the popup says about a face that was not recognised. Other failures have alerts of their own. */
export function describeSelfieFailure(
  error: unknown,
  { hasOtherMethod, canContactService }: WaysOut,
): SelfieFailure | undefined {
  const code = ErrorService.getErrorCode(error);
  const retries = getRetriesRemaining(error);

  if (code === DaonErrorCodes.SelfieLocked) {
    if (hasOtherMethod) {
      const descriptionKey = 'iam.selfie.verification.unsuccessful.popup.lockedWithOtherOptions.description';
      return {
        descriptionKey,
        retries,
        primary: 'TRY_OTHER_METHOD',
        secondary: canContactService ? 'CONTACTCS' : 'CANCEL',
      };
    }
    return canContactService
      ? {
          descriptionKey: 'iam.selfie.verification.unsuccessful.popup.locked.description',
          retries,
          primary: 'CONTACTCS',
          secondary: 'CANCEL',
        }
      : {
          descriptionKey: 'iam.selfie.verification.unsuccessful.popup.lotOfTries.description',
          retries,
          primary: 'GOT_IT',
        };
  }

  if (code !== DaonErrorCodes.VERIFY_FACE_FAILED || retries === null) return undefined;
  return {
    descriptionKey: `iam.selfie.verification.unsuccessful.popup.retries.description${retries === 1 ? 2 : 1}`,
    retries,
    primary: 'TRYAGAIN',
    secondary: hasOtherMethod ? 'TRY_OTHER_METHOD' : 'CANCEL',
  };
}
