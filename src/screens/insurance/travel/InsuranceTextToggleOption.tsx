/*
 * A row of text options of which one is chosen, built as a radio group for screen readers. The
 * component keeps no state: the parent says which option is selected and changes that in onPress.
 * Making sure that just one option has isSelected is therefore up to the parent.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { MIN_TOUCH_TARGET, Theme } from '#/designKit/theme/Theme';

type Props = { label: string; onPress: () => void; isSelected: boolean };

export function InsuranceTextToggleOption({ label, onPress, isSelected }: Props) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.option, isSelected && styles.on]}
    >
      <Text type={isSelected ? 'Label2BoldWhite' : 'Label2BoldBlack'} textAlign="center">
        {label}
      </Text>
    </Pressable>
  );
}

/** The frame around the options. */
export function InsuranceTextToggle(group: { 'aria-label': string; testID?: string; children: ReactNode }) {
  // The group's label, testID and children all arrive through the spread. Role and style come
  // after it, so they hold whatever the caller passes.
  return <View {...group} role="radiogroup" style={styles.toggle} />;
}

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xxl,
  },
  option: { flex: 1, minHeight: MIN_TOUCH_TARGET, justifyContent: 'center', borderRadius: Theme.borderRadius.xxl },
  on: { backgroundColor: Colors.Primary.black },
});
