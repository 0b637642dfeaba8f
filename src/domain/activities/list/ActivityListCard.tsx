/*
 * Shows the latest few activities as a card whose header leads to the full list.
 * `ActivityListCard` runs the query and passes the result to `ActivityListCardComponent`, which
 * can also be used with data fetched elsewhere. That component picks one of four states: error,
 * loading, empty, or rows with highlights on top. An absent filter means the list is not known
 * yet: the query is skipped and the card shows as loading.
 */
import './texts';
import { type ReactElement, type ReactNode, useDeferredValue } from 'react';
import { View } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { DividedRows } from '#/components/listingCard/DividedRows';
import { EmptyCardBody } from '#/components/listingCard/EmptyCardBody';
import { ErrorCard } from '#/components/listingCard/ErrorCard';
import { ListingCard } from '#/components/listingCard/ListingCard';
import type { AccountType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { ACTIVITY_ROW_HEIGHT } from '../rows/ActivityListItemView';
import { ActivityListContext } from './ActivityListContext';
import { ActivityListEmptyHelper } from './ActivityListEmptyHelper';
import type { ActivityListFilter } from './ActivityListFilter';
import { extractKey, useActivityItems } from './listEntries';
import { renderActivityListItem } from './renderActivityListItem';
import type { ActivitiesData } from './useActivities';
import { useActivities } from './useActivities';
import { useHighlightComponents } from './useHighlightComponents';

/**
 * Limits the query and the rows, and also sets how many placeholder rows show while loading, so
 * the card takes up about the same room before and after.
 */
export const ACTIVITY_CARD_MAX_COUNT = 5;

export type ActivityListCardComponentProps = {
  useActivitiesData: ActivitiesData;
  /** Absent while the screen is still finding out what to list. */
  filter: ActivityListFilter | undefined;
  /**
   * Attached only when there are rows to show. The error, loading and empty cards have no header
   * button.
   */
  onPressNavigation: () => void;
  headerLabelTestID?: string;
  emptyStateComponent?: ReactElement;
  accountType?: AccountType;
  areAmountsHidden?: boolean;
};

export function ActivityListCardComponent(props: ActivityListCardComponentProps) {
  const {
    useActivitiesData: list,
    filter,
    onPressNavigation,
    headerLabelTestID,
    emptyStateComponent,
    accountType,
    areAmountsHidden,
  } = props;
  const t = useTranslation();
  const title = t('transactions.activityCard.title');
  // Used twice: the highlights are put in front of the rows, and they are also spread into
  // `useActivityItems`, so that hook knows of them when it picks the rows.
  const highlights = useHighlightComponents(list.items, filter);
  const items = useActivityItems({ activities: list.items, maxCount: ACTIVITY_CARD_MAX_COUNT, ...highlights });
  const entries = [...highlights.highlightComponents, ...items];

  // Checked first, so an error replaces even rows and highlights that are already at hand.
  if (list.hasError) return <ErrorCard title={title} refetch={list.refetch} />;
  // Looks at highlights and rows together. A single highlight is enough to show the list, even
  // while the activities are still loading. `!filter` is tested apart from `isLoading`, because a
  // skipped query need not report itself as loading, and the card would otherwise claim to be
  // empty.
  if (entries.length === 0) {
    return (
      <ListingCard title={title}>
        {!filter || list.isLoading ? (
          <LoadingAccountList count={ACTIVITY_CARD_MAX_COUNT} {...COMPACT_ROW} itemHeight={ACTIVITY_ROW_HEIGHT} />
        ) : (
          <ActivityListEmptyHelper imageSize="MODULE" filter={filter} emptyStateComponent={emptyStateComponent} />
        )}
      </ListingCard>
    );
  }
  // The context carries the settings that the rows need, so `renderActivityListItem` takes nothing
  // but the entry itself.
  return (
    <ListingCard title={title} headerLabelTestID={headerLabelTestID} onHeaderButtonPress={onPressNavigation}>
      <ActivityListContext value={{ filter, accountType, areAmountsHidden, isInCard: true }}>
        <DividedRows role="list">
          {entries.map((item, index) => (
            <View key={extractKey(item, index)} role="listitem">
              {renderActivityListItem({ item })}
            </View>
          ))}
        </DividedRows>
      </ActivityListContext>
    </ListingCard>
  );
}

/**
 * The data, the navigation and the empty state are not among these props, since `ActivityListCard`
 * supplies them itself.
 */
type Props = Pick<ActivityListCardComponentProps, 'filter' | 'accountType' | 'areAmountsHidden'> & {
  /** What stands under the card. It waits until the card knows its height, so that it never moves. */
  below?: ReactNode;
  /** For a list of something else than money in and out. */
  emptyText?: string;
};

/** What the card lists. It also tells a page when the card has its height. */
export const useCardActivities = (filter: ActivityListFilter | undefined): ActivitiesData =>
  useActivities({
    filter,
    maxCount: ACTIVITY_CARD_MAX_COUNT,
    isShowingPendingActivities: true,
    skip: !filter,
  });

/** The card with its own query, whose header leads to the whole list. */
export function ActivityListCard({ below, emptyText, ...card }: Props) {
  const t = useTranslation();
  // Only read here, not taken out of `card`, so the spread below still passes it on.
  const { filter } = card;
  const list = useCardActivities(filter);
  // Mostly out of sight at first, so it must not hold up what is above it.
  const isBelowDue = useDeferredValue(Boolean(filter) && !list.isLoading, false);

  // `below` waits for a filter and for the end of loading. Since the deferred value starts as
  // false, it is left out of the first render even when the data is already there, and comes in a
  // later one of lower priority. An error also ends the wait, provided `isLoading` is then false.
  return (
    <>
      <ActivityListCardComponent
        {...card}
        useActivitiesData={list}
        onPressNavigation={() => NavigationService.push(Routes.ActivitiesTabScreen, filter)}
        emptyStateComponent={
          <EmptyCardBody animationType="NoActivity" description={emptyText ?? t('transactions.activityCard.empty')} />
        }
      />
      {isBelowDue && below}
    </>
  );
}
