/*
 * Offers help below the email field, one kind at a time: a corrected address as a button, or else
 * a row of providers to complete it with. It keeps no state and leaves applying the choice to its
 * parent's handlers.
 */
import { StyleSheet, View } from 'react-native';
import { type InputSuggestionOption, InputSuggestions } from '#/components/plusMinusInput/InputSuggestions';
import { Button } from '#/designKit/button/Button';

type Props = {
  suggestedEmail: string;
  onPressSuggestedEmail: () => void;
  providerSuggestions: readonly InputSuggestionOption[];
  onPressProviderSuggestion: (suggestion: InputSuggestionOption) => void;
  isDisabled?: boolean;
};

export function EmailInputSuggestions({ suggestedEmail, providerSuggestions, isDisabled = false, ...handlers }: Props) {
  // The correction goes first, and the empty text means there is none. With no providers either,
  // nothing is rendered.
  if (suggestedEmail) {
    return (
      <View style={styles.centred}>
        <Button
          size="SM"
          type="secondary"
          label={suggestedEmail}
          isDisabled={isDisabled}
          onPress={handlers.onPressSuggestedEmail}
        />
      </View>
    );
  }
  return providerSuggestions.length > 0 ? (
    <InputSuggestions
      suggestions={providerSuggestions}
      onSuggestionPress={handlers.onPressProviderSuggestion}
      isDisabled={isDisabled}
    />
  ) : null;
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
