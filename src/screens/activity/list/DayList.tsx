import { SectionList } from 'react-native';
import { extractKey } from '#/domain/activities/list/listEntries';
import { ActivityListSeparator, renderActivityListItem } from '#/domain/activities/list/renderActivityListItem';
import type { DayListProps } from './DayListProps';
import { DayTitle } from './DayTitle';

/** A day's title and its end count as cells too. */
const CELLS_ON_SCREEN = 20;
/** A new record does not push the rows in sight down, unless the list is at its top. */
const KEEP_PLACE = { minIndexForVisible: 0, autoscrollToTopThreshold: 0 };

export function DayList({ days, empty, footer, onEndReached, refreshControl }: DayListProps) {
  return (
    <SectionList
      testID="ActivityList"
      sections={days}
      keyExtractor={extractKey}
      renderItem={renderActivityListItem}
      renderSectionHeader={renderDayTitle}
      // By itself only one of the platforms would hold them in sight.
      stickySectionHeadersEnabled={false}
      ItemSeparatorComponent={ActivityListSeparator}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      initialNumToRender={CELLS_ON_SCREEN}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      maintainVisibleContentPosition={KEEP_PLACE}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      refreshControl={refreshControl}
    />
  );
}

const renderDayTitle = ({ section }: { section: { timestamp: string | null } }) => (
  <DayTitle timestamp={section.timestamp} />
);
