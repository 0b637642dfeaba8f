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
  return (
    <InputWrapper
      state={InputStates.TYPED}
      label={placeholder}
      hasError={errorMessage !== undefined}
      isDisabled={indicator.isDisabled}
      bottomText={errorMessage ?? helperText}
    >
      <FlagIndicatorComponent
        {...indicator}
        containerStyle={styles.indicator}
        aria-label={`${placeholder}: ${indicator.currency}`}
      />
    </InputWrapper>
  );
}

const styles = StyleSheet.create({ indicator: { justifyContent: 'flex-start' } });
