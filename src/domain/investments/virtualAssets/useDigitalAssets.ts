import { useQueryState } from '#/core/graphql/useQueryState';
import { stripSuffix } from './symbols';
import { type GetInvestmentProductVarQuery, useGetInvestmentProductVarQuery } from './virtualAssets.generated';

export type DigitalAsset = GetInvestmentProductVarQuery['investmentDigitalAssets'][number];

export const useDigitalAssets = () =>
  useQueryState(
    useGetInvestmentProductVarQuery({ fetchPolicy: 'cache-and-network' }),
    ({ investmentDigitalAssets }) => investmentDigitalAssets,
  );

/** The code of an asset: "BTC" for "BTCUSD.DA". All trade in US dollars, so it is known before the list has loaded. */
export function useBaseAsset() {
  const { data } = useGetInvestmentProductVarQuery();
  return (symbol: string): string =>
    data?.investmentDigitalAssets.find(({ ric }) => ric === symbol)?.baseAsset ??
    stripSuffix(symbol).replace(/USD$/, '');
}
