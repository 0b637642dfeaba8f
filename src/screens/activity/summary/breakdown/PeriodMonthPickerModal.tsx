/*
 * Lets the user choose a run of whole months in a drawer. Days come in as strings, become month
 * numbers for the picker, and turn back into a first and a last day only when the footer confirms.
 * The chosen period and the year on display are drafts held here, so dismissing the drawer reports
 * nothing to the caller.
 */
import '#/components/datePicker/texts';
import '../../list/filter/texts';
import { ScrollView } from 'react-native';
import { CalendarFooter } from '#/components/datePicker/CalendarModal';
import type { Day } from '#/components/dates/hongKongTime';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { Text } from '#/designKit/text/Text';
import type { MonthPeriod } from './monthPeriod';
import { dateStringToMonthObject, firstDayOfMonth, lastDayOfMonth, yearOfMonth } from './monthPeriod';
import { PeriodMonthPicker } from './PeriodMonthPicker';

type Days = { from: Day; to: Day };

type Props = {
  isOpen: boolean;
  closeModal: () => void;
  /** The first day of the first month and the last day of the last. */
  onSuccess: (from: Day, to: Day) => void;
  initialPeriod: Days;
  /** What the reset button goes back to. Without it there is no such button. */
  defaultPeriod?: Days;
  minDate: Day;
  maxDate: Day;
};

/**
 * The day of the month is dropped: 2025-03-15 becomes 2025 * 12 + 3 - 1 = 24302, as does any other
 * day of that March.
 */
const toPeriod = ({ from, to }: Days): MonthPeriod => ({
  start: dateStringToMonthObject(from),
  end: dateStringToMonthObject(to),
});

export function PeriodMonthPickerModal({
  isOpen,
  closeModal,
  onSuccess,
  initialPeriod,
  defaultPeriod,
  minDate,
  maxDate,
}: Props) {
  const t = useTranslation();
  const [period, setPeriod] = useFreshOnOpening(isOpen, toPeriod(initialPeriod));
  // The year follows the end of the period, so November 2024 to February 2025 opens on 2025.
  const [year, setYear] = useFreshOnOpening(isOpen, yearOfMonth(dateStringToMonthObject(initialPeriod.to)));

  // Changes the drafts alone; onSuccess still waits for the footer. The year has to move along
  // with the period, or the picker could stay on a year outside the restored months.
  function reset(days: Days) {
    setPeriod(toPeriod(days));
    setYear(yearOfMonth(dateStringToMonthObject(days.to)));
  }

  // After a single tap the period has no end yet, and its start month then serves as both:
  // February 2025 alone is reported as 2025-02-01 to 2025-02-28.
  function apply() {
    closeModal();
    onSuccess(firstDayOfMonth(period.start), lastDayOfMonth(period.end ?? period.start));
  }

  return (
    <KRVDrawer
      isVisible={isOpen}
      onDismiss={closeModal}
      title={t('common.calendar.title.label')}
      actionButton={
        defaultPeriod && (
          <PressableOpacity onPress={() => reset(defaultPeriod)}>
            <Text type="Label1MediumBrand">{t('transactions.filter.reset')}</Text>
          </PressableOpacity>
        )
      }
    >
      <ScrollView alwaysBounceVertical={false}>
        <PeriodMonthPicker
          year={year}
          setYear={setYear}
          selectedPeriod={period}
          setSelectedPeriod={setPeriod}
          min={dateStringToMonthObject(minDate)}
          max={dateStringToMonthObject(maxDate)}
        />
      </ScrollView>
      <CalendarFooter onSuccess={apply} />
    </KRVDrawer>
  );
}
