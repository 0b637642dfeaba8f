import { useState } from 'react';

/** A drawer's own state: it starts anew at each opening, and stays as it is while the drawer slides away. */
export function useFreshOnOpening<Value>(isOpen: boolean, initial: Value) {
  const [value, setValue] = useState(initial);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setValue(initial);
  }
  return [value, setValue] as const;
}
