/*
 * Draws a labelled check box in a padded row and holds the tick itself. A change is stored first
 * and then passed to the owner through `onChange`, which is the only way the owner learns of it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Theme } from '#/designKit/theme/Theme';

export type CheckboxItemProps = {
  label: string;
  description?: string;
  onChange?: (checked: boolean) => void;
  defaultChecked?: boolean;
  isDisabled?: boolean;
  containerStyles?: StyleProp<ViewStyle>;
  checkboxStyles?: StyleProp<ViewStyle>;
};

/** A check box that keeps its own state. */
export function CheckboxItem({
  label,
  description,
  onChange,
  defaultChecked = false,
  isDisabled = false,
  containerStyles,
  checkboxStyles,
}: CheckboxItemProps) {
  // `defaultChecked` counts only on the first render; changing it later does nothing until the
  // item is mounted anew.
  const [checked, setChecked] = useState(defaultChecked);
  // This does not run on mount, so an owner that starts with a ticked box must already know that
  // it is ticked.
  const change = (next: boolean) => {
    setChecked(next);
    onChange?.(next);
  };
  // `containerStyles` comes last and so wins over the row's own spacing.
  return (
    <View style={[styles.row, containerStyles]}>
      <Checkbox
        checked={checked}
        text={label}
        description={description}
        onChange={change}
        isDisabled={isDisabled}
        containerStyle={checkboxStyles}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginHorizontal: Theme.spacing.l, paddingBottom: Theme.spacing.l } });
