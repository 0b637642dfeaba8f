import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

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
 * would be closed in this screen's place.
 */
export function useRunInFront() {
  const navigation = useNavigation();
  return (work: () => void) => runInFrontOf(navigation, work);
}
