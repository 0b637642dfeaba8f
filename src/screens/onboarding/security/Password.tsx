import { useState } from 'react';
import { NewPasscodeScreen } from '#/auth/factorPages/NewPasscodeScreen';
import { useTypedDispatch } from '#/core/state/hooks';
import { FullScreenLoadingOverlay } from '#/designKit/loadingOverlay/FullScreenLoadingOverlay';
import { submitPassword } from './submitPassword';

export function Password() {
  const dispatch = useTypedDispatch();
  // The step before is still busy as this one arrives, and an overlay would take the focus from the field.
  const [isSubmitting, setIsSubmitting] = useState(false);

  function submit(passcode: string) {
    setIsSubmitting(true);
    return dispatch(submitPassword(passcode)).finally(() => setIsSubmitting(false));
  }

  return (
    <>
      <NewPasscodeScreen onSubmit={submit} />
      <FullScreenLoadingOverlay isVisible={isSubmitting} />
    </>
  );
}
