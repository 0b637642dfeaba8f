/*
 * Draws two pill-shaped toggles that act as one radio group. Neither keeps state: a press calls
 * the option's onPress, and the pill changes when the caller passes a new value. Keeping at most
 * one value true is therefore up to the caller.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { TouchTarget } from '#/designKit/button/TouchTarget';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { onKeys } from '#/platform/keyboard/onKeys';

export type TextToggleOptionProps = { label: string; value: boolean; onPress: () => void };

export function TextToggleOption({ label, value, onPress }: TextToggleOptionProps) {
  // Space calls the same onPress as a tap. Pressing the chosen pill calls it again and does not
  // clear it. In the styles, chosen must follow pill to override its border and background.
  return (
    <Pressable
      role="radio"
      aria-checked={value}
      aria-label={label}
      onPress={onPress}
      onKeyDown={onKeys({ ' ': onPress })}
      style={({ pressed }) => [styles.pill, value && styles.chosen, pressed && styles.pressed]}
    >
      <TouchTarget />
      <Text type={value ? 'Label2BoldWhite' : 'Label2BoldBlack'} textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}

export function SideBySideTextToggleOption({
  options: [first, second],
  ...group
}: {
  'aria-label': string;
  options: readonly [TextToggleOptionProps, TextToggleOptionProps];
}) {
  // The role comes after the spread, so nothing in group can replace it.
  return (
    <View {...group} role="radiogroup" style={styles.row}>
      <TextToggleOption {...first} />
      <TextToggleOption {...second} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacings.M },
  pill: {
    flex: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: Spacings.SM,
    paddingHorizontal: Spacings.M,
    borderWidth: 1,
    borderRadius: 28,
    borderColor: Colors.Supporting.grey400,
    backgroundColor: Colors.Primary.white,
  },
  chosen: { borderColor: Colors.Primary.brand, backgroundColor: Colors.Primary.brand },
  pressed: { opacity: 0.7 },
});
