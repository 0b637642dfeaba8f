import { AvailableAuthenticatorChoice } from '#/core/identity/AvailableAuthenticatorChoice';

const { ADoSFace, CsVideo, SmsOtp } = AvailableAuthenticatorChoice;

/** In the order in which they are shown when the bank has no preference. */
export const STEP_UP_FACTORS = [ADoSFace, CsVideo, SmsOtp] as const;
export type StepUpFactor = (typeof STEP_UP_FACTORS)[number];

const isStepUpFactor = (choice: string): choice is StepUpFactor => STEP_UP_FACTORS.some((factor) => factor === choice);

export function calculatesStepUpOptions(
  preferredFactors: readonly string[],
  availableFactors: readonly string[],
  enabledFactors: readonly string[],
): StepUpFactor[] {
  const ordered: readonly string[] = preferredFactors.length > 0 ? preferredFactors : STEP_UP_FACTORS;
  return ordered
    .filter(isStepUpFactor)
    .filter((factor) => availableFactors.includes(factor) && enabledFactors.includes(factor));
}
