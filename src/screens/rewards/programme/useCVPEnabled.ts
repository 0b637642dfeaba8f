import { useCvpEnabledQuery } from '#/domain/rewards/programme/programme.generated';

/** Whether the unlimited cashback offer runs. */
export function useCVPEnabled() {
  const { data, loading, error } = useCvpEnabledQuery();
  return { isCVP2Enabled: data?.CVPEnabled ?? false, isLoading: loading, hasError: Boolean(error) };
}
