/*
 * Renders a set of options as buttons of which the one matching the current value is highlighted.
 * It keeps no state: a press reports the new value, and the highlight moves once the parent passes
 * that value back.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { MODULE_BODY_PADDING } from '#/designKit/moduleContainer/Module';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FilterOption, FilterValue } from '../filters';

const PLACEHOLDERS = [0, 1, 2, 3, 4];

export type FilterButtonOptionsProps<Value extends string> = FilterValue<Value> & {
  options: readonly FilterOption<Value>[];
  /** Onto as many lines as they need, in place of one that scrolls sideways. */
  wrap?: boolean;
  /**
   * Has an effect only in the scrolling form, where placeholders replace the buttons.
   */
  isLoading?: boolean;
  testID?: string;
};

export function FilterButtonOptions<Value extends string>({
  options,
  value: selected,
  onChange,
  wrap = false,
  isLoading,
  testID,
}: FilterButtonOptionsProps<Value>) {
  // With a testID of "x", the value "USD" gives "x_USD", whether selected or not. Without one it
  // gives "filter-button-option-USD", followed by "-selected" while chosen. The null value is
  // dropped from the name.
  const idOf = (value: Value | null) =>
    testID
      ? [testID, value].filter(Boolean).join('_')
      : ['filter-button-option', value, value === selected && 'selected'].filter(Boolean).join('-');

  // Pressing the selected button does nothing, so a choice cannot be undone by a second press.
  const buttons = options.map(({ value, label }) => (
    <Button
      key={value ?? 'ALL'}
      size="SM"
      type={value === selected ? 'primary' : 'secondary'}
      aria-pressed={value === selected}
      accessibilityState={{ selected: value === selected }}
      label={label}
      testID={idOf(value)}
      onPress={() => value !== selected && onChange(value)}
    />
  ));

  if (wrap) return <View style={[styles.options, styles.wrapped]}>{buttons}</View>;
  return (
    <SidewaysScrollView contentContainerStyle={styles.options}>
      {isLoading
        ? PLACEHOLDERS.map((key) => (
            <RectangleLoadingSkeleton key={key} width={80} height={32} borderRadius="circular" />
          ))
        : buttons}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: Spacings.S, paddingHorizontal: MODULE_BODY_PADDING },
  wrapped: { flexWrap: 'wrap' },
});
