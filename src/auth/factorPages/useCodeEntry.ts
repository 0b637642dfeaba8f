import { useState } from 'react';

/** The props of a code field that sends itself with its last digit, and is empty again once the answer is in. */
export function useCodeEntry(onSubmit: (code: string) => Promise<unknown>) {
  const [value, setValue] = useState('');
  const [isSending, setIsSending] = useState(false);

  function onComplete(code: string) {
    setIsSending(true);
    // A failure that the caller leaves unhandled goes on to the global alert.
    void onSubmit(code).finally(() => {
      setValue('');
      setIsSending(false);
    });
  }

  return { value, onChangeText: setValue, onComplete, isDisabled: isSending, autoFocus: true };
}
