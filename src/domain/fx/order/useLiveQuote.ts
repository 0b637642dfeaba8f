import { useEffect, useEffectEvent, useState } from 'react';
import { FxPricingMode } from '#/core/graphql/schema.generated';
import { Logger } from '#/core/log/Logger';
import { useIsShown } from '#/core/navigation/useIsShown';
import { useIsFxPricingV2Enabled } from '../exchange/flags';
import { FX_LOG_TAGS } from '../fxLogTags';
import type { QuoteRequest } from './useRequestFx';
import { useRequestFx } from './useRequestFx';

type Options = Omit<QuoteRequest, 'pricingMode'> & {
  /** The customer is reading the figures, or is elsewhere: a quote that runs out is not replaced unasked. */
  isHeld: boolean;
};

/** A quote for the pair, renewed whenever it runs out while the screen is in front. */
export function useLiveQuote({ isHeld, ...request }: Options) {
  const isV2 = useIsFxPricingV2Enabled();
  const isShown = useIsShown();
  const { requestFx, latestQuote, isRequesting, requestError } = useRequestFx(isV2);
  const [life, setLife] = useState<{ quoteId: string; endsAt: number; isOver?: boolean }>();
  const pricingMode = isV2 ? FxPricingMode.Markup : FxPricingMode.Fee;
  const { buyCurrency, sellCurrency } = request;

  const isForPair = latestQuote?.buyCurrency === buyCurrency && latestQuote.sellCurrency === sellCurrency;
  const quote = isForPair ? latestQuote : undefined;
  const { quoteId, secondsToShow = 0 } = quote ?? {};
  const current = life?.quoteId === quoteId ? life : undefined;
  const isExpired = current?.isOver === true;

  const renew = () =>
    void requestFx({ ...request, pricingMode }).catch((error: unknown) => Logger.warn(error, {}, FX_LOG_TAGS));
  const onStale = useEffectEvent(renew);

  useEffect(() => onStale(), [buyCurrency, sellCurrency, pricingMode]);

  useEffect(() => {
    if (isExpired && isShown && !isHeld) onStale();
  }, [isExpired, isShown, isHeld]);

  useEffect(() => {
    if (quoteId) setLife({ quoteId, endsAt: Date.now() + secondsToShow * 1000 });
  }, [quoteId, secondsToShow]);

  // A timer stands still while the phone sleeps, so it is set anew on the return.
  useEffect(() => {
    if (!current || current.isOver) return;
    const timer = setTimeout(() => setLife({ ...current, isOver: true }), current.endsAt - Date.now());
    return () => clearTimeout(timer);
  }, [current, isShown]);

  return {
    quote,
    pricingMode,
    endsAt: current?.endsAt,
    isExpired,
    hasError: requestError !== undefined && !isRequesting,
    renew,
  };
}
