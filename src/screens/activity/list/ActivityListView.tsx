import './texts';
import { SectionList, StyleSheet, View } from 'react-native';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import type { PagedList } from '#/components/pagedList/usePagedList';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ActivityListContext } from '#/domain/activities/list/ActivityListContext';
import { ActivityListEmptyHelper } from '#/domain/activities/list/ActivityListEmptyHelper';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { extractKey } from '#/domain/activities/list/listEntries';
import {
  ActivityListSeparator,
  LoadingRows,
  renderActivityListItem,
} from '#/domain/activities/list/renderActivityListItem';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { splitIntoDays, useGetTitle } from './useActivitySections';
import { useSteadyItems } from './useSteadyItems';

const ROWS_ON_SCREEN = 12;
/** A day's title and its end count as cells too. */
const CELLS_ON_SCREEN = 20;
/** A new record does not push the rows in sight down, unless the list is at its top. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 0 };

type Props = { list: PagedList<ActivityRecord>; filter: ActivityListFilter };

/** A page of records in day sections, which asks for more as its end comes near. */
export function ActivityListView({ list, filter }: Props) {
  const t = useTranslation();
  const { pullToRefresh, isPullToRefreshing } = usePullToRefresh([list.refetch]);
  const { items, onEndReached } = useSteadyItems(list);
  if (list.hasError) return <FullscreenError refetch={list.refetch} />;
  if (list.isLoading && items.length === 0) return <LoadingRows count={ROWS_ON_SCREEN} />;

  return (
    <ActivityListContext value={{ filter, isUnderDayTitle: true }}>
      <PullToRefresh refetchQueries={pullToRefresh} isRefetching={isPullToRefreshing}>
        <SectionList
          testID="ActivityList"
          sections={splitIntoDays(items)}
          keyExtractor={extractKey}
          renderItem={renderActivityListItem}
          renderSectionHeader={renderDayTitle}
          // A title that sticks reports the wrong place in a browser, and a fast scroll then loses its rows.
          stickySectionHeadersEnabled={false}
          ItemSeparatorComponent={ActivityListSeparator}
          ListEmptyComponent={<ActivityListEmptyHelper imageSize="FULL_PAGE" filter={filter} />}
          ListFooterComponent={<PagedListFooter list={list} endText={t('transactions.listing.end')} />}
          initialNumToRender={CELLS_ON_SCREEN}
          onEndReached={onEndReached}
          onEndReachedThreshold={1}
          maintainVisibleContentPosition={KEEP_PLACE}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
        />
      </PullToRefresh>
    </ActivityListContext>
  );
}

const renderDayTitle = ({ section }: { section: { timestamp: string | null } }) => (
  <DayTitle timestamp={section.timestamp} />
);

function DayTitle({ timestamp }: { timestamp: string | null }) {
  const getTitle = useGetTitle();
  return (
    <View style={styles.dayTitle}>
      <Text type="Label2MediumGrey700" role="heading">
        {getTitle({ timestamp }, 'daily')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  dayTitle: {
    paddingVertical: Spacings.S,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.background,
  },
});
