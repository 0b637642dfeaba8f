/*
 * Shows a row of options that scrolls sideways, with an optional title above and a line below. The
 * parent owns the choice: a press reports the option's value, and the filled button follows
 * `selected`.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props<Value> = {
  title?: string;
  /**
   * The values also serve as React keys, so no two options may share one.
   */
  options: readonly { label: string; value: Value; testID?: string }[];
  /**
   * Left out, it matches no option and none is filled.
   */
  selected?: Value;
  onChange: (value: Value) => void;
  showBorder?: boolean;
  isDisabled?: boolean;
};

/** A row of small buttons of which the selected one is filled. */
export function TagToggle<Value extends string | number>({
  title,
  options,
  selected,
  onChange,
  showBorder = true,
  isDisabled = false,
}: Props<Value>) {
  // When the toggle is disabled, the selected button keeps its normal look and could still be
  // pressed, so the press handler tests `isDisabled` again. Otherwise a press on the selected
  // button reports its value once more, and `onChange` has to cope with a repeat.
  return (
    <View style={[styles.root, showBorder && styles.bordered]}>
      {title ? <Text type="Label2LightGrey700">{title}</Text> : null}
      <SidewaysScrollView style={styles.list} contentContainerStyle={styles.options}>
        {options.map(({ label, value, testID }) => (
          <Button
            key={value}
            label={label}
            testID={testID}
            size="SM"
            type={value === selected ? 'primary' : 'secondary'}
            aria-pressed={value === selected}
            accessibilityState={{ selected: value === selected }}
            // The choice stays in view.
            isDisabled={isDisabled && value !== selected}
            enableAndroidLabelWrapFix
            onPress={() => isDisabled || onChange(value)}
            mx="XS"
          />
        ))}
      </SidewaysScrollView>
    </View>
  );
}

/**
 * Without growth the list takes only the height of its buttons, and the width limit makes a long
 * row scroll instead of overflowing.
 */
const styles = StyleSheet.create({
  root: { alignItems: 'center', marginTop: Spacings.S },
  bordered: { borderBottomWidth: 1, borderBottomColor: Colors.Supporting.grey200 },
  list: { flexGrow: 0, maxWidth: '100%' },
  // The room around the buttons lies inside the list, which would clip their touch targets.
  options: { paddingTop: Spacings.S, paddingBottom: Spacings.SM },
});
