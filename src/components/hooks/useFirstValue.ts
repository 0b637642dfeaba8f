import { useState } from 'react';

/** The first value that is there. Later ones change nothing. */
export function useFirstValue<Value extends object>(value: Value | undefined): Value | undefined {
  const [first, setFirst] = useState(value);
  if (!first && value) setFirst(value);
  return first ?? value;
}
