import { useCreditAccountScreenQuery } from '#/domain/credit/credit.generated';

/** False for customers on a debt relief plan. The home screen reads the account for all who depend on it. */
export function useShowDiscoveryAndStories(): boolean {
  const { data } = useCreditAccountScreenQuery({ fetchPolicy: 'cache-only' });
  return data?.creditAccount?.isDrp !== true;
}
