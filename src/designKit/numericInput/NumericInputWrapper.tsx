import { FocusArea } from '#/designKit/inputFrame/FocusArea';
import { getInputState } from '#/designKit/inputFrame/InputStates';
import { InputWrapper, type InputWrapperProps } from '#/designKit/inputFrame/InputWrapper';
import { type InvisibleNumericInputProps, useNumericField } from './InvisibleNumericInput';

export type NumericInputWrapperProps = Pick<InvisibleNumericInputProps, 'placeholder' | 'value'> &
  Omit<
    InputWrapperProps,
    'state' | 'label' | 'hasError' | 'hasSuccess' | 'bottomText' | 'bottomTextId' | 'pressArea'
  > & {
    errorMessage?: string;
    helperText?: string;
    isShownAsError?: boolean;
    focusOnWrapperPress?: boolean;
  };

export function NumericInputWrapper({
  placeholder,
  value,
  errorMessage,
  helperText,
  isShownAsError = false,
  focusOnWrapperPress,
  ...frame
}: NumericInputWrapperProps) {
  const { isFocused, inputRef, messageId } = useNumericField();
  return (
    <InputWrapper
      {...frame}
      state={getInputState(isFocused, value !== undefined)}
      label={placeholder}
      hasError={isShownAsError || Boolean(errorMessage)}
      bottomText={errorMessage || helperText}
      bottomTextId={messageId}
      pressArea={focusOnWrapperPress && !frame.isDisabled && <FocusArea onPress={() => inputRef.current?.focus()} />}
    />
  );
}
