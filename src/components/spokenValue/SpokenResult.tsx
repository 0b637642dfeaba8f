import { useState } from 'react';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import { SpokenValue } from './SpokenValue';

type Props = {
  /** What the customer has entered, where the result also moves by itself, as with a market: such moves are not told. */
  entry?: string;
  /** Nothing while it is being worked out. */
  children: string | undefined;
};

/** Tells a screen reader what comes of an entry, once the customer pauses. */
export function SpokenResult({ children: result, entry = result }: Props) {
  const isSettled = useDebouncedValue(entry) === entry;
  const [told, setTold] = useState({ entry, result });
  // An emptied field forgets what was told, so that the same amount is told again when it is entered anew.
  if (isSettled && told.entry !== entry && (result || told.result)) setTold({ entry: result && entry, result });
  return <SpokenValue>{told.result}</SpokenValue>;
}
