import { useNavigation } from '@react-navigation/native';

/**
 * For what replaces or closes this screen after an answer of the bank: it runs at once, or when the customer comes back.
 * An approval or a push that has opened meanwhile would be closed in this screen's place.
 */
export function useRunInFront() {
  const navigation = useNavigation();

  function runInFront(work: () => void) {
    if (navigation.isFocused()) {
      work();
      return;
    }
    const stopListening = navigation.addListener('focus', () => {
      stopListening();
      work();
    });
  }

  return runInFront;
}
