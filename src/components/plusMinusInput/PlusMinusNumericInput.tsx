import { Decimal } from 'decimal.js';
import { useId, useState } from 'react';
import { addCommas } from '#/components/numbers/decimalText';
import { roundToPrecision } from '#/components/numbers/rounding';
import { SpokenValue } from '#/components/spokenValue/SpokenValue';
import { InvisibleNumericInput, type InvisibleNumericInputProps } from '#/designKit/numericInput/InvisibleNumericInput';
import { NumericInputValue } from '#/designKit/numericInput/NumericInputValue';
import { NumericInputWrapper } from '#/designKit/numericInput/NumericInputWrapper';
import { StepButton } from './StepButton';

export type Props = Omit<InvisibleNumericInputProps, 'onChangeValue'> & {
  /** An emptied field reports 0, and 0 shows as an empty field. */
  onChangeValue: (value: number) => void;
  interval: number;
  /** What the minus control takes away, where it differs. */
  intervalDown?: number;
  errorMessage?: string;
};

export function PlusMinusNumericInput({
  value = 0,
  onChangeValue,
  interval,
  intervalDown = interval,
  errorMessage,
  ...input
}: Props) {
  const { placeholder, isDisabled, decimalPlace = 2, minValue = 0, maxValue = Number.POSITIVE_INFINITY } = input;
  const shown = value || undefined;
  const messageId = useId();
  // What the customer has found here or typed. Any other value comes from a button, here or beside the field.
  const [known, setKnown] = useState<number | undefined>(value);
  if (known !== undefined && known !== value) setKnown(undefined);

  // The maximum wins where the limits cross, as with a balance below the smallest order.
  const step = (change: number) =>
    onChangeValue(
      roundToPrecision(Decimal.min(Decimal.max(Decimal.add(value, change), minValue), maxValue), decimalPlace),
    );

  function enter(typed = 0) {
    setKnown(typed);
    onChangeValue(typed);
  }

  return (
    <InvisibleNumericInput {...input} value={shown} onChangeValue={enter} messageId={errorMessage && messageId}>
      <NumericInputWrapper
        placeholder={placeholder}
        value={shown}
        errorMessage={errorMessage}
        isDisabled={isDisabled}
        focusOnWrapperPress
        leftElement={
          <StepButton
            direction="decrease"
            fieldLabel={placeholder}
            isDisabled={isDisabled || value <= minValue}
            onPress={() => step(-intervalDown)}
          />
        }
        rightElement={
          <StepButton
            direction="increase"
            fieldLabel={placeholder}
            isDisabled={isDisabled || value >= maxValue}
            onPress={() => step(interval)}
          />
        }
      >
        <NumericInputValue isDisabled={isDisabled} errorMessage={errorMessage} />
      </NumericInputWrapper>
      <SpokenValue>{known === undefined ? addCommas(value) : undefined}</SpokenValue>
    </InvisibleNumericInput>
  );
}
