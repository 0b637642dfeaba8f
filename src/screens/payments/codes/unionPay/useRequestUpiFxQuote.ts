/*
 * Fetches an exchange rate on request and keeps the latest until it is replaced or reset. A failed
 * request leaves the earlier quote alone and shows up in `requestError`.
 */
import { Decimal } from 'decimal.js';
import { useState } from 'react';
import {
  type PrepareFxInfoForUnionPayPaymentMutation,
  usePrepareFxInfoForUnionPayPaymentMutation,
} from './unionPay.generated';

/** `expiresAt` is in milliseconds by the phone's clock, which need not agree with the bank's. */
type UpiQuote = PrepareFxInfoForUnionPayPaymentMutation['prepareFxInfoForUnionPayPayment'] & {
  expiresAt: number;
};

export function useRequestUpiFxQuote() {
  const [latestQuote, setLatestQuote] = useState<UpiQuote>();
  const [request, { loading, error }] = usePrepareFxInfoForUnionPayPaymentMutation({
    context: { affectsNoQuery: true },
  });

  async function requestUpiFxQuote() {
    // Taken before the request, so that the wait counts against the quote. With 60 seconds of
    // validity and a reply after 2, the timer starts at about 58.
    const askedAt = Date.now();
    const quote = (await request().catch(() => undefined))?.data?.prepareFxInfoForUnionPayPayment;
    if (quote) setLatestQuote({ ...quote, expiresAt: askedAt + quote.fxInfo.validForSeconds * 1000 });
  }

  return {
    requestUpiFxQuote,
    resetLatestQuote: () => setLatestQuote(undefined),
    latestQuote,
    isRequesting: loading,
    requestError: error,
    /** Of one Hong Kong dollar. */
    cnyEquivalent: latestQuote?.fxInfo.rate ? new Decimal(latestQuote.fxInfo.rate).toFixed(2) : '',
  };
}
