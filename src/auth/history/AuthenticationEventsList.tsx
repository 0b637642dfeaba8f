/*
 * Shows the events that match a filter, grouped under sticky headers. useAuthenticationEvents
 * supplies the items and the paging state, and useAuthenticationEventsList turns the items into
 * sections, with dummy sections to show during loading. Reaching the end calls back into the
 * paging state, which the footer reads too.
 */
import './texts';
import { SectionList, StyleSheet, View } from 'react-native';
import { PagedListFooter } from '#/components/pagedList/PagedListFooter';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingActivityItemSkeleton } from '#/designKit/skeleton/LoadingActivityItemSkeleton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { AuthenticationEventRow } from './AuthenticationEventRow';
import { AuthenticationEventsEmptyView } from './AuthenticationEventsEmptyView';
import type { EventsFilter } from './filter/AuthenticationEventsFilterContext';
import type { AuthenticationEventFragment } from './history.generated';
import { useAuthenticationEvents } from './useAuthenticationEvents';
import { type Section, useAuthenticationEventsList } from './useAuthenticationEventsList';

/**
 * Null stands for a row that is still loading: it is drawn as a skeleton, and its key is its
 * index, such as '0', as it has no id.
 */
type Row = AuthenticationEventFragment | null;

export function AuthenticationEventsList({ filter }: { filter: EventsFilter }) {
  const t = useTranslation();
  const list = useAuthenticationEvents(filter);
  const { sections, dummyLoadingSections } = useAuthenticationEventsList(list.items);

  // Has to stay below the hooks, since React needs the same hooks to run on each render.
  if (list.hasError) return <ErrorBlock onRetryPress={list.refetch} />;

  // The threshold counts in visible list lengths: 0.5 calls onEndReached when the end is half a
  // length away, before the user gets there.
  return (
    <SectionList<Row, Section<Row>>
      sections={list.isLoading ? dummyLoadingSections : sections}
      keyExtractor={(event, index) => event?.id ?? String(index)}
      renderItem={({ item }) => (item ? <AuthenticationEventRow event={item} /> : <LoadingActivityItemSkeleton />)}
      renderSectionHeader={({ section }) => <DayHeader title={section.title} />}
      stickySectionHeadersEnabled
      initialNumToRender={20}
      onEndReached={list.onEndReached}
      onEndReachedThreshold={0.5}
      tabIndex={0}
      ListEmptyComponent={AuthenticationEventsEmptyView}
      ListFooterComponent={
        <PagedListFooter
          list={list}
          endText={t('iam.authenticationEvents.eventsList.endOfList')}
          failedText={t('iam.authenticationEvents.eventsList.moreFailed')}
        />
      }
      testID="AuthenticationEventsList"
    />
  );
}

function DayHeader({ title }: { title: string }) {
  // Without a title there is no header at all, rather than an empty padded strip.
  if (!title) return null;

  return (
    <View style={styles.header}>
      <Text type="Label1MediumGrey700" role="heading">
        {title}
      </Text>
    </View>
  );
}

/**
 * The background has to be opaque, or rows would show through the header while it sticks to the
 * top.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: Spacings.SM,
    paddingBottom: Spacings.XS,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Primary.white,
  },
});
