/*
 * Adapts a filter's options and value to a drawer that identifies its options by string keys.
 */
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { FilterOption, FilterValue } from '../filters';

/**
 * Stands in for null, which cannot be a key.
 */
const ALL = 'ALL';

/** A filter field that opens its options in a drawer. */
export function useSelection<Value extends string>(
  options: readonly FilterOption<Value>[],
  { value, onChange }: FilterValue<Value>,
) {
  const drawer = useIsVisible();
  return {
    drawer,
    valueLabel: options.find((option) => option.value === value)?.label ?? value ?? '',
    drawerOptions: options.map((option) => ({ key: option.value ?? ALL, title: option.label })),
    selectedOption: { key: value ?? ALL },
    onChange({ key }: { key: string }) {
      // The key "ALL" leads back to null, as does a key that matches no option.
      onChange(options.find((option) => (option.value ?? ALL) === key)?.value ?? null);
      drawer.hide();
    },
    disabled: options.length <= 1,
  };
}
