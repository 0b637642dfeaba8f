/*
 * Fills the card until there are balances, with four loading rows or, after an error, a retry. The
 * card has no padding of its own, so the rows reach its edges.
 */
import { StyleSheet } from 'react-native';
import { COMPACT_ROW } from '#/components/listingCard/COMPACT_ROW';
import { Module } from '#/designKit/moduleContainer/Module';
import { LoadingAccountList } from '#/domain/accounts/data/LoadingAccountList';
import { BalancesRetry } from '../BalancesRetry';

export function BalancesPlaceholder({ hasError, refetch }: { hasError: boolean; refetch: () => Promise<unknown> }) {
  return (
    <Module moduleBodyStyle={styles.card}>
      {hasError ? <BalancesRetry refetch={refetch} /> : <LoadingAccountList count={4} {...COMPACT_ROW} />}
    </Module>
  );
}

const styles = StyleSheet.create({ card: { padding: 0 } });
