/*
 * Turns one month's category totals, for money in or money out, into rows that lead to their
 * details. Several categories can share a row: their figures are added up, while their own names
 * are kept so that the activity list opened from the row can filter by exactly those. Money
 * received in the earnings categories leads to the earnings page instead.
 */
import type { Day } from '#/components/dates/hongKongTime';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { getCountedFilter, SummaryRows, TransactionCategoryListItem } from '#/domain/activities/summary/SummaryRows';
import type { CategoryTotalFragment } from '#/domain/activities/summary/summaries.generated';
import { CATEGORIES } from '../spendingCategories';

const CASHFLOW_CATEGORIES: readonly string[] = [
  ...CATEGORIES,
  'Borrowed',
  'Cashback',
  'Interest',
  'Octopus',
  'Promotions',
];

/** What the bank pays the customer has a month-by-month page of its own. */
const EARNINGS = ['Cashback', 'Interest', 'Promotions'];

/** Trading of every kind counts as investments, and whatever has no row of its own as "Others". */
function getRowCategory({ category }: CategoryTotalFragment): string {
  // The prefix is tested first, so it wins over the list of known categories. A category that is
  // not in the list still ends up in a row, so its amount is not lost.
  if (category.startsWith('Invest')) return 'Investments';
  return CASHFLOW_CATEGORIES.includes(category) ? category : 'Others';
}

/** The largest first. */
function groupCashFlow(totals: readonly CategoryTotalFragment[]) {
  // The Set leaves one entry for each row. Totals of 300 and 200 whose categories both start with
  // "Invest" become one row, "Investments", with 500 and both names in categories.
  return [...new Set(totals.map(getRowCategory))]
    .map((category) => {
      const counted = totals.filter((total) => getRowCategory(total) === category);
      const sum = (field: 'transactionCount' | 'totalAmount' | 'percentage') =>
        highPrecisionSumValues(counted.map((total) => total[field]));
      return {
        category,
        categories: counted.map((total) => total.category),
        currency: CurrencyCode.HKD,
        transactionCount: sum('transactionCount'),
        totalAmount: sum('totalAmount'),
        percentage: sum('percentage'),
      };
    })
    .sort((a, b) => b.totalAmount - a.totalAmount);
}

type Props = { title: string; month: Day; movement: ActivityMovement; rows: readonly CategoryTotalFragment[] };

export function CategoryList({ title, month, movement, rows }: Props) {
  if (rows.length === 0) return null;

  // Both conditions matter: interest that was paid rather than received is a Debit, so its row
  // opens the activity list like any other.
  return (
    <SummaryRows title={title}>
      {groupCashFlow(rows).map(({ categories, ...row }) =>
        movement === ActivityMovement.Credit && EARNINGS.includes(row.category) ? (
          <TransactionCategoryListItem
            key={row.category}
            {...row}
            leadsTo={[Routes.CategoryEarningsScreen, { category: row.category, month }]}
          />
        ) : (
          <TransactionCategoryListItem
            key={row.category}
            {...row}
            leadsTo={[Routes.ActivitiesTabScreen, getCountedFilter(categories, month, movement)]}
          />
        ),
      )}
    </SummaryRows>
  );
}
