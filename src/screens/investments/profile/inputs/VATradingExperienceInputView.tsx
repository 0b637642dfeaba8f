/*
 * Puts a yes-or-no question as two toggles side by side, with the answer held by the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';
import { SideBySideTextToggleOption } from './textToggles';

/** Null: not answered yet. */
export type VaTradingExperienceState = boolean | null;

type Props = {
  /** The question. */
  'aria-label': string;
  value: VaTradingExperienceState;
  onChange: (hasExperience: boolean) => void;
};

/**
 * Both sides compare strictly, so null chooses neither and false chooses "no" instead of looking
 * unanswered. The rest props carry the aria-label to the radio group.
 */
export function VATradingExperienceInputView({ value, onChange, ...group }: Props) {
  const t = useTranslation();
  return (
    <View style={styles.sides}>
      <SideBySideTextToggleOption
        {...group}
        options={[
          { label: t('common.cta.yes'), value: value === true, onPress: () => onChange(true) },
          { label: t('common.cta.no'), value: value === false, onPress: () => onChange(false) },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ sides: { marginHorizontal: Spacings.L } });
