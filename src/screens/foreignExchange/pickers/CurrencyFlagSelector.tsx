/*
 * Draws a chosen currency with its flag inside a labelled input frame, and hands the press
 * handler, the disabled state and the chevron on to the indicator.
 */
import { InputWrapper } from '#/components/inputFrame/InputWrapper';
import { InputStates } from '#/designKit/inputFrame/InputStates';
import { FlagIndicatorComponent } from './CurrencyIndicators';

type Props = {
  placeholder: string;
  currency: string;
  helperText?: string;
  errorMessage?: string;
  onPressDropdown?: () => void;
  isDisabled?: boolean;
  showChevron?: boolean;
};

/**
 * An error text takes the place of the helper text. Only undefined means "no error", so an empty
 * string would still mark the field.
 */
export function CurrencyFlagSelector({ placeholder, helperText, errorMessage, ...indicator }: Props) {
  return (
    <InputWrapper
      state={InputStates.TYPED}
      label={placeholder}
      hasError={errorMessage !== undefined}
      isDisabled={indicator.isDisabled}
      bottomText={errorMessage ?? helperText}
    >
      <FlagIndicatorComponent {...indicator} aria-label={`${placeholder}: ${indicator.currency}`} />
    </InputWrapper>
  );
}
