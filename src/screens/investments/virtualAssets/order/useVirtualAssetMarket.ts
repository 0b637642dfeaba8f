/*
 * Gathers the asset, its quote and its trading rules for one symbol, and merges the state of the
 * three queries into one result.
 */
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { useDigitalAssets } from '#/domain/investments/virtualAssets/useDigitalAssets';
import {
  type DigitalAssetTradingRulesQuery,
  useDigitalAssetTradingRulesQuery,
} from '#/domain/investments/virtualAssets/virtualAssets.generated';
import { useVAQuote } from '../data/useVAQuote';

export type TradingRules = DigitalAssetTradingRulesQuery['investmentDigitalAssetTradingRules'];

/** What an order form of an asset stands on. */
export function useVirtualAssetMarket(symbol: string) {
  const assets = useDigitalAssets();
  const quote = useVAQuote(symbol);
  const rules = useQueryState(
    useDigitalAssetTradingRulesQuery({ variables: { input: { ric: symbol } } }),
    ({ investmentDigitalAssetTradingRules }) => investmentDigitalAssetTradingRules,
  );

  // The combined state is spread first, so the named fields after it win over fields of the same
  // name. `asset` is undefined while the list is absent, and also when no entry has this symbol.
  return {
    ...combineQueries(assets, quote, rules),
    asset: assets.data?.find(({ ric }) => ric === symbol),
    quote: quote.data,
    rules: rules.data,
    refetchQuote: quote.refetch,
  };
}
