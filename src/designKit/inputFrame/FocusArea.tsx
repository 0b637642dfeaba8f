import { Pressable, StyleSheet } from 'react-native';

/** Lets a press anywhere on a field's frame reach its input. Keys and screen readers go to the input itself. */
export function FocusArea({ onPress }: { onPress: () => void }) {
  return <Pressable aria-hidden accessible={false} tabIndex={-1} onPress={onPress} style={StyleSheet.absoluteFill} />;
}
