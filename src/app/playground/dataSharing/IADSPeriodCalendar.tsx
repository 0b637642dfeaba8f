/*
 * Lets one pick a period: a field shows the chosen range, and a press on it opens a calendar that
 * reports both ends. The parent owns the dates and gets them through the two setters; what is kept
 * here is whether the calendar is open. The field borrows its placeholder from the limits
 * settings, hence the bare import of their texts.
 */
import '#/screens/settings/limits/texts';
import type { Dayjs } from 'dayjs';
import { CalendarModal } from '#/components/datePicker/CalendarModal';
import { DATE_FORMAT } from '#/components/dates/hongKongTime';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

type Props = {
  /**
   * The field shows a range once both ends are set; with one of them missing it falls back to the
   * placeholder.
   */
  periodStartTemp?: Dayjs;
  periodEndTemp?: Dayjs;
  setPeriodStart: (day: Dayjs) => void;
  setPeriodEnd: (day: Dayjs) => void;
};

export function IADSPeriodCalendar({ periodStartTemp, periodEndTemp, setPeriodStart, setPeriodEnd }: Props) {
  const t = useTranslation();
  const calendar = useIsVisible();

  return (
    <>
      <StaticInput
        placeholder={t('settings.limits.setOverseasATMWithdrawal.timeLabel')}
        value={
          periodStartTemp && periodEndTemp
            ? `${periodStartTemp.format(DATE_FORMAT)} - ${periodEndTemp.format(DATE_FORMAT)}`
            : undefined
        }
        onPress={calendar.show}
      />
      <CalendarModal
        isOpen={calendar.isVisible}
        initialFrom={periodStartTemp}
        initialTo={periodEndTemp}
        closeModal={calendar.hide}
        onSuccess={(from, to) => {
          setPeriodStart(from);
          setPeriodEnd(to);
        }}
      />
    </>
  );
}
