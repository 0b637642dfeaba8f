import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useZuzuvOvuvAccountLimitsQuery } from '#/domain/payments/controls/paymentControls.generated';

/** The least that can be locked at first, by currency. `hasError` is true while they load, too. */
export function useZuzuvOvuvAccountLimits({ denominations }: { denominations?: CurrencyCode[] } = {}) {
  const { data, loading, error, refetch } = useZuzuvOvuvAccountLimitsQuery({ variables: { input: { denominations } } });
  const entries = data?.zuzuvOvuvAccountLimits ?? [];
  const limits: Partial<Record<CurrencyCode, number>> = Object.fromEntries(
    entries.map(({ denomination, minimumInitialBalanceAmount }) => [denomination, minimumInitialBalanceAmount]),
  );

  return {
    isLoading: loading,
    hasError: Boolean(error) || !data,
    refetch,
    limits,
    supportedDenominations: entries.map(({ denomination }) => denomination),
  };
}
