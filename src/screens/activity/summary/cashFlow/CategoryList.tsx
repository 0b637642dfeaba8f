import type { Day } from '#/components/dates/hongKongTime';
import { highPrecisionSumValues } from '#/components/numbers/highPrecisionSumValues';
import { ActivityMovement } from '#/core/graphql/schema.generated';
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

/** Whatever has no row of its own counts as "Others". The largest first. */
function groupCashFlow(rows: readonly CategoryTotalFragment[]) {
  const isOther = ({ category }: CategoryTotalFragment) =>
    category === 'Others' || !CASHFLOW_CATEGORIES.includes(category);
  const others = rows.filter(isOther);
  const total = (field: 'transactionCount' | 'totalAmount' | 'percentage') =>
    highPrecisionSumValues(others.map((row) => row[field]));

  return [
    ...rows.filter((row) => !isOther(row)).map((row) => ({ ...row, categories: [row.category] })),
    ...others.slice(0, 1).map((row) => ({
      ...row,
      category: 'Others',
      categories: others.map(({ category }) => category),
      transactionCount: total('transactionCount'),
      totalAmount: total('totalAmount'),
      percentage: total('percentage'),
    })),
  ].sort((a, b) => b.totalAmount - a.totalAmount);
}

type Props = { title: string; month: Day; movement: ActivityMovement; rows: readonly CategoryTotalFragment[] };

export function CategoryList({ title, month, movement, rows }: Props) {
  if (rows.length === 0) return null;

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
