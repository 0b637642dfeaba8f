import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';

/** The scrolling body of a page of cards. */
export function CardColumn({
  onRefresh,
  isRefreshing,
  children,
}: {
  onRefresh?: () => Promise<unknown>;
  isRefreshing?: boolean;
  children: ReactNode;
}) {
  return (
    <PullToRefresh enabled={onRefresh !== undefined} refetchQueries={onRefresh} isRefetching={isRefreshing}>
      <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>
    </PullToRefresh>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacings.L, padding: Spacings.M, paddingBottom: 2 * Spacings.XL } });
