/*
 * Shows category totals as divided rows in a titled card, and builds the filter for the records
 * behind such a total. SummaryRows sets isInCard through context, so the rows need no prop for it,
 * and TransactionCategoryListItem turns one total into the props of the general list item.
 * getCountedFilter uses one month as both ends of its period, and its own keys come after the
 * spread, so they win over the same keys in the period filter.
 */
import './texts';
import type { ReactNode } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { formatDecimal } from '#/components/numbers/decimalText';
import type { ActivityMovement } from '#/core/graphql/schema.generated';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ActivityListContext } from '../list/ActivityListContext';
import type { ActivityListFilter } from '../list/ActivityListFilter';
import { getPeriodFilter } from '../list/ActivityListFilter';
import { getCategoryLabel } from '../records/activityCategories';
import { ActivityIcon } from '../rows/ActivityIcon';
import { ActivityListItemView } from '../rows/ActivityListItemView';
import type { CategoryTotalFragment } from './summaries.generated';

export function SummaryRows({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ListingCard title={title}>
      <ActivityListContext value={{ isInCard: true }}>
        <DividedRows>{children}</DividedRows>
      </ActivityListContext>
    </ListingCard>
  );
}

/**
 * The route arguments take their type from the route's name, so arguments that do not fit the
 * target fail to compile.
 */
type Props<Name extends RouteName> = Omit<CategoryTotalFragment, '__typename'> & { leadsTo: RouteArguments<Name> };

export function TransactionCategoryListItem<Name extends RouteName>({
  category,
  transactionCount,
  totalAmount,
  currency,
  percentage,
  leadsTo,
}: Props<Name>) {
  const t = useTranslation();
  // Only a count of exactly 1 takes the singular text; 0 gives "0 transactions". The category
  // doubles as the row's id, and the amount is shown without a sign or a colour of its own.
  return (
    <ActivityListItemView<Name>
      id={category}
      icon={<ActivityIcon categoryId={category} />}
      title={getCategoryLabel(t, category)}
      timeInfo={t(`insights.categories.breakdown.transactionCount${transactionCount === 1 ? '.one' : ''}`, {
        count: String(transactionCount),
      })}
      rightProps={{
        amount: totalAmount,
        currency,
        showAmountSign: 'never',
        showAmountColor: false,
        subTitle: `${formatDecimal(percentage, 1)}%`,
      }}
      customNavigationParams={leadsTo}
    />
  );
}

/** The records behind a category's figure for one month. A figure that is less what was taken back has no movement. */
export const getCountedFilter = (
  categories: string[],
  month: Day,
  movement?: ActivityMovement,
): ActivityListFilter => ({
  ...getPeriodFilter(month, month, 'month'),
  isDatedByBooking: true,
  categories,
  movement,
});
