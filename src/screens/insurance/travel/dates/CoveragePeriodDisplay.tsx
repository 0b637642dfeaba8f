import { StyleSheet, View } from 'react-native';
import type { Day } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { GradientView } from '#/designKit/gradientView/GradientView';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useCoveragePeriodFormat } from './useCoveragePeriodFormat';
import './texts';

const DOT_SIZE = 10;

function PeriodEnd({ day, year, textAlign }: { day: string; year: string; textAlign: 'left' | 'right' }) {
  return (
    <View>
      <Text type="H4BoldWhite" textAlign={textAlign}>
        {day}
      </Text>
      <Text type="Label2LightWhite" textAlign={textAlign}>
        {year}
      </Text>
    </View>
  );
}

export function CoveragePeriodDisplay({ startDate, endDate }: { startDate: Day; endDate: Day }) {
  const t = useTranslation();
  const { formattedDates, durationText } = useCoveragePeriodFormat(startDate, endDate);
  return (
    <GradientView colors={Gradients.Main.BrandDebit} style={styles.card}>
      <View style={styles.heading}>
        <Text type="Label2MediumWhite">{t('insurance.travel.coveragePeriodDisplay.title')}</Text>
        <Text type="Label2BoldWhite" aria-live="polite">
          {durationText}
        </Text>
      </View>
      <View style={styles.row}>
        <PeriodEnd day={formattedDates.startDate} year={formattedDates.startYear} textAlign="left" />
        <View style={styles.journey}>
          <View style={styles.dot} />
          <View style={styles.line} />
          <View style={styles.dot} />
        </View>
        <PeriodEnd day={formattedDates.endDate} year={formattedDates.endYear} textAlign="right" />
      </View>
    </GradientView>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: Theme.borderRadius.l, padding: Spacings.M, gap: Spacings.S, overflow: 'hidden' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: Spacings.S },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  journey: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  line: { flex: 1, height: 2, backgroundColor: Colors.Primary.white },
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, backgroundColor: Colors.Primary.white },
});
