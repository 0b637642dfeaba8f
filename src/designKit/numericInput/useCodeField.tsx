import { useEffect, useId, useState } from 'react';
import { type KeyboardTypeOptions, TextInput, type TextInputProps } from 'react-native';
import { inputStyles, PLATFORM_INPUT_PROPS } from '#/designKit/inputFrame/inputStyles';
import { type InputRef, useInputFocus } from '#/designKit/inputFrame/useInputFocus';
import { NEVER_STORED } from './neverStored';
import { readCode } from './readCode';

export const DEFAULT_CODE_LENGTH = 6;

export type CodeFieldProps = {
  value: string;
  onChangeText: (code: string) => void;
  /** Called after `onChangeText` when the last digit has arrived. */
  onComplete?: (code: string) => void;
  onSubmit?: () => void;
  /** The field's name, for screen readers too. */
  label: string;
  length?: number;
  /** A secret: neither shown, spoken nor stored. */
  masked?: boolean;
  errorMessage?: string;
  helperText?: string;
  isDisabled?: boolean;
  /** Takes the focus at first, and again whenever it is enabled. */
  autoFocus?: boolean;
  keyboardType?: KeyboardTypeOptions;
  ref?: InputRef;
  testID?: string;
};

/**
 * The one invisible input that takes a code's keys, pastes and fills. `field` goes over the drawn cells, and `messageId`
 * to the text under them.
 */
export function useCodeField({
  value,
  onChangeText,
  onComplete,
  onSubmit,
  label,
  length = DEFAULT_CODE_LENGTH,
  masked,
  errorMessage,
  helperText,
  isDisabled,
  autoFocus,
  keyboardType = 'number-pad',
  ref,
  testID,
}: CodeFieldProps) {
  const { input, isFocused, inputProps } = useInputFocus({ ref });
  const messageId = useId();
  const [isCursorAstray, setIsCursorAstray] = useState(false);

  useEffect(() => {
    if (!autoFocus || isDisabled) return;
    input.current?.focus();
    if (input.current?.isFocused()) return;
    // A modal that leaves as this field arrives lets go of the screen a moment later.
    const frame = requestAnimationFrame(() => input.current?.focus());
    return () => cancelAnimationFrame(frame);
  }, [autoFocus, isDisabled, input]);

  const change = (text: string) => {
    setIsCursorAstray(false);
    const code = readCode(value, text, length);
    if (code === value) return;
    onChangeText(code);
    if (code.length === length) onComplete?.(code);
  };

  // The drawn cursor is always after the last digit, so the real one must be too.
  const keepCursorAtEnd: TextInputProps['onSelectionChange'] = ({ nativeEvent: { selection } }) => {
    setIsCursorAstray(selection.start === selection.end && selection.end < value.length);
  };

  const field = (
    <TextInput
      {...PLATFORM_INPUT_PROPS}
      {...inputProps}
      aria-label={label}
      aria-invalid={Boolean(errorMessage)}
      aria-describedby={(errorMessage || helperText) && messageId}
      value={value}
      onChangeText={change}
      onSubmitEditing={() => onSubmit?.()}
      selection={isCursorAstray ? { start: value.length, end: value.length } : undefined}
      onSelectionChange={keepCursorAtEnd}
      readOnly={isDisabled}
      keyboardType={keyboardType}
      secureTextEntry={masked}
      autoComplete={masked ? NEVER_STORED : 'one-time-code'}
      autoCorrect={false}
      autoFocus={autoFocus && !isDisabled}
      caretHidden
      testID={testID}
      style={[inputStyles.bare, inputStyles.invisible]}
    />
  );

  return {
    field,
    isFocused: isFocused && !isDisabled,
    positions: Array.from({ length }, (_, position) => position),
    messageId,
  };
}
