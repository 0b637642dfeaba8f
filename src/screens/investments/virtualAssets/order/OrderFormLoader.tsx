import type { ReactNode } from 'react';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useVirtualAssetMarket } from './useVirtualAssetMarket';
import type { OrderFormProps } from './useVirtualAssetOrder';

type Props = { symbol: string; children: (form: OrderFormProps) => ReactNode };

/** An order form begins with the asset's price and rules, and keeps what was typed when a later quote fails. */
export function OrderFormLoader({ symbol, children }: Props) {
  const { asset, quote, rules, hasError, refetch, refetchQuote } = useVirtualAssetMarket(symbol);
  if (asset && quote && rules) return children({ asset, lastTradePrice: quote.lastTradePrice, rules, refetchQuote });
  return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
}
