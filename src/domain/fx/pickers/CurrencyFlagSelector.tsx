/*
 * Shows a currency and its flag inside a labelled input frame, with one line of text underneath.
 * It does no picking itself: a press goes to `onPressDropdown`.
 */
import { useId } from 'react';
import { StyleSheet } from 'react-native';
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

export function CurrencyFlagSelector({ placeholder, helperText, errorMessage, ...indicator }: Props) {
  const messageId = useId();
  // An error takes the place of the hint. The id links this text to the pressable for screen
  // readers, and is left out when there is no text to point to.
  const message = errorMessage ?? helperText;
  return (
    <InputWrapper
      state={InputStates.TYPED}
      label={placeholder}
      hasError={errorMessage !== undefined}
      isDisabled={indicator.isDisabled}
      bottomText={message}
      bottomTextId={messageId}
    >
      <FlagIndicatorComponent
        {...indicator}
        containerStyle={styles.indicator}
        aria-label={`${placeholder}: ${indicator.currency}`}
        aria-describedby={message && messageId}
      />
    </InputWrapper>
  );
}

const styles = StyleSheet.create({ indicator: { justifyContent: 'center' } });
