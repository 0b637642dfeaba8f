/*
 * Starts three hub queries on the shared Apollo client ahead of time, so that their answers can be
 * in its cache when a screen asks.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { GetPayeesDocument } from '#/domain/payments/payees/payees.generated';
import { GetCurrencyPairParametersDocument } from '../quote/quote.generated';
import { GetInternationalRecipientsWithFilterDocument } from '../recipients/recipients.generated';

/** The screen asks again for what has failed here. */
export function prefetchRemitHub() {
  // `allSettled` does not reject when a query fails, so no rejection goes unhandled, and `void`
  // lets the caller go on without waiting.
  void Promise.allSettled([
    apolloClient.query({ query: GetInternationalRecipientsWithFilterDocument }),
    apolloClient.query({ query: GetPayeesDocument }),
    apolloClient.query({ query: GetCurrencyPairParametersDocument }),
  ]);
}
