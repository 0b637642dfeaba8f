import { useQueryState } from '#/core/graphql/useQueryState';
import { type GetInvestmentProductVarQuery, useGetInvestmentProductVarQuery } from './virtualAssets.generated';

export type DigitalAsset = GetInvestmentProductVarQuery['investmentDigitalAssets'][number];

export const useDigitalAssets = () =>
  useQueryState(
    useGetInvestmentProductVarQuery({ fetchPolicy: 'cache-and-network' }),
    ({ investmentDigitalAssets }) => investmentDigitalAssets,
  );

/** Finds an asset by its symbol, as in "BTCUSD.DA". Nothing before the list has loaded. */
export function useSymbolInfo() {
  const { data } = useDigitalAssets();
  return (symbol: string): DigitalAsset | undefined => data?.find(({ ric }) => ric === symbol);
}
