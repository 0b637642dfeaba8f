import { createContext, type ReactNode, type RefObject, use, useEffect, useState } from 'react';
import type { ReturnKeyTypeOptions, TextInputInstance, TextInputProps } from 'react-native';
import { PLATFORM_INPUT_PROPS } from '#/designKit/inputFrame/inputStyles';
import { type InputRef, useInputFocus } from '#/designKit/inputFrame/useInputFocus';
import { editNumberText, readNumber, writeNumber } from './numberText';

type Selection = { start: number; end: number };

export type InvisibleNumericInputProps = {
  /** The field's label. */
  placeholder?: string;
  /** For screen readers, where the label alone would mislead. */
  spokenLabel?: string;
  value?: number;
  /** Without a number when the field is emptied. */
  onChangeValue?: (value: number | undefined) => void;
  /** A smaller number is raised to it when the field is left: on the way to 50 one types 5. */
  minValue?: number;
  /** A larger number cannot be typed. */
  maxValue?: number;
  decimalPlace?: number;
  returnKeyType?: ReturnKeyTypeOptions;
  onFocus?: () => void;
  onBlur?: () => void;
  onSubmit?: () => void;
  isDisabled?: boolean;
  focus?: boolean;
  inputRef?: InputRef;
  /** Of the text that explains the field or its error, while there is one. */
  messageId?: string;
  testID?: string;
};

type NumericField = {
  isFocused: boolean;
  inputRef: RefObject<TextInputInstance | null>;
  /** Digits and point as typed, without separators. */
  text: string;
  selection: Selection;
  messageId?: string;
  /** For the platform input, which the content lays over its drawn digits. */
  inputProps: TextInputProps & { ref: InputRef };
};

export const InvisibleNumericInputContext = createContext<NumericField | undefined>(undefined);

export function useNumericField(): NumericField {
  const field = use(InvisibleNumericInputContext);
  if (!field) throw new Error('The parts of a numeric input must stand inside an InvisibleNumericInput');
  return field;
}

/**
 * Turns keys into a number. The platform input never holds separators, so typing does not rewrite
 * its text and its cursor stays where the customer put it.
 */
export function InvisibleNumericInput({
  placeholder,
  spokenLabel = placeholder,
  value,
  onChangeValue,
  minValue,
  maxValue,
  decimalPlace = 2,
  returnKeyType,
  onFocus,
  onBlur,
  onSubmit,
  isDisabled,
  focus,
  inputRef,
  messageId,
  testID,
  children,
}: InvisibleNumericInputProps & { children: ReactNode }) {
  const [draft, setDraft] = useState<{ text: string; spelling?: string }>();
  const [movedSelection, setMovedSelection] = useState<Selection>();
  // After a refused or corrected edit the platform would put its cursor at the end.
  const [isSelectionForced, setIsSelectionForced] = useState(false);

  // "12." and "0.0" are no numbers yet: the typed text stands for as long as it means the value.
  // Callers hand back nothing for 0, and 0 for nothing.
  const typed = draft && (readNumber(draft.text) ?? 0) === (value ?? 0) ? draft : undefined;
  const text = typed?.text ?? writeNumber(value, decimalPlace);
  const selection =
    movedSelection && movedSelection.end <= text.length ? movedSelection : { start: text.length, end: text.length };

  const { input, isFocused, inputProps } = useInputFocus({
    ref: inputRef,
    onFocus: () => onFocus?.(),
    onBlur: () => {
      setDraft(undefined);
      if (text && value !== undefined && minValue !== undefined && value < minValue) onChangeValue?.(minValue);
      onBlur?.();
    },
  });

  useEffect(() => {
    if (focus && !isDisabled) input.current?.focus();
  }, [focus, isDisabled, input]);

  const change = (edited: string) => {
    const next = editNumberText(text, edited, selection, { decimalPlace, maxValue }, typed?.spelling);
    setDraft(next);
    setMovedSelection({ start: next.cursor, end: next.cursor });
    setIsSelectionForced(next.text !== edited);
    if (next.text !== text) onChangeValue?.(readNumber(next.text));
  };

  const field: NumericField = {
    isFocused: isFocused && !isDisabled,
    inputRef: input,
    text,
    selection,
    messageId,
    inputProps: {
      ...PLATFORM_INPUT_PROPS,
      ...inputProps,
      'aria-label': spokenLabel,
      'aria-disabled': isDisabled,
      value: text,
      onChangeText: change,
      selection: isSelectionForced ? selection : undefined,
      onSelectionChange: ({ nativeEvent }) => {
        setMovedSelection(nativeEvent.selection);
        setIsSelectionForced(false);
      },
      onSubmitEditing: onSubmit && (() => onSubmit()),
      inputMode: decimalPlace > 0 ? 'decimal' : 'numeric',
      returnKeyType,
      readOnly: isDisabled,
      autoComplete: 'off',
      autoCorrect: false,
      caretHidden: true,
      testID,
    },
  };

  return <InvisibleNumericInputContext value={field}>{children}</InvisibleNumericInputContext>;
}
