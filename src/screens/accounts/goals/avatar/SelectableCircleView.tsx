/*
 * Turns any content into a round radio button, with a ring and a badge while it is selected.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { CIRCLE_SIZE, SELECTED_BORDER_WIDTH } from './circleSizes';
import { SelectionBadge } from './SelectionBadge';

type Props = {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  /**
   * Left out, the badge falls back to its own default, the tick.
   */
  icon?: KivIconName;
  testID?: string;
  children: ReactNode;
};

/**
 * The ring is a layer over the children, so selecting does not shrink them. The badge stays
 * outside the circle view, because `overflow: 'hidden'` would cut it off at the corner.
 */
export function SelectableCircleView({ label, isSelected, onPress, icon, testID, children }: Props) {
  return (
    <PressableOpacity role="radio" aria-label={label} aria-checked={isSelected} onPress={onPress} testID={testID}>
      <View style={styles.circle}>
        {children}
        {isSelected && <View style={[StyleSheet.absoluteFill, styles.ring]} />}
      </View>
      {isSelected && <SelectionBadge icon={icon} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  circle: { width: CIRCLE_SIZE, height: CIRCLE_SIZE, borderRadius: CIRCLE_SIZE / 2, overflow: 'hidden' },
  ring: { borderRadius: CIRCLE_SIZE / 2, borderWidth: SELECTED_BORDER_WIDTH, borderColor: Colors.Primary.brand },
});
