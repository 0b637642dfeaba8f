/*
 * Requests a quote through one of two mutations and gives callers the same result shape for both.
 * React wants hooks called in the same order on each render, so both are set up, but only the one
 * picked by `useV2` is sent and read.
 */
import {
  type CurrencyCode,
  type FeeType,
  FxPricingMode,
  FxQuoteType,
  MarkupCategory,
} from '#/core/graphql/schema.generated';
import type { FxQuoteFragment } from './order.generated';
import { useRequestForeignExchangeMutation, useRequestForeignExchangeV2Mutation } from './order.generated';

export type Quote = Omit<FxQuoteFragment, 'markup' | 'baseRate'> & {
  markup: number | undefined;
  baseRate: number | undefined;
};

export type QuoteRequest = {
  buyCurrency: CurrencyCode;
  sellCurrency: CurrencyCode;
  pricingMode?: FxPricingMode;
  markupCategory?: MarkupCategory;
  fee?: FeeType;
};

const ONE_USE = { fetchPolicy: 'no-cache', context: { affectsNoQuery: true } } as const;

export function useRequestFx(useV2 = false) {
  const [requestFirst, first] = useRequestForeignExchangeMutation(ONE_USE);
  const [requestSecond, second] = useRequestForeignExchangeV2Mutation(ONE_USE);
  const { loading, error } = useV2 ? second : first;
  const answer = useV2 ? second.data?.requestFXV2 : first.data?.requestFX;

  // The pricing mode and markup category are split off with their defaults. The first mutation is
  // sent without them, so they make no difference there.
  const requestFx = ({
    pricingMode = FxPricingMode.Fee,
    markupCategory = MarkupCategory.Standard,
    ...input
  }: QuoteRequest) =>
    useV2
      ? requestSecond({
          variables: { input: { ...input, pricingMode, markupCategory, quoteType: FxQuoteType.Exchange } },
        })
      : requestFirst({ variables: { input } });

  // While a request is loading there is no quote, not even the previous one. Null markup and base
  // rate become undefined, as `Quote` promises.
  const latestQuote: Quote | undefined =
    answer && !loading
      ? { ...answer, markup: answer.markup ?? undefined, baseRate: answer.baseRate ?? undefined }
      : undefined;
  return { requestFx, latestQuote, isRequesting: loading, requestError: error };
}
