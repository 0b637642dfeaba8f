/*
 * Builds made-up card purchases and shows them in the real activity list at two lengths, 20 and
 * 1000 rows. The records are created when the section mounts, while the list itself mounts only
 * when its button is pressed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';
import { Button } from '#/designKit/button/Button';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import type { ActivityRecord } from '#/domain/activities/records/ActivityRecord';
import { ActivityListView } from '#/screens/activity/list/ActivityListView';
import { Specimen, useSample } from '../Specimen';

/**
 * Spacing in hours between neighbouring rows. Nine hours puts two or three purchases on each day,
 * so the rows spread over many days.
 */
const HOURS_APART = 9;
const HOUR = 3_600_000;

/**
 * Rows run from newest to oldest, counted back from a fixed UTC time, so every run yields the same
 * data. Index 3 lies 3 * 9 = 27 hours before the start and has amount 43; index 999 lies 8,991
 * hours back, about 375 days. The month argument 5 means June, since months count from zero. Even
 * indexes are FoodDrinks, odd ones Groceries.
 */
const purchase = (index: number): ActivityRecord => ({
  __typename: 'ActivityMerchantCardTransaction',
  id: String(index),
  timestamp: new Date(Date.UTC(2026, 5, 1) - index * HOURS_APART * HOUR).toISOString(),
  category: index % 2 ? 'Groceries' : 'FoodDrinks',
  movement: ActivityMovement.Debit,
  amount: 40 + index,
  currencyCode: 'HKD',
  status: ActivityStatus.Completed,
  account: null,
  merchant: `Shop ${index + 1}`,
  cleansedMerchant: null,
  merchantLogo: null,
  referenceNumber: String(index),
  cardholderName: null,
  crossBorderFeeRate: null,
  splitPurchaseEligibility: null,
  loanType: null,
  foreignAmount: null,
  failureReason: null,
  enrichment: null,
});

/**
 * The paging state of a list that is fully loaded: nothing pending, nothing failed, no next page
 * to ask for. ListOf spreads it and adds the items.
 */
const FINISHED = {
  isLoading: false,
  hasError: false,
  hasNextPage: false,
  isFetchingMore: false,
  hasNextPageFailed: false,
  onEndReached: undefined,
  loadMore: () => undefined,
  refetch: async () => undefined,
};

function ListOf({ length }: { length: number }) {
  const sample = useSample();
  const { isVisible, toggle } = useIsVisible();
  // The initialiser function runs once, at mount, so opening and closing the list reuses the same
  // records and a press does not pay for building them. A later change of length would have no
  // effect.
  const [items] = useState(() => Array.from({ length }, (_, index) => purchase(index)));

  return (
    <>
      <Button type="secondary" label={sample(`${length} rows`, `${length} 行`)} onPress={toggle} />
      {isVisible && (
        <View style={styles.list}>
          <ActivityListView list={{ ...FINISHED, items }} filter={{}} />
        </View>
      )}
    </>
  );
}

/** The benchmark opens both. */
export function LongLists() {
  return (
    <Specimen name="The activity list, short and long">
      <ListOf length={20} />
      <ListOf length={1000} />
    </Specimen>
  );
}

/**
 * The fixed height gives the list a window of its own to scroll in.
 */
const styles = StyleSheet.create({ list: { height: 640, alignSelf: 'stretch' } });
