import { Alert, type AlertButton } from 'react-native';
import type { SystemAlert } from './types';

/** The system's own alert. Resolves when a button is pressed, with whether it was the confirming one. */
export function showSystemAlert({ title, message, confirmLabel, cancelLabel }: SystemAlert): Promise<boolean> {
  return new Promise((resolve) => {
    const confirm: AlertButton = { text: confirmLabel, onPress: () => resolve(true) };
    const cancel: AlertButton = { text: cancelLabel, style: 'cancel', onPress: () => resolve(false) };
    Alert.alert(title, message, cancelLabel ? [cancel, confirm] : [confirm], { onDismiss: () => resolve(false) });
  });
}
