import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { AtomicStepper } from '#/components/progressBar/AtomicStepper';
import { Card } from '#/designKit/card/Card';
import { Spacings } from '#/designKit/theme/Spacings';
import type { HistoryEntry } from './applicationHistory';

export function ApplicationTimeline({ entries }: { entries: readonly HistoryEntry[] }) {
  const dates = useDayjsi18n();
  const getFormattedDate = (date: string | undefined) => date && dates.getLocalisedFormat('dayMonthYear', date);

  return (
    <Card disableShadow>
      <View style={styles.list}>
        <AtomicStepper
          items={entries.map(({ title, date, subtitle, reasons, isDone }) => ({
            title,
            description: [getFormattedDate(date), subtitle, ...reasons].filter(Boolean).join('\n'),
            isCompleted: isDone,
          }))}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ list: { padding: Spacings.ML } });
