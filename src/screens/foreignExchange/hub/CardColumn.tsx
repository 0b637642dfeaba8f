/*
 * Puts cards in a scrolling column, with pull-to-refresh around it if a refresh state is given.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { PullToRefreshState } from '#/core/graphql/usePullToRefresh';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { Spacings } from '#/designKit/theme/Spacings';

/** The scrolling body of a page of cards. */
export function CardColumn({ refresh, children }: { refresh?: PullToRefreshState; children: ReactNode }) {
  const column = <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>;
  // Going from one case to the other while mounted changes the root element, so React would mount
  // the cards anew.
  return refresh ? <PullToRefresh {...refresh}>{column}</PullToRefresh> : column;
}

const styles = StyleSheet.create({ column: { gap: Spacings.L, padding: Spacings.M, paddingBottom: 2 * Spacings.XL } });
