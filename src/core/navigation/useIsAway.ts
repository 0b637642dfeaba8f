import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/** Asked after an answer: whether the customer has gone on to another screen, and no longer wants what they pressed. */
export function useIsAway() {
  // The compiler takes `use` for no hook, so it has to be asked to keep the result between renders.
  'use memo';
  const navigation = use(NavigationContext);
  return () => navigation?.isFocused() === false;
}
