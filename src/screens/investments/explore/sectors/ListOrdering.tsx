/*
 * Adapts titled options to TapToggle by renaming title to label and adding the shared tab
 * settings.
 */
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';

/**
 * One Key type links options, selection and callback, so onSelect can't report a key outside the
 * caller's set.
 */
export type ListOrderingProps<Key extends string> = {
  options: readonly { key: Key; title: string }[];
  selectedKey: Key;
  onSelect: (key: Key) => void;
};

export function ListOrdering<Key extends string>({ options, selectedKey, onSelect }: ListOrderingProps<Key>) {
  return (
    <TapToggle
      options={options.map(({ key, title }) => ({ key, label: title, ...commonTabOptionConfig }))}
      selectedKey={selectedKey}
      onPressTap={onSelect}
    />
  );
}
