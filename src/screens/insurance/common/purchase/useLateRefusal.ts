import { useEffect, useEffectEvent } from 'react';
import type { SubmissionState } from '#/core/submission/useSubmission';
import type { Visibility } from '#/designKit/popupAlert/useIsVisible';
import type { ApplicationGate } from './useApplicationGate';

/** The confirmation may open before the bank has answered. A no that comes later closes it, and says why. */
export function useLateRefusal(
  gate: ApplicationGate,
  confirmation: Pick<Visibility, 'isVisible' | 'hide'>,
  { isSubmitting, page }: SubmissionState,
) {
  const isOverruled = confirmation.isVisible && (gate.isRefused || gate.notice !== undefined) && !isSubmitting && !page;
  const explain = useEffectEvent(() => {
    confirmation.hide();
    gate.explain();
  });
  useEffect(() => {
    if (isOverruled) explain();
  }, [isOverruled]);
}
