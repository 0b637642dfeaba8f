import { PIN_CHECK_CONSECUTIVE_LENGTH, PIN_CHECK_DUPLICATION_LENGTH } from '#/auth/authenticator/constants';

/** Whether `length` digits in a row each differ from the one before by `step`. */
function hasRun(passcode: string, step: number, length: number): boolean {
  const digits = [...passcode].map(Number);
  return digits.some((first, start) =>
    Array.from({ length }).every((_, offset) => digits[start + offset] === first + offset * step),
  );
}

export const hasConsecutiveDigits = (passcode: string): boolean =>
  hasRun(passcode, 1, PIN_CHECK_CONSECUTIVE_LENGTH) || hasRun(passcode, -1, PIN_CHECK_CONSECUTIVE_LENGTH);

export const hasRepeatedDigits = (passcode: string): boolean => hasRun(passcode, 0, PIN_CHECK_DUPLICATION_LENGTH);
