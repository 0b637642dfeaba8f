/*
 * Turns a paged list of records into what the customer sees: an error screen, loading rows, or day
 * sections that can be pulled to refresh. The records pass through a steadying hook, are split
 * into days and go to the day list, which calls back when its end comes near. The context tells
 * the rows the filter and that a day title stands above them.
 */
import './texts';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import { ActivityListEmptyHelper } from '#/domain/activities/list/ActivityListEmptyHelper';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { LoadingRows } from '#/domain/activities/list/renderActivityListItem';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { splitIntoDays } from './activitySections';
import { DayList } from './DayList';
import { useSteadyItems } from './useSteadyItems';

const ROWS_ON_SCREEN = 12;

type Props = { list: PagedList<ActivityRecord>; filter: ActivityListFilter };

/** A page of records in day sections, which asks for more as its end comes near. */
export function ActivityListView({ list, filter }: Props) {
  const t = useTranslation();
  const refresh = usePullToRefresh([list.refetch]);
  // Both the loading check and the day sections go by these items and not by the list's own, so
  // the two cannot disagree about whether there is anything to show.
  const { items, onEndReached } = useSteadyItems(list);
  if (list.hasError) return <FullscreenError refetch={list.refetch} />;
  // Loading rows appear only while there is nothing else to show. Once there are items, loading a
  // further page leaves them in place.
  if (list.isLoading && items.length === 0) return <LoadingRows count={ROWS_ON_SCREEN} />;

  return (
    <ActivityListContext value={{ filter, isUnderDayTitle: true }}>
      <PullToRefresh {...refresh}>
        <DayList
          days={splitIntoDays(items)}
          empty={<ActivityListEmptyHelper imageSize="FULL_PAGE" filter={filter} />}
          footer={<PagedListFooter list={list} endText={t('transactions.listing.end')} />}
          onEndReached={onEndReached}
        />
      </PullToRefresh>
    </ActivityListContext>
  );
}
