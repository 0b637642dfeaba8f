import { useState } from 'react';
import { useDebouncedValue } from '#/components/hooks/useDebouncedValue';
import type { ActivityListContextValue } from '#/domain/activities/list/ActivityListContext';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { useActivities } from '#/domain/activities/list/useActivities';
import { ActivityListView } from './ActivityListView';
import { ActivityFilterBar } from './filter/ActivityFilterBar';

export type ActivityListProps = Required<Pick<ActivityListContextValue, 'filter' | 'updateFilter' | 'clearFilter'>>;

/** The filter bar, and under it all the records that pass. */
export function ActivityList({ filter, updateFilter, clearFilter }: ActivityListProps) {
  const { text: typed, ...choices } = filter;
  const text = useDebouncedValue(typed?.trim() || undefined);
  const asked = { ...choices, text };

  return (
    <>
      <ActivityListContext value={{ filter, updateFilter, clearFilter }}>
        <ActivityFilterBar />
      </ActivityListContext>
      {/* Another filter is another list: it starts at the top, and a late answer to the old one cannot reach it. */}
      <Results key={JSON.stringify(asked)} initialFilter={asked} />
    </>
  );
}

function Results({ initialFilter }: { initialFilter: ActivityListFilter }) {
  // The same object for as long as this list lives, so that typing redraws no row.
  const [filter] = useState(initialFilter);
  const list = useActivities({ filter, maxCount: 'all', isShowingPendingActivities: true });
  return <ActivityListView list={list} filter={filter} />;
}
