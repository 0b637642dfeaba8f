/*
 * Ties server events about loans to their handlers, one set for each kind of application, and
 * offers a subscribe and an unsubscribe call for each set. The results are dispatched to the
 * store, as the test beside this does. Both calls of a pair pass the same constant, so what is
 * taken off is exactly what was put on. The offer events stand apart: they are exported as a bare
 * map without such a pair, and share their promotion fields with rereadOffers.
 */
import type { ServerEventHandlers } from '#/core/events/ServerEvent';
import { invalidateCacheAndRefetchQueries } from '#/core/graphql/apolloClient';
import type { CachedField } from '#/core/graphql/schema.generated';
import { subscribeNotifications, unsubscribeNotifications } from '#/core/state/appSlice';
import * as handlers from './loanEventHandlers';

const TOP_UP: ServerEventHandlers = {
  CashLoanRejectedEvent: [handlers.cashLoanRejectedHandler],
  CashLoanSetupEvent: [handlers.cashLoanSetupHandler],
  LoanUnderVerificationEvent: [handlers.loanUnderVerificationHandler],
};

/**
 * Spreads the top-up events in, so a handler added to TOP_UP reaches cash loans too, while one
 * added here stays out of top-ups. No event name occurs twice at present. If one did, the later
 * entry would replace the earlier list of handlers, not join it.
 */
const CASH_LOAN: ServerEventHandlers = {
  CashLoanEarlyRepaymentClosedEvent: [handlers.cashLoanEarlyRepaymentClosedHandler],
  CashLoanEarlyRepaymentRejectedEvent: [handlers.cashLoanEarlyRepaymentRejectedHandler],
  ...TOP_UP,
  LoanOfferCreatedEvent: [handlers.loanOfferCreatedHandler],
};

/**
 * Merchant instalment repayments travel in the same set as split purchases, so one subscription
 * covers both.
 */
const SPLIT_PURCHASE: ServerEventHandlers = {
  SplitPurchaseLoanEarlyRepaymentClosedEvent: [handlers.splitPurchaseLoanEarlyRepaymentClosedHandler],
  SplitPurchaseLoanEarlyRepaymentRejectedEvent: [handlers.splitPurchaseLoanEarlyRepaymentRejectedHandler],
  MerchantInstalmentEarlyRepaymentClosedEvent: [handlers.merchantInstalmentEarlyRepaymentClosedHandler],
  MerchantInstalmentEarlyRepaymentRejectedEvent: [handlers.merchantInstalmentEarlyRepaymentRejectedHandler],
  SplitPurchaseLoanPendingTransactionSettledEvent: [handlers.splitPurchaseLoanPendingTransactionSettledEventHandler],
  SplitPurchaseLoanRejectedEvent: [handlers.splitPurchaseLoanRejectedHandler],
  SplitPurchaseLoanSetupEvent: [handlers.splitPurchaseLoanSetupHandler],
};

const SPLIT_STATEMENT: ServerEventHandlers = {
  SplitStatementLoanSetupEvent: [handlers.splitStatementLoanSetupHandler],
  SplitStatementLoanRejectedEvent: [handlers.splitStatementLoanRejectedHandler],
};

export const subscribePostCashLoanEvents = () => subscribeNotifications(CASH_LOAN);
export const unsubscribePostCashLoanEvents = () => unsubscribeNotifications(CASH_LOAN);
export const subscribePostTopUpLoanApplicationEvents = () => subscribeNotifications(TOP_UP);
export const unsubscribePostTopUpLoanApplicationEvents = () => unsubscribeNotifications(TOP_UP);
export const subscribePostSplitPurchaseEvents = () => subscribeNotifications(SPLIT_PURCHASE);
export const unsubscribePostSplitPurchaseEvents = () => unsubscribeNotifications(SPLIT_PURCHASE);
export const subscribePostSplitStatementEvents = () => subscribeNotifications(SPLIT_STATEMENT);
export const unsubscribePostSplitStatementEvents = () => unsubscribeNotifications(SPLIT_STATEMENT);

/** An offer may come with a promotion, and a price says what its loan earns by it. */
const PROMOTION_FIELDS: readonly CachedField[] = [
  'getEligiblePromotions',
  'cashLocRangedBatchPricingV2',
  'cashLocPricingV2',
];

/** These hold from the login on. */
export const loanOfferEvents: ServerEventHandlers = {
  LoanOfferCreatedEvent: [handlers.loanOfferUpdatedHandler, () => invalidateCacheAndRefetchQueries(PROMOTION_FIELDS)],
  LoanOfferUpdatedEvent: [handlers.loanOfferUpdatedHandler],
};

/**
 * Names both offer queries, so it need not know which of them the flags select in offerFieldsOf.
 */
export const rereadOffers = () =>
  invalidateCacheAndRefetchQueries(['getLoanOffers', 'getSingleLoanOffer', ...PROMOTION_FIELDS]);
