/*
 * Offers the two optional parts of a savings goal, an amount and an end date. Both values come
 * from the caller, and each edit is reported as a change to one part.
 */
import './texts';
import { Keyboard } from 'react-native';
import { LocalizedCalendarFormat } from '#/components/calendar/calendarSpec';
import { type Day, fromHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { CalendarAndDurationInput } from './CalendarAndDurationInput';
import { dayAfter } from './months';

export type Target = { targetAmount?: number; goalEndDate?: Date };

const LARGEST_SAVING = 999_999_999.99;
/**
 * Counted from today, so the latest date moves on by a day as each day passes.
 */
export const MAX_GOAL_MONTHS = 120;

/**
 * Undefined means no target and is valid, whereas an entered 0 is not. The end date is not checked
 * here.
 */
export const isValidTarget = ({ targetAmount }: Target) => targetAmount === undefined || targetAmount > 0;

/**
 * `onChange` carries just the part that changed, so the caller must merge it into its target.
 * Clearing the date sends the key with undefined, which overwrites the old date in a spread.
 */
type Props = {
  target: Target;
  /** At least tomorrow. */
  earliestDate?: Day;
  onChange: (change: Target) => void;
};

/**
 * The later of `earliestDate` and tomorrow becomes the first day on offer: with tomorrow on 2
 * January, an earliest day of 10 January wins, and one of 1 January is ignored.
 */
export function TargetFields({ target, earliestDate, onChange }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const tomorrow = dayAfter(today);
  return (
    <>
      <KRVNumericInput
        title={t('accounts.create.goal.amount')}
        value={target.targetAmount}
        unit={CurrencyCode.HKD}
        decimalPlace={2}
        maxValue={LARGEST_SAVING}
        onChangeNumber={(targetAmount) => onChange({ targetAmount })}
        errorMessage={isValidTarget(target) ? undefined : t('accounts.create.goal.amount.zero')}
      />
      <CalendarAndDurationInput
        placeHolderTS="accounts.create.goal.date"
        calendarSpec={LocalizedCalendarFormat.SubAccountGoal}
        date={target.goalEndDate}
        minDate={fromHongKongDay(earliestDate && earliestDate > tomorrow ? earliestDate : tomorrow)}
        maxDate={fromHongKongDay(dayAfter(today, MAX_GOAL_MONTHS, 'month'))}
        onPress={Keyboard.dismiss}
        onSelectDate={(goalEndDate) => onChange({ goalEndDate })}
        onClear={() => onChange({ goalEndDate: undefined })}
      />
    </>
  );
}
