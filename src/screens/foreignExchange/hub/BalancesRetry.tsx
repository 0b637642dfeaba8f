import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';

export function BalancesRetry({ refetch }: { refetch: () => Promise<unknown> }) {
  return <ErrorBlock onRetryPress={() => refetch().catch(() => undefined)} />;
}
