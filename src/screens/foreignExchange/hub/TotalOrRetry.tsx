/*
 * Offers a retry only if loading failed with no balances to show; otherwise the total stays. A
 * rejected retry is swallowed to avoid an unhandled rejection.
 */
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { TotalFxValue } from './TotalFxValue';
import type { HubBalances } from './useHubBalances';

type Props = Pick<HubBalances, 'currencyBalances' | 'hasError' | 'refetch'>;

export function TotalOrRetry({ currencyBalances, hasError, refetch }: Props) {
  return hasError && !currencyBalances ? (
    <ErrorBlock onRetryPress={() => refetch().catch(() => undefined)} />
  ) : (
    <TotalFxValue currencyBalances={currencyBalances} />
  );
}
