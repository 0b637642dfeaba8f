import { useRef, useState } from 'react';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { uuid } from '#/platform/crypto/random';
import { isRefusal } from './isRefusal';

/**
 * For an answer or a setting that does no harm when it is sent twice; money and orders go through `useSubmission`.
 * While it runs, a second call gets the same promise and the back button does nothing. A retry on the same screen
 * has the same request id.
 */
export function useSubmitOnce<Intent, Result>(send: (intent: Intent, requestId: string) => Promise<Result>) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const running = useRef<Promise<Result>>(undefined);
  const unsettled = useRef(new Map<string, string>());

  useBackHandler({ isDisabled: !isSubmitting });

  function submit(intent: Intent): Promise<Result> {
    if (running.current) return running.current;

    const key = JSON.stringify(intent) ?? '';
    const requestId = unsettled.current.get(key) ?? uuid();
    unsettled.current.set(key, requestId);
    setIsSubmitting(true);

    running.current = Promise.resolve()
      .then(() => send(intent, requestId))
      .then(
        (result) => {
          unsettled.current.delete(key);
          return result;
        },
        (error: unknown) => {
          if (isRefusal(error)) unsettled.current.delete(key);
          throw error;
        },
      )
      .finally(() => {
        running.current = undefined;
        setIsSubmitting(false);
      });
    return running.current;
  }

  return { submit, isSubmitting };
}
