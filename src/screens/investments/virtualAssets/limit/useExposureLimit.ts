/*
 * Reads the remaining limit, first from the cache and then from the network, and unwraps it from
 * the query result.
 */
import { useQueryState } from '#/core/graphql/useQueryState';
import { useGetRemainingCryptoLimitQuery } from '#/domain/investments/virtualAssets/virtualAssets.generated';

export const useExposureLimit = () =>
  useQueryState(
    useGetRemainingCryptoLimitQuery({ fetchPolicy: 'cache-and-network' }),
    ({ investmentRemainingExposureLimit }) => investmentRemainingExposureLimit,
  );
