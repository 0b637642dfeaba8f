import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { onUserActivity } from '#/platform/userActivity/userActivity';

/** The customer has neither left the home screen nor begun to use it. */
export function useIsUntouched(): boolean {
  const isFocused = useIsFocused();
  const [isUntouched, setIsUntouched] = useState(true);

  useEffect(() => {
    if (!isFocused) setIsUntouched(false);
  }, [isFocused]);

  useEffect(() => (isUntouched ? onUserActivity(() => setIsUntouched(false)) : undefined), [isUntouched]);

  return isUntouched;
}
