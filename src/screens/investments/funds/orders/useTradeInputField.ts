import { useEffect, useState } from 'react';

const WHILE_TYPING = 300;
const AFTER_LEAVING = 50;

/** Says what is wrong with a value once the field is left, or shortly after each change with `isLive`. */
export function useTradeInputField<Value, ErrorType>(
  value: Value,
  validate: (value: Value) => ErrorType | null,
  isLive = false,
) {
  const [isFocused, setIsFocused] = useState(false);
  const [errorType, setErrorType] = useState<ErrorType | null>(null);

  useEffect(() => {
    if (isFocused && !isLive) return;
    const timer = setTimeout(() => setErrorType(() => validate(value)), isLive ? WHILE_TYPING : AFTER_LEAVING);
    return () => clearTimeout(timer);
  }, [value, isFocused, validate, isLive]);

  return {
    isFocused,
    errorType,
    setErrorType,
    onFocus: () => setIsFocused(true),
    onBlur: () => setIsFocused(false),
  };
}
