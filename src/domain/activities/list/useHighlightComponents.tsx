/*
 * Folds the open investment orders of a list into one row that tells how many there are. The hook
 * returns that row along with the ids it stands for, in the shape that useActivityItems takes: the
 * ids keep the orders from being listed again, and the row uses up one place of the list's length.
 * The row carries the list's filter on to the activities screen.
 */
import '../records/texts';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityRecord } from '../records/ActivityRecord';
import { convertStringToActivityCategory } from '../records/activityCategories';
import { ActivityIcon } from '../rows/ActivityIcon';
import { ActivityListItemView } from '../rows/ActivityListItemView';
import type { ActivityListFilter } from './ActivityListFilter';
import type { HighlightEntry } from './listEntries';

/**
 * A single open order stays an ordinary row, as folding it would save no space.
 */
const MIN_ORDERS = 2;

/** The rest of a partly filled order is still open, and can be cancelled. */
const OPEN_STATUSES: readonly string[] = [ActivityStatus.OpenOrder, ActivityStatus.PartiallyExecuted];

/**
 * The prefix covers Investments as well as the narrower names such as InvestStockTrading and
 * InvestMutualFundTrading.
 */
const isOpenInvestmentOrder = ({ status, category }: ActivityRecord) =>
  OPEN_STATUSES.includes(status) && category.startsWith('Invest');

/** Several open orders would crowd out the rest of a short list, so one row stands for them. */
export function useHighlightComponents(activities: readonly ActivityRecord[], filter: ActivityListFilter | undefined) {
  const orders = activities.filter(isOpenInvestmentOrder);
  if (orders.length < MIN_ORDERS) return { highlightComponents: [], highlightedActivityIds: [] };

  const entry: HighlightEntry = {
    __typename: 'HighlightComponent',
    id: 'openOrders',
    component: <InvestmentHighlightListItem data={orders} filter={filter} />,
  };
  // Both parts must be used together. Three open orders give one entry and three ids, so a list of
  // 5 has room for four other records.
  return { highlightComponents: [entry], highlightedActivityIds: orders.map(({ id }) => id) };
}

type Props = { data: readonly { id: string }[]; filter: ActivityListFilter | undefined };

function InvestmentHighlightListItem({ data, filter }: Props) {
  const t = useTranslation();
  // Names outside the category map become "Others" here. Without a filter or categories this stays
  // undefined.
  const categories = filter?.categories?.map(convertStringToActivityCategory);

  return (
    <ActivityListItemView
      id={`HIGHLIGHTED_ITEM_${data.map(({ id }) => id).join('')}`}
      icon={<ActivityIcon categoryId="InvestStockTrading" />}
      title={t('transactions.activityList.investmentTradeOrder.youHave.openOrdersV2', {
        count: data.length,
      })}
      timeInfo={t('transactions.activityList.highlightSection.pendingInvestmentOrders.time')}
      customNavigationParams={[Routes.ActivitiesTabScreen, { ...filter, categories }]}
    />
  );
}
