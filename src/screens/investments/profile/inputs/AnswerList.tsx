/*
 * Draws the options as a group of round checkboxes that act as radio buttons, with dividers
 * between them. It keeps no state: the caller holds the selected key and must update it on change
 * for the mark to move.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { Divider } from '#/designKit/divider/Divider';
import { Spacings } from '#/designKit/theme/Spacings';
import type { QuestionOption } from '../questions/useQuestionOptions';

type Props = {
  'aria-label': string;
  options: readonly QuestionOption[];
  /**
   * Null, undefined or a key that matches no option leaves every row unmarked.
   */
  selectedKey?: string | null;
  onChange: (option: QuestionOption) => void;
};

/** All answers at a glance, one of which holds. */
export function AnswerList({ options, selectedKey, onChange, ...group }: Props) {
  // The aria-label arrives through the rest props and names the group.
  return (
    <View {...group} role="radiogroup" style={styles.list}>
      {options.map((option, index) => (
        <Fragment key={option.key}>
          {index > 0 && <Divider />}
          <Checkbox
            role="radio"
            circular
            checked={option.key === selectedKey}
            text={option.title}
            description={option.description}
            isDisabled={option.disabled}
            onChange={() => onChange(option)}
            containerStyle={styles.row}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginHorizontal: Spacings.L, marginTop: Spacings.S },
  row: { paddingVertical: Spacings.M },
});
