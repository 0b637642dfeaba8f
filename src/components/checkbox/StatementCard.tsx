/*
 * Puts a checkbox in a card without a shadow. It keeps no state: the text, the tick and the change
 * handler pass straight through from the caller.
 */
import { StyleSheet } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CheckboxProps } from './Checkbox';
import { Checkbox } from './Checkbox';

/** Something to acknowledge. The box stands beside the first line. */
export function StatementCard(props: Pick<CheckboxProps, 'text' | 'checked' | 'onChange'>) {
  return (
    <Card disableShadow>
      <Checkbox {...props} containerStyle={styles.statement} />
    </Card>
  );
}

const styles = StyleSheet.create({ statement: { padding: Spacings.M, alignItems: 'flex-start' } });
