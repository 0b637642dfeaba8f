import { useState } from 'react';
import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import type { CheckboxDescription } from './CheckboxCard';

/** Any number of choices. `icons` lists them in the order in which they are shown and given back. */
export function useCheckboxInput<Key extends string>(
  icons: Record<Key, KivIconName>,
  initial: readonly Key[] | null | undefined,
  textOf: (key: Key) => string,
) {
  const [selected, setSelected] = useState(initial ?? []);
  const keys = safeGetObjectKeys(icons);

  const checkboxes = keys.map(
    (key): CheckboxDescription => ({
      key,
      icon: icons[key],
      text: textOf(key),
      checked: selected.includes(key),
      onChange: (isChecked) =>
        setSelected((current) => keys.filter((other) => (other === key ? isChecked : current.includes(other)))),
    }),
  );
  return { selected, checkboxes };
}
