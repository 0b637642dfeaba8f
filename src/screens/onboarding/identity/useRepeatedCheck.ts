import { useRef, useState } from 'react';
import { useTypedDispatch } from '#/core/state/hooks';
import { repeatIdentityCheck } from './identityActions';

/** Repeats the identity check, one run at a time, and hands on its id unless it was cancelled. */
export function useRepeatedCheck(onPassed: (identityVerificationId: string) => Promise<unknown>) {
  const dispatch = useTypedDispatch();
  const [isLoading, setIsLoading] = useState(false);
  // Kept, so that a failure of what follows does not cost another scan.
  const passedCheck = useRef<string>(undefined);

  async function check() {
    const id = passedCheck.current ?? (await dispatch(repeatIdentityCheck()));
    passedCheck.current = id;
    if (id) await onPassed(id);
  }

  function onPress() {
    if (isLoading) return;
    setIsLoading(true);
    void check().finally(() => setIsLoading(false));
  }

  return { isLoading, onPress };
}
