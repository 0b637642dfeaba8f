import { DrawerOptionsInput } from './DrawerOptionsInput';

/** What every picker of one coded value takes. */
export type KeyedInputProps<Key extends string> = {
  placeholder: string;
  /** The placeholder, unless given. */
  drawerTitle?: string;
  value?: Key | null;
  onChange: (key: Key) => void;
  isDisabled?: boolean;
  testID?: string;
};

type Props<Key extends string> = KeyedInputProps<Key> & { keys: readonly Key[]; titleOf: (key: Key) => string };

/** A single-choice picker for forms that hold the chosen code, not the option. */
export function KeyedOptionsInput<Key extends string>({
  keys,
  titleOf,
  value,
  onChange,
  drawerTitle,
  ...field
}: Props<Key>) {
  const options = keys.map((key) => ({ key, title: titleOf(key) }));
  return (
    <DrawerOptionsInput
      {...field}
      title={drawerTitle ?? field.placeholder}
      options={options}
      selectedOption={options.find(({ key }) => key === value)}
      onChange={({ key }) => onChange(key)}
    />
  );
}
