/*
 * Holds a single choice among options and draws them as a row of buttons. The hook returns exactly
 * the props the component takes, so a screen can spread its result into the component and read
 * `selectedOption` for its own query.
 */
import '../texts';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';

type Chip<Value extends string> = { label: string; value: Value };

export function useFilterGroup<Value extends string>(options: readonly Chip<Value>[], initialSelection: Value) {
  // `initialSelection` counts on the first render alone; a later change of the argument does not
  // move the selection.
  const [selectedOption, setSelectedOption] = useState(initialSelection);
  const onSelect = useCallback((value: Value) => setSelectedOption(value), []);
  // `options` pass through without being stored, so newly translated labels show on the next
  // render while the selection stays.
  return { options, onSelect, selectedOption };
}

/** One row of choices, of which one holds. */
export function FilterGroup<Value extends string>({
  options,
  onSelect,
  selectedOption,
}: ReturnType<typeof useFilterGroup<Value>>) {
  const t = useTranslation();
  return (
    <SidewaysScrollView
      role="radiogroup"
      aria-label={t('investments.explore.search.drawer.sort')}
      contentContainerStyle={styles.row}
    >
      {options.map(({ label, value }) => (
        <Button
          key={value}
          role="radio"
          aria-checked={value === selectedOption}
          size="SM"
          type={value === selectedOption ? 'primary' : 'secondary'}
          label={label}
          onPress={() => onSelect(value)}
        />
      ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  row: { gap: Spacings.S, paddingHorizontal: Spacings.L, paddingVertical: Spacings.M },
});
