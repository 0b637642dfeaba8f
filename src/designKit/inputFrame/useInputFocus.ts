import { type Ref, useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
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

  // A slider changes the value while it is pressed, so before the end of the press, which `onBlur` waits for.
  const latestOnBlur = useRef(onBlur);
  useLayoutEffect(() => {
    latestOnBlur.current = onBlur;
  });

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
        latestOnBlur.current?.(event);
      }),
  } satisfies Options;

  return { input, isFocused, inputProps, focus: () => input.current?.focus() };
}
