/*
 * Shows an activity that is related to the one on screen, as a card with loading and error states.
 * ActivityRelatedActivity draws whatever state it is given, and RelatedActivityById wraps it with
 * a query for callers that hold just an id.
 */
import '#/domain/activities/detail/texts';
import { StyleSheet, View } from 'react-native';
import { ListingCard } from '#/components/listingCard/ListingCard';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Spacings } from '#/designKit/theme/Spacings';
import { ActivityDetailListItemCard } from '#/domain/activities/detail/ActivityDetailListItemCard';
import { useGetActivityQuery } from '#/domain/activities/detail/activityDetail.generated';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';

type Props = {
  activity: ActivityRecord | undefined;
  isLoading: boolean;
  hasError: boolean;
  onErrorRetry: () => unknown;
};

export function ActivityRelatedActivity({ activity, isLoading, hasError, onErrorRetry }: Props) {
  const t = useTranslation();
  const title = t('transactions.activityDetail.relatedActivity.title');
  // Loading and errors take precedence over an activity already at hand, so a refetch that reports
  // loading swaps the card for the skeleton. With no activity, no loading and no error, the code
  // falls through to the error block and its retry button.
  if (activity && !isLoading && !hasError) return <ActivityDetailListItemCard title={title} items={[activity]} />;

  return (
    <ListingCard title={title}>
      <View style={styles.body}>
        {isLoading ? (
          <>
            <RectangleLoadingSkeleton width="100%" height={24} borderRadius="circular" />
            <RectangleLoadingSkeleton width="100%" height={16} borderRadius="circular" />
          </>
        ) : (
          <ErrorBlock imageSize="MODULE" onRetryPress={onErrorRetry} />
        )}
      </View>
    </ListingCard>
  );
}

/** Loads and fails by itself, so the rest of the detail stays. */
export function RelatedActivityById({ activityId }: { activityId: string | null | undefined }) {
  // A hook cannot be called conditionally, so a missing id skips the query instead of returning
  // early. The empty string just satisfies the variable's type and is not sent.
  const query = useGetActivityQuery({ variables: { activityId: activityId ?? '' }, skip: !activityId });
  const { data, isLoading, hasError, refetch } = useQueryState(query, ({ customer }) => customer.activity);
  // Without an id there is nothing to relate, so not even the card's title is drawn.
  return activityId ? (
    <ActivityRelatedActivity activity={data} isLoading={isLoading} hasError={hasError} onErrorRetry={refetch} />
  ) : null;
}

const styles = StyleSheet.create({ body: { gap: Spacings.S, padding: Spacings.M } });
