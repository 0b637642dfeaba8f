import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import './texts';

const CROSSINGS = ['exit', 'entry', 'exit', 'entry'].map((direction, line) => ({ line, isExit: direction === 'exit' }));

/** A sketch of the document, with the line that matters marked. */
export function SampleRecord() {
  const t = useTranslation();
  return (
    <View style={styles.sheet}>
      <Text type="Label1BoldBlack" textAlign="center" mb="S">
        {t('onboarding.travelRecord.sample.title')}
      </Text>
      {CROSSINGS.map(({ line, isExit }) => (
        <View key={line} style={[styles.row, line === 0 && styles.newest]}>
          <View style={styles.cell}>
            <Text type="Label2MediumBlack">{t(`onboarding.travelRecord.sample.${isExit ? 'exit' : 'entry'}`)}</Text>
          </View>
          <View style={[styles.cell, styles.blank]} />
          <View style={[styles.cell, styles.blank]} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey300,
    borderRadius: Theme.borderRadius.ml,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM, padding: Spacings.S },
  newest: { borderRadius: Theme.borderRadius.m, backgroundColor: Colors.Supporting.selection },
  cell: { flex: 1 },
  blank: { height: Spacings.S, borderRadius: Spacings.S, backgroundColor: Colors.Supporting.grey300 },
});
