import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Keyboard, type TextInputInstance, type TextInputProps } from 'react-native';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { afterPress, endWait } from './afterPress';

export type InputRef = Ref<TextInputInstance>;

type Options = Pick<TextInputProps, 'onFocus' | 'onBlur'> & { ref?: InputRef };

/** Follows the focus of a platform input, which takes the returned `inputProps`. */
export function useInputFocus({ ref, onFocus, onBlur }: Options) {
  const input = useRef<TextInputInstance>(null);
  const [isFocused, setIsFocused] = useState(false);
  useImperativeHandle<TextInputInstance | null, TextInputInstance | null>(ref, () => input.current, []);

  // Android's back button hides the keyboard but leaves the focus, and a tap then would not bring it back.
  useEffect(() => {
    const subscription = Keyboard.addListener(IS_ANDROID ? 'keyboardDidHide' : 'keyboardWillHide', () => {
      if (IS_ANDROID) input.current?.blur();
      else setIsFocused(input.current?.isFocused() ?? false);
    });
    return () => subscription.remove();
  }, []);

  const inputProps = {
    ref: input,
    onFocus: (event) => {
      // The field that was left comes first.
      endWait();
      setIsFocused(true);
      onFocus?.(event);
    },
    onBlur: (event) =>
      afterPress(() => {
        setIsFocused(false);
        onBlur?.(event);
      }),
  } satisfies Options;

  return { input, isFocused, inputProps, focus: () => input.current?.focus() };
}
