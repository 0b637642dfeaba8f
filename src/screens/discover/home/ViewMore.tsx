/*
 * Draws a round button with a caption below it, for the end of a sideways list. A press only calls
 * the handler; the caller decides what it adds and when the button goes away.
 */
import './texts';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';

/**
 * Also sets the radius: half of 40 is 20, which makes the square a circle.
 */
const BUTTON_SIZE = 40;

export function ViewMore({ onPress }: { onPress: () => void }) {
  const t = useTranslation();
  // Serves as the button's accessible name and as the caption. The caption is hidden from screen
  // readers, so the words are not read twice.
  const label = t('discover.highlight.viewMore');
  return (
    <View style={styles.column}>
      <Pressable
        role="button"
        aria-label={label}
        onPress={onPress}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <TouchTarget />
        <Icon name="chevronForward" size={16} />
      </Pressable>
      <Text type="Label2LightBlack" aria-hidden>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: 136, alignItems: 'center', justifyContent: 'center', gap: 12 },
  button: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: BUTTON_SIZE / 2,
    borderColor: Colors.Supporting.grey300,
  },
  pressed: { backgroundColor: Colors.Supporting.grey200 },
});
