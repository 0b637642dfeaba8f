import { StyleSheet, View } from 'react-native';
import { getShownLimits } from '#/components/datePicker/calendarDays';
import { MonthGrid } from '#/components/datePicker/MonthGrid';
import { useCalendarCursor } from '#/components/datePicker/useCalendarCursor';
import type { Day } from '#/components/dates/hongKongTime';
import { Module } from '#/designKit/moduleContainer/Module';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { TravelDurationType } from '#/domain/insurance/insuranceConstants';
import { CoveragePeriodDisplay } from './CoveragePeriodDisplay';
import { pickCoverDay } from './coverDays';
import { TravelDurationTypeSelector, type TravelDurationTypeSelectorProps } from './TravelDurationTypeSelector';

export type DateRangeSelectModuleProps = TravelDurationTypeSelectorProps & {
  title: string;
  subtitle: string;
  startDate?: Day;
  endDate?: Day;
  setStartDate: (day: Day | undefined) => void;
  setEndDate: (day: Day | undefined) => void;
  minDate: Day;
  maxDate: Day;
  /** A day of the month that is shown first. */
  initialDate: Day;
};

export function DateRangeSelectModule(props: DateRangeSelectModuleProps) {
  const { startDate, endDate, travelDurationType } = props;
  const limits = { minDay: props.minDate, maxDay: props.maxDate };
  const range = { from: startDate, to: endDate };
  const cursor = useCalendarCursor(props.initialDate, getShownLimits(limits, range));

  const pick = (day: Day) => {
    const { from, to } = pickCoverDay(range, day, travelDurationType === TravelDurationType.ANNUAL);
    props.setStartDate(from);
    props.setEndDate(to);
  };

  return (
    <Module headerTitle={props.title} moduleBodyStyle={styles.card}>
      <TravelDurationTypeSelector
        travelDurationType={travelDurationType}
        setTravelDurationType={props.setTravelDurationType}
      />
      <Text type="Label1LightGrey700" textAlign="center" mt="SM">
        {props.subtitle}
      </Text>
      <View style={styles.calendar}>
        <MonthGrid {...cursor} selection={range} limits={limits} onPickDay={pick} />
      </View>
      {startDate && endDate ? <CoveragePeriodDisplay startDate={startDate} endDate={endDate} /> : null}
    </Module>
  );
}

const styles = StyleSheet.create({
  card: { padding: Spacings.M, borderRadius: Spacings.L },
  // A day stays a finger wide on a small phone.
  calendar: { marginHorizontal: -Spacings.SM },
});
