/*
 * Provides the rows of the spending summaries: a titled card that wraps them, and a row with one
 * category's total, transaction count and share. SummaryRows tells its children through
 * ActivityListContext that they sit in a card. getCountedFilter builds the matching list filter,
 * passing the same month as both ends of the period.
 */
import './texts';
import type { ReactNode } from 'react';
import type { Day } from '#/components/dates/hongKongTime';
import { formatDecimal } from '#/components/numbers/decimalText';
import type { ActivityMovement } from '#/core/graphql/schema.generated';
import type { RouteArguments, RouteName } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { ActivityListContext } from '#/screens/activity/list/ActivityListContext';
import type { ActivityListFilter } from '#/screens/activity/list/ActivityListFilter';
import { getPeriodFilter } from '#/screens/activity/list/ActivityListFilter';
import { getCategoryLabel } from '#/screens/activity/records/activityCategories';
import { ActivityIcon } from '#/screens/activity/rows/ActivityIcon';
import { ActivityListItemView } from '#/screens/activity/rows/ActivityListItemView';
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
 * Name ties leadsTo to the arguments of one route, so a caller cannot pair a screen with another
 * screen's parameters.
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
  // A count of 1 picks the text key ending in .one; 0, 2 and above use the plain key. The count is
  // passed as a string to fill the placeholder. Sign and colour are switched off, so the total
  // reads as a bare size and not as money in or out.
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

/** The records behind a category's figure for one month. */
export const getCountedFilter = (categories: string[], month: Day, movement: ActivityMovement): ActivityListFilter => ({
  ...getPeriodFilter(month, month, 'month'),
  categories,
  movement,
});
