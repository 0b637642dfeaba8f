import { useState } from 'react';
import { KRVNumericInput, type KRVNumericInputProps } from './KRVNumericInput';

type Props = Omit<KRVNumericInputProps, 'onChangeNumber' | 'onBlur'> & {
  defaultValue?: number;
  onChangeNumber?: (value: number) => void;
  onBlur?: (value: number) => void;
};

/** May be blank while the customer types, but reports 0 for it and shows 0 when left. */
export function NonemptyKRVNumericInput({ value, defaultValue, onChangeNumber, onFocus, onBlur, ...props }: Props) {
  const [shown, setShown] = useState(defaultValue ?? value);

  // Only a change of the caller's value counts, or it would undo `defaultValue` and a cleared 0.
  const [lastValue, setLastValue] = useState(value);
  if (!Object.is(value, lastValue)) {
    setLastValue(value);
    if (value !== (shown ?? 0)) setShown(value ?? 0);
  }

  return (
    <KRVNumericInput
      {...props}
      value={shown}
      onChangeNumber={(typed) => {
        setShown(typed);
        onChangeNumber?.(typed ?? 0);
      }}
      onFocus={() => {
        if (shown === 0) setShown(undefined);
        onFocus?.();
      }}
      onBlur={() => {
        // Whatever else is set here would outlast a value that is still on its way from the caller.
        if (shown === undefined) setShown(0);
        onBlur?.(shown ?? 0);
      }}
    />
  );
}
