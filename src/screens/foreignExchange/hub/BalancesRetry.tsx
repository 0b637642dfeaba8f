/*
 * Shows an error with a retry, whose own failure is swallowed so that no rejection goes unhandled.
 */
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';

export function BalancesRetry({ refetch }: { refetch: () => Promise<unknown> }) {
  return <ErrorBlock imageSize="MODULE" onRetryPress={() => refetch().catch(() => undefined)} />;
}
