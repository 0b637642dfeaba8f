import { useQueryState } from '#/core/graphql/useQueryState';
import { type GetInvestmentProductVarQuery, useGetInvestmentProductVarQuery } from './virtualAssets.generated';

export type DigitalAsset = GetInvestmentProductVarQuery['investmentDigitalAssets'][number];

export const useDigitalAssets = () =>
  useQueryState(
    useGetInvestmentProductVarQuery({ fetchPolicy: 'cache-and-network' }),
    ({ investmentDigitalAssets }) => investmentDigitalAssets,
  );

/** Names an asset by its symbol, as in "BTCUSD.DA". Nothing before the list has loaded. */
export function useSymbolInfo() {
  const { data } = useGetInvestmentProductVarQuery();
  return (symbol: string): DigitalAsset | undefined => data?.investmentDigitalAssets.find(({ ric }) => ric === symbol);
}
