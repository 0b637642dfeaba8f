import { useId } from 'react';
import { InvisibleNumericInput, type InvisibleNumericInputProps } from './InvisibleNumericInput';
import { NumericInputValue, type NumericInputValueProps } from './NumericInputValue';
import { NumericInputWrapper, type NumericInputWrapperProps } from './NumericInputWrapper';

export type NumericInputProps = InvisibleNumericInputProps &
  NumericInputValueProps &
  Omit<NumericInputWrapperProps, 'children'>;

export function NumericInput({ leftElement, ...props }: NumericInputProps) {
  const messageId = useId();
  const hasMessage = Boolean(props.errorMessage || props.helperText);
  return (
    <InvisibleNumericInput {...props} messageId={hasMessage ? messageId : props.messageId}>
      <NumericInputWrapper {...props}>
        <NumericInputValue {...props} leftElement={leftElement} />
      </NumericInputWrapper>
    </InvisibleNumericInput>
  );
}
