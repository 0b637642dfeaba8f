/*
 * Shows a short card of activities for a filter, with a header button that opens the full list
 * under the same filter. The outer component runs the query and holds back what stands under the
 * card until the query has settled. The inner one turns the query's state into one of four cards:
 * error, loading, empty or rows.
 */
import type { ReactNode } from 'react';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingAccountList } from '#/screens/accounts/data/LoadingAccountList';
import { DividedRows } from '#/screens/accounts/home/modules/DividedRows';
import { EmptyCardBody } from '#/screens/accounts/home/modules/EmptyCardBody';
import { ErrorCard } from '#/screens/accounts/home/modules/ErrorCard';
import { ListingCard } from '#/screens/accounts/home/modules/ListingCard';
import { COMPACT_ROW } from '#/screens/accounts/pickers/COMPACT_ROW';
import { ActivityListItem } from '#/screens/activity/rows/ActivityListItem';
import { ACTIVITY_ROW_HEIGHT } from '#/screens/activity/rows/ActivityListItemView';
import { type ActivityListFilter, useActivities } from './useActivities';
import './texts';

export const ACTIVITY_CARD_MAX_COUNT = 5;

type Props = {
  /** Absent while the screen is still finding out what to list. */
  filter: ActivityListFilter | undefined;
  areAmountsHidden?: boolean;
  /** What stands under the card. It waits until the card knows its height, so that it never moves. */
  below?: ReactNode;
};

/**
 * The query runs here and not in the inner card, because its result also decides whether the
 * content below may appear.
 */
export function ActivityListCard({ filter, areAmountsHidden, below }: Props) {
  const query = useActivities({ filter, maxCount: ACTIVITY_CARD_MAX_COUNT, skip: !filter });
  // Data counts only together with a filter, since without one the card still shows its
  // placeholder. An error settles the card as well, so a failed query does not keep the content
  // below away.
  const hasSettled = Boolean(query.error || (filter && query.data));

  return (
    <>
      <Card filter={filter} areAmountsHidden={areAmountsHidden} query={query} />
      {hasSettled && below}
    </>
  );
}

type CardProps = Omit<Props, 'below'> & { query: ReturnType<typeof useActivities> };

function Card({ filter, areAmountsHidden, query: { data, error, refetch } }: CardProps) {
  const t = useTranslation();
  const title = t('transactions.activityCard.title');
  const activities = data?.customer.activities.items;
  // Rows are told their account only if the filter names exactly one. With two accounts, or with
  // none, this stays undefined, as no single account fits all the rows.
  const accountId = filter?.accountIds?.length === 1 ? filter.accountIds[0] : undefined;

  // This has to come before the loading check: a query that failed without data would otherwise
  // look as if it were loading for ever.
  if (error) return <ErrorCard title={title} refetch={refetch} />;
  if (!filter || !activities) {
    // The placeholder has as many rows as the card can hold, at the height of a real row. The
    // height follows the spread so that it wins over one from there.
    return (
      <ListingCard title={title}>
        <LoadingAccountList count={ACTIVITY_CARD_MAX_COUNT} {...COMPACT_ROW} itemHeight={ACTIVITY_ROW_HEIGHT} />
      </ListingCard>
    );
  }
  // Only a finished query gets this far, so an empty array really means that nothing matched.
  if (activities.length === 0) {
    return (
      <ListingCard title={title}>
        <EmptyCardBody animationType="NoActivity" description={t('transactions.activityCard.empty')} />
      </ListingCard>
    );
  }
  // The header button passes the card's filter on as route parameters, so the full list starts
  // with the same choice. Row keys join the type name to the id, so that records of different
  // types may share an id.
  return (
    <ListingCard
      title={title}
      onHeaderButtonPress={() => NavigationService.navigateWithParams(Routes.ActivitiesTabScreen, filter)}
    >
      <DividedRows role="list">
        {activities.map((activity) => (
          <ActivityListItem
            key={`${activity.__typename}-${activity.id}`}
            activity={activity}
            accountId={accountId}
            isAmountHidden={areAmountsHidden}
          />
        ))}
      </DividedRows>
    </ListingCard>
  );
}
