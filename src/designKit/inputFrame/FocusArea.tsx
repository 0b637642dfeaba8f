import { Pressable, StyleSheet } from 'react-native';

/** In a browser a click would first take the focus from the input, which counts as leaving it. */
export const KEEPS_FOCUS = { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() };

/** Lets a press anywhere on a field's frame reach its input. Keys and screen readers go to the input itself. */
export function FocusArea({ onPress }: { onPress: () => void }) {
  return (
    <Pressable
      {...KEEPS_FOCUS}
      aria-hidden
      accessible={false}
      tabIndex={-1}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}
