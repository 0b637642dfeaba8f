import { StyleSheet } from 'react-native';
import { Spacings } from '../theme/Spacings';
import { Theme } from '../theme/Theme';
import { InsightsBox, type InsightsBoxProps } from './InsightsBox';

/** An insight that stands among a page's cards and points at nothing. */
export function NoteCard(props: InsightsBoxProps) {
  return (
    <InsightsBox
      type="blue"
      hasPointer={false}
      borderRadius={Theme.borderRadius.xl}
      containerStyle={styles.margins}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ margins: { marginHorizontal: Spacings.L, marginVertical: Spacings.S } });
