import { StyleSheet } from 'react-native';
import { Button } from '#/designKit/button/Button';
import { KEEPS_FOCUS } from '#/designKit/inputFrame/FocusArea';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';

const SUGGESTION_GAP = 9;

export type InputSuggestionOption = { label: string; value: string };

export type Props<Suggestion extends InputSuggestionOption> = {
  suggestions: readonly Suggestion[];
  onSuggestionPress: (suggestion: Suggestion) => void;
  isDisabled?: boolean;
  isCentered?: boolean;
};

/** Completions under a text field. Pressing one leaves the keyboard open. */
export function InputSuggestions<Suggestion extends InputSuggestionOption>({
  suggestions,
  onSuggestionPress,
  isDisabled,
  isCentered,
}: Props<Suggestion>) {
  return (
    <SidewaysScrollView
      {...KEEPS_FOCUS}
      keyboardShouldPersistTaps="always"
      style={styles.list}
      contentContainerStyle={[styles.row, isCentered && styles.centred]}
    >
      {suggestions.map((suggestion) => (
        <Button
          key={suggestion.value}
          label={suggestion.label}
          type="secondary"
          size="SM"
          isDisabled={isDisabled}
          onPress={() => onSuggestionPress(suggestion)}
        />
      ))}
    </SidewaysScrollView>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { flexGrow: 1, gap: SUGGESTION_GAP, paddingVertical: Spacings.S },
  centred: { justifyContent: 'center' },
});
