import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { VerticalStepperItem } from '#/components/progressBar/StepperItems';
import { Card } from '#/designKit/card/Card';
import { Spacings } from '#/designKit/theme/Spacings';
import type { HistoryEntry } from './applicationHistory';

export function ApplicationTimeline({ entries }: { entries: readonly HistoryEntry[] }) {
  const Dayjsi18n = useDayjsi18n();
  const getFormattedDate = (date: string | undefined) => date && Dayjsi18n.getLocalisedFormat('dayMonthYear', date);

  return (
    <Card disableShadow>
      <View style={styles.list}>
        {entries.map(({ title, date, subtitle, reasons, isDone }, index) => (
          <VerticalStepperItem
            key={`${title} ${date}`}
            title={title}
            description={[getFormattedDate(date), subtitle, ...reasons].filter(Boolean).join('\n')}
            isCompleted={isDone}
            isLastItem={index === entries.length - 1}
            isNextStepCompleted={entries[index + 1]?.isDone}
          />
        ))}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ list: { padding: Spacings.ML } });
