/*
 * Offers the period, category and account filters of the breakdown in a bar that scrolls sideways.
 * The chosen values live in the parent: each control reports its own part through updateFilter and
 * gets the merged filter back as props. The period button opens a month picker that runs from the
 * customer's first activity to today.
 */
import '#/components/dropdownFilter/texts';
import { StyleSheet } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { isSameYear } from '#/components/dates/comparisons';
import type { Day } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { SidewaysScrollView } from '#/designKit/sidewaysScroll/SidewaysScrollView';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCategoryBreakdownCustomerQuery } from '#/domain/activities/summary/summaries.generated';
import { AccountFilter } from '../../list/filter/AccountFilter';
import { CategoryFilter } from '../../list/filter/CategoryFilter';
import { CATEGORIES } from '../spendingCategories';
import { PeriodMonthPickerModal } from './PeriodMonthPickerModal';

type MonthRange = { from: Day; to: Day };
/**
 * Both ends of the period are required, while categories and accountIds may be left out.
 */
export type BreakdownFilter = MonthRange & { categories?: string[]; accountIds?: string[] };

type Props = { filter: BreakdownFilter; updateFilter: (change: Partial<BreakdownFilter>) => void };

export function CategoryBreakdownFilter({ filter, updateFilter }: Props) {
  return (
    <SidewaysScrollView contentContainerStyle={styles.bar}>
      <DateRangeFilter filter={filter} updateFilter={updateFilter} />
      <CategoryFilter
        offered={CATEGORIES}
        categories={filter.categories}
        onChange={(categories) => updateFilter({ categories })}
      />
      <AccountFilter accountIds={filter.accountIds} onChange={(accountIds) => updateFilter({ accountIds })} />
    </SidewaysScrollView>
  );
}

export function useDateRangeFilterButtonLabel(range: MonthRange | undefined): string {
  const t = useTranslation();
  const dates = useDayjsi18n();
  if (!range) return t('transactions.filter.date.label');

  // Compared as formatted months, so two different days of one month give a single label.
  const [first, last] = [range.from, range.to].map((day) => dates.getLocalisedFormat('monthYear', day));
  if (first === last) return `${last}`;
  // The year is printed once when both ends share it: January to March shows it after March alone,
  // while November to February shows it for both months.
  return `${isSameYear(range.from, range.to) ? dates.getLocalisedFormat('month', range.from) : first} - ${last}`;
}

function DateRangeFilter({ filter, updateFilter }: Props) {
  const picker = useIsVisible();
  const today = useHongKongToday();
  const { data, error, refetch } = useCategoryBreakdownCustomerQuery();
  // Until the query answers, or if there is no first activity date, the earliest month falls back
  // to the current one.
  const firstDay = data?.customer.firstActivityDate ?? today;

  /** Without the first day there would be one month to choose. */
  async function open() {
    // Awaited so that a successful retry can supply the first date before the picker appears.
    if (error) await refetch();
    picker.show();
  }

  // The button's label comes from a hook called inside the JSX, so the button must not be made
  // conditional: React needs the same hooks in the same order on each render.
  return (
    <>
      <DropdownButton label={useDateRangeFilterButtonLabel(filter)} isActive onPress={open} />
      <PeriodMonthPickerModal
        isOpen={picker.isVisible}
        closeModal={picker.hide}
        initialPeriod={filter}
        defaultPeriod={{ from: today, to: today }}
        minDate={firstDay}
        maxDate={today}
        onSuccess={(from, to) => updateFilter({ from, to })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 40, alignItems: 'center', gap: Spacings.S, paddingHorizontal: Spacings.M },
});
