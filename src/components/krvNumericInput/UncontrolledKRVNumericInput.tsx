/*
 * Keeps the typed number itself, for a caller that only wants to hear of changes.
 */
import { useState } from 'react';
import { KRVNumericInput, type KRVNumericInputProps } from './KRVNumericInput';

type Props = Omit<KRVNumericInputProps, 'value'> & { defaultValue?: number };

/** Nothing uses it yet. */
export function UncontrolledKRVNumericInput({ defaultValue, onChangeNumber, ...props }: Props) {
  // Read once, on mount: a later `defaultValue` does not reach the field.
  const [shown, setShown] = useState(defaultValue);
  const change = (value: number | undefined) => {
    setShown(value);
    onChangeNumber?.(value);
  };
  return <KRVNumericInput {...props} value={shown} onChangeNumber={change} />;
}
