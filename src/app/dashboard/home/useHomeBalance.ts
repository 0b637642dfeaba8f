import { useLiveBalance } from '#/domain/accounts/data/useLiveBalance';
import { useDashboard } from '#/domain/customer/overview/useDashboard';

/** The total stands before the rows below it are here. From then on it comes with them, so that they always agree. */
export function useHomeBalance() {
  const { customer, isLoading } = useDashboard();
  const live = useLiveBalance({ skip: customer !== undefined });
  if (customer) return { ...customer, isLoading: false };
  return { ...live, isLoading: live.isLoading || (isLoading && live.balance === undefined) };
}
