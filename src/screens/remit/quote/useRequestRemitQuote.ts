/*
 * Wraps the quote mutation and keeps its last answer in state, so the previous quote stays
 * available while a new one is being requested.
 */
import { useState } from 'react';
import type { RemitQuote } from '#/domain/remit/remitSlice';
import { useRequestRemitQuoteMutation } from './quote.generated';

export function useRequestRemitQuote() {
  const [requestRemitQuote, { data, loading, error }] = useRequestRemitQuoteMutation({
    fetchPolicy: 'no-cache',
    context: { affectsNoQuery: true },
  });
  const [seen, setSeen] = useState(data);
  const [latestQuote, setLatestQuote] = useState<RemitQuote>();
  // Set during render, so that no outdated quote is painted first. Comparing with seen ends the
  // loop and keeps a reset quote from coming back.
  if (data && data !== seen) {
    setSeen(data);
    setLatestQuote(data.requestRemitQuote);
  }
  return {
    requestRemitQuote,
    latestQuote,
    resetLatestQuote: () => setLatestQuote(undefined),
    isRequesting: loading,
    requestError: error,
  };
}
