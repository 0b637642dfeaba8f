import type { DateValue } from '#/components/dates/hongKongTime';
import { fromHongKongDay, toHongKongDay, toHongKongTime } from '#/components/dates/hongKongTime';
import { isDefined } from '#/components/strings/isDefined';
import type { ActivityFilter } from '#/core/graphql/schema.generated';
import { CurrencyCode } from '#/core/graphql/schema.generated';

export type ActivityListFilter = ActivityFilter;

export const ACTIVITY_LIST_FILTERS_ORDER_DEFAULT = ['Date', 'Accounts', 'Amount', 'Categories', 'Status'] as const;
export type ActivityListFilterName = (typeof ACTIVITY_LIST_FILTERS_ORDER_DEFAULT)[number];

/** The kinds of record and the plan that another screen asks for count as categories, so that they can be cleared. */
export function isFilteredBy(filter: ActivityListFilter = {}): Record<ActivityListFilterName, boolean> {
  const { minAmount, maxAmount, movement, currency, activityTypes, customFieldsMatchAny } = filter;
  return {
    Date: Boolean(filter.fromTimestamp),
    Accounts: Boolean(filter.accountIds?.length),
    Amount: [minAmount, maxAmount, movement, currency].some(isDefined),
    Categories: Boolean(filter.categories?.length || activityTypes?.length || customFieldsMatchAny),
    Status: Boolean(filter.statuses?.length),
  };
}

/** Those in use come first. */
export function sortFilters(filter: ActivityListFilter | undefined): ActivityListFilterName[] {
  const isActive = isFilteredBy(filter);
  return [...ACTIVITY_LIST_FILTERS_ORDER_DEFAULT].sort((a, b) => Number(isActive[b]) - Number(isActive[a]));
}

/** Whether an empty list is the filter's doing. Hong Kong dollars are what an account lists anyway. */
export const isAnyFilterApplied = (filter: ActivityListFilter = {}) =>
  Object.entries(filter).some(([field, value]) =>
    Array.isArray(value) ? value.length > 0 : Boolean(value) && !(field === 'currency' && value === CurrencyCode.HKD),
  );

/** The one account that a list is about. */
export const getListedAccountId = (filter: ActivityListFilter | undefined) =>
  filter?.accountIds?.length === 1 ? filter.accountIds[0] : undefined;

export const getPeriodFilter = (first: DateValue, last: DateValue, unit: 'day' | 'month') => ({
  fromTimestamp: fromHongKongDay(toHongKongDay(toHongKongTime(first).startOf(unit))).toISOString(),
  toTimestamp: new Date(
    fromHongKongDay(toHongKongDay(toHongKongTime(last).startOf(unit).add(1, unit))).getTime() - 1,
  ).toISOString(),
});
