import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { use } from 'react';

type Screen = Pick<NavigationProp<ParamListBase>, 'isFocused' | 'addListener'>;

/** Runs at once, or when the customer comes back to the screen. Once that is gone, nothing runs. */
export function runInFrontOf(screen: Screen, work: () => void) {
  if (screen.isFocused()) {
    work();
    return;
  }
  const stopListening = screen.addListener('focus', () => {
    stopListening();
    // Another answer, that came to the same screen, may have closed it a moment ago.
    runInFrontOf(screen, work);
  });
}

/**
 * For what replaces or closes this screen after an answer of the bank. An approval or a push that has opened meanwhile
 * would be closed in this screen's place. Outside a screen it runs at once.
 */
export function useRunInFront() {
  // The compiler takes `use` for no hook, so it has to be asked to keep the result between renders.
  'use memo';
  const navigation = use(NavigationContext);
  return (work: () => void) => (navigation ? runInFrontOf(navigation, work) : work());
}
