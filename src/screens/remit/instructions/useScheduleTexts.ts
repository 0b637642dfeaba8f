import './texts';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isInEveryMonth } from '#/components/dates/comparisons';
import { type Day, fromHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useTranslation } from '#/core/texts/useTranslation';
import type { Frequency } from '#/domain/payments/rules/Frequency';
import { isLastDayOfMonth } from '#/domain/payments/rules/isLastDayOfMonth';
import { getExpiryType } from './instructionData';

type Rhythm = {
  frequency?: Frequency;
  startDate?: Day;
  endDate?: Day | null;
  totalCount?: number | null;
  /** A start on the last day of a month means the last day of each. */
  keepsMonthEnd?: boolean;
};

const DESCRIPTIONS = {
  WEEKLY: 'weekly',
  FORTNIGHTLY: 'fortnightly',
  MONTHLY: 'monthly',
  YEARLY: 'yearly',
  ADHOC: 'adhoc',
  ONCE: 'adhoc',
} as const;
type Kind = (typeof DESCRIPTIONS)[keyof typeof DESCRIPTIONS];

const isDescribed = (frequency: Frequency | undefined): frequency is keyof typeof DESCRIPTIONS =>
  frequency !== undefined && frequency in DESCRIPTIONS;

function getMonthlyKind(day: Day, keepsMonthEnd: boolean) {
  if (keepsMonthEnd && isLastDayOfMonth(day)) return 'monthly.lastDay';
  return isInEveryMonth(day) ? 'monthly' : 'monthly.lateDay';
}

/** In a common year, what began on 29 February is sent on the 28th. */
const getYearlyKind = (day: Day, keepsMonthEnd: boolean) =>
  day.endsWith('-02-29') || (keepsMonthEnd && day.endsWith('-02-28') && isLastDayOfMonth(day))
    ? 'yearly.endOfFebruary'
    : 'yearly';

function getRule(kind: Kind, day: Day, keepsMonthEnd = false) {
  if (kind === 'monthly') return getMonthlyKind(day, keepsMonthEnd);
  return kind === 'yearly' ? getYearlyKind(day, keepsMonthEnd) : kind;
}

export function useScheduleTexts() {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const today = useHongKongToday();
  const writeDay = (day: Day) => dates.getLocalisedFormat('dayMonthYear', fromHongKongDay(day));

  function getRepeatedDay(kind: Kind, day: Day) {
    if (kind === 'adhoc') return writeDay(day);
    if (kind === 'monthly' || kind === 'yearly')
      return dates.getLocalisedFormat(kind === 'monthly' ? 'day' : 'dayMonth', fromHongKongDay(day));
    return toHongKongTime(fromHongKongDay(day)).locale(dates.libraryLocale).format('dddd');
  }

  const writeExpiration = (rhythm: Rhythm) =>
    t(`remit.instruction.expiration.${getExpiryType(rhythm)}`, {
      date: rhythm.endDate ? writeDay(rhythm.endDate) : '',
      count: rhythm.totalCount ?? 0,
    });

  return {
    writeDay,
    /** "Until you cancel". */
    getExpiration(rhythm: Rhythm): string {
      const expiration = writeExpiration(rhythm);
      return expiration.charAt(0).toUpperCase() + expiration.slice(1);
    },
    /** "Every Tuesday, until you cancel". */
    getDescriptionByFrequency(rhythm: Rhythm): string | undefined {
      if (!isDescribed(rhythm.frequency)) return undefined;
      const kind = DESCRIPTIONS[rhythm.frequency];
      const start = rhythm.startDate ?? today;
      return t(`remit.instructionList.${getRule(kind, start, rhythm.keepsMonthEnd)}.description`, {
        startFrom: getRepeatedDay(kind, start),
        expiration: writeExpiration(rhythm),
      });
    },
    /** "5 Jan 2027 (Tuesday)". */
    getStartDescription(frequency: Frequency | undefined, startDate: Day): string | undefined {
      if (!isDescribed(frequency)) return undefined;
      const kind = DESCRIPTIONS[frequency];
      return kind === 'adhoc'
        ? writeDay(startDate)
        : t('remit.instruction.startDate.format', {
            startDateString: writeDay(startDate),
            startDate: getRepeatedDay(kind, startDate),
          });
    },
  };
}
