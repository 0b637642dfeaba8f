import { NavigationContext } from '@react-navigation/native';
import { use, useSyncExternalStore } from 'react';

/** Whether no other screen lies over the one around the caller. Outside a screen nothing can. */
export function useIsInFront(): boolean {
  const navigation = use(NavigationContext);

  function subscribe(onChange: () => void) {
    const stopFocus = navigation?.addListener('focus', onChange);
    const stopBlur = navigation?.addListener('blur', onChange);
    return () => {
      stopFocus?.();
      stopBlur?.();
    };
  }

  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}
