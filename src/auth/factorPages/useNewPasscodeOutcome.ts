import './texts';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';

/** What follows from a new passcode. Whoever chose it because of somebody else hears what that doesn’t end. */
export function useNewPasscodeOutcome(description: string): string {
  const t = useTranslation();
  const hasBiometrics = useTypedSelector((state) => state.auth.bioLoginMethod !== null);
  return hasBiometrics ? spaceAfter(description) + t('iam.newPasscode.biometricsStay') : description;
}
