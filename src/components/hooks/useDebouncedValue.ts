import { useEffect, useState } from 'react';
import { DEBOUNCE_TIME } from './DEBOUNCE_TIME';

/** The value, once it has stayed the same for `delay` milliseconds. */
export function useDebouncedValue<Value>(value: Value, delay = DEBOUNCE_TIME): Value {
  const [settled, setSettled] = useState(() => value);

  useEffect(() => {
    const timer = setTimeout(() => setSettled(() => value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);

  return settled;
}
