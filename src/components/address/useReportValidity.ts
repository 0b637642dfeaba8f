import { useLayoutEffect } from 'react';

/** Before the paint, so that the form's button is never a frame behind its fields. */
export function useReportValidity(isValid: boolean, onValidityChange: (isValid: boolean) => void) {
  useLayoutEffect(() => onValidityChange(isValid), [isValid, onValidityChange]);
}
