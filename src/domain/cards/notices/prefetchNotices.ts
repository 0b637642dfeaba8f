/*
 * Starts the queries behind the card and credit notices before a page asks for them. The latest
 * card and the fallback are requested on every call, while the repayments and the Google Pay
 * tokens depend on what the cache already holds. Without a cached credit account it stops after
 * the first two.
 */
import { apolloClient } from '#/core/graphql/apolloClient';
import { prefetch } from '#/core/graphql/prefetch';
import { CreditAccountDocument } from '#/domain/credit/credit.generated';
import { RecurringRepaymentsDocument } from '#/domain/credit/repayment/repayment.generated';
import { OSTypes } from '#/platform/device/operatingSystem';
import { getWalletPlatform } from '#/platform/phoneWallet/getWalletPlatform';
import { GetMainCardDocument, LatestCardDocument } from '../cards.generated';
import { CardFallbackDocument } from '../data/cardData.generated';
import { GetGooglePayTokensDocument } from '../phoneWallet/phoneWallet.generated';

/**
 * Reads the cache alone and sends no request, so the result is empty as long as no query has
 * stored the account.
 */
export const readCreditAccount = () => apolloClient.readQuery({ query: CreditAccountDocument })?.creditAccount;

/** Pages wait for their notices, so these questions leave before those of what stands below: only a few go at a time. */
export function prefetchNotices() {
  // Nobody waits for these promises, so a failure is swallowed here; otherwise it would surface as
  // an unhandled rejection.
  for (const query of [LatestCardDocument, CardFallbackDocument]) apolloClient.query({ query }).catch(() => undefined);
  const creditAccount = readCreditAccount();
  if (!creditAccount) return;
  if (creditAccount.balances.outstandingBalance.amount) prefetch({ query: RecurringRepaymentsDocument });

  // The tokens are asked for by card, so they can be fetched early only if the main card is
  // already in the cache.
  const cardToken = apolloClient.readQuery({ query: GetMainCardDocument })?.customer.mainCard?.cardToken;
  if (cardToken && getWalletPlatform() === OSTypes.Android) {
    prefetch({ query: GetGooglePayTokensDocument, variables: { cardToken } });
  }
}
