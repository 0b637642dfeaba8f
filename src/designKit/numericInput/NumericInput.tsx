import { InvisibleNumericInput, type InvisibleNumericInputProps } from './InvisibleNumericInput';
import { NumericInputValue, type NumericInputValueProps } from './NumericInputValue';
import { NumericInputWrapper, type NumericInputWrapperProps } from './NumericInputWrapper';

export type NumericInputProps = InvisibleNumericInputProps &
  NumericInputValueProps &
  Omit<NumericInputWrapperProps, 'children'>;

export function NumericInput({ leftElement, ...props }: NumericInputProps) {
  return (
    <InvisibleNumericInput {...props}>
      <NumericInputWrapper {...props}>
        <NumericInputValue {...props} leftElement={leftElement} />
      </NumericInputWrapper>
    </InvisibleNumericInput>
  );
}
