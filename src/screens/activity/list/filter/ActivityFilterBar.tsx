/*
 * Draws the bar of filters above the activity list. The current filter and the functions that
 * change it come from the list context, so no filter keeps a copy of what has been applied. The
 * bar asks for its filters by name, a table turns each name into a component, and that component
 * sends back a change with only its own fields. The owner of the filter merges that change into
 * the rest.
 */
import './texts';
import { use } from 'react';
import { CalendarModal } from '#/components/datePicker/CalendarModal';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { SearchableDropdownFilter } from '#/components/dropdownFilter/SearchableDropdownFilter';
import { useCalendarButtonLabel } from '#/components/dropdownFilter/useCalendarButtonLabel';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import type { ActivityListFilterName } from '#/domain/activities/list/ActivityListFilter';
import { getPeriodFilter, isFilteredBy, sortFilters } from '#/domain/activities/list/ActivityListFilter';
import { getActivityStatusText } from '#/domain/activities/statuses/activityStatuses';
import { AccountFilter } from './AccountFilter';
import { AmountModal } from './AmountModal';
import { CategoryFilter } from './CategoryFilter';
import { ChoicesFilter } from './ChoicesFilter';
import { useActivityCategories } from './useActivityCategories';

export function ActivityFilterBar() {
  // The context may come without a filter or its functions, hence the empty default here and the
  // optional calls throughout.
  const { filter = {}, updateFilter, clearFilter } = use(ActivityListContext);
  return (
    <SearchableDropdownFilter
      filter={filter}
      orderedFilters={sortFilters(filter)}
      renderFilter={renderFilterByName}
      isFilteredBy={isFilteredBy}
      updateFilter={updateFilter}
      clearFilter={() => clearFilter?.()}
    />
  );
}

/**
 * The table can stand above the components it names because function declarations are hoisted.
 */
const FILTERS = {
  Date: DateFilter,
  Accounts: AccountsFilter,
  Amount: AmountFilter,
  Categories: CategoriesFilter,
  Status: StatusFilter,
};

/**
 * The filter is rendered as an element and not called as a function, so each one keeps its own
 * hooks and state, whatever order the bar shows them in.
 */
function renderFilterByName(name: ActivityListFilterName) {
  const Filter = FILTERS[name];
  return <Filter />;
}

function DateFilter() {
  const { filter, updateFilter } = use(ActivityListContext);
  const calendar = useIsVisible();
  // The filter may hold null for an open end, while the label and the calendar are given
  // undefined.
  const from = filter?.fromTimestamp ?? undefined;
  const to = filter?.toTimestamp ?? undefined;

  // The button counts as active as soon as the period has a start. Picking a period also resets
  // the booking flag in the same update, so a value from an earlier filter cannot linger and
  // change what the dates mean.
  return (
    <>
      <DropdownButton label={useCalendarButtonLabel(from, to)} isActive={Boolean(from)} onPress={calendar.show} />
      <CalendarModal
        isOpen={calendar.isVisible}
        closeModal={calendar.hide}
        initialFrom={from}
        initialTo={to}
        maxDate={useHongKongToday()}
        // A row shows when its order was placed, and that is what the customer means by a day.
        onSuccess={(first, last) => updateFilter?.({ ...getPeriodFilter(first, last, 'day'), isDatedByBooking: null })}
      />
    </>
  );
}

/**
 * The change carries the account ids alone, so a period or category chosen before survives it.
 */
function AccountsFilter() {
  const { filter, updateFilter } = use(ActivityListContext);
  return <AccountFilter accountIds={filter?.accountIds} onChange={(accountIds) => updateFilter?.({ accountIds })} />;
}

/**
 * The button opens a modal that starts from the current filter, and nothing reaches the list until
 * the modal applies its change.
 */
function AmountFilter() {
  const t = useTranslation();
  const { filter = {}, updateFilter } = use(ActivityListContext);
  const modal = useIsVisible();
  const locale = useLocale();
  const title = t('transactions.filter.amount.label');

  // With a currency in the filter, the label names it beside the title, so the customer sees it
  // without opening the modal. Whether the button is active is left to the shared check, the same
  // one that the bar itself uses.
  return (
    <>
      <DropdownButton
        label={filter.currency ? nameWithAddition(locale, title, filter.currency) : title}
        isActive={isFilteredBy(filter).Amount}
        onPress={modal.show}
      />
      <AmountModal
        isOpen={modal.isVisible}
        onClose={modal.hide}
        filter={filter}
        onApply={(change) => updateFilter?.(change)}
      />
    </>
  );
}

/**
 * The categories on offer come from a hook and the chosen ones from the filter, so this component
 * only joins the two.
 */
function CategoriesFilter() {
  const { filter, updateFilter } = use(ActivityListContext);
  return (
    <CategoryFilter
      offered={useActivityCategories()}
      categories={filter?.categories}
      onChange={(categories) => updateFilter?.({ categories })}
    />
  );
}

function StatusFilter() {
  const t = useTranslation();
  const { filter, updateFilter } = use(ActivityListContext);
  // The options are taken from the schema's enum, in its order, so a status added there turns up
  // here by itself. It then needs a text of its own for the label.
  const options = Object.values(ActivityStatus).map((status) => ({
    key: status,
    value: status,
    label: t(getActivityStatusText(status)),
  }));
  return (
    <ChoicesFilter
      title={t('transactions.filter.status.label')}
      options={options}
      chosen={filter?.statuses}
      onChange={(statuses) => updateFilter?.({ statuses })}
    />
  );
}
