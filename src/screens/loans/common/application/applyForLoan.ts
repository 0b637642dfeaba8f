/*
 * Describes how a cash or top-up loan is submitted and how its fate is found out. Sending and
 * finding both end in verdictOf, which sorts the loan into over, still processing or done. The
 * request id given to send is the key by which find gets the loan back if the answer was lost. The
 * events and the patience are handed over with them for the code that runs the submission.
 */
import '#/domain/orders/texts';
import { amountWithCurrency } from '#/components/numbers/money';
import { apolloClient } from '#/core/graphql/apolloClient';
import {
  type CashLoanApplicationInput,
  CashLoanApplicationRejectionReason,
  Event,
  LoanStatusV2,
} from '#/core/graphql/schema.generated';
import { done, over, processing, type Submission } from '#/core/submission/Submission';
import {
  type AppliedLoanFragment,
  LoanOfRequestDocument,
  type LoanOfRequestQuery,
  SubmitCashLoanApplicationDocument,
  SubmitTopUpLoanApplicationDocument,
} from '#/domain/loans/application/application.generated';
import { LoanType } from '#/domain/loans/loanTypes';
import {
  type LoanApplicationResult,
  LoanApplicationStatus,
  mapCashLocApplicationResult,
  mayGetCounterOffer,
} from './mapCashLocApplicationResult';

/**
 * The request id is left out because send adds it, keeping it apart from what the customer chose.
 */
export type LoanOrder = Omit<CashLoanApplicationInput, 'requestId'>;

export type LoanOutcome = LoanApplicationResult & { loan: AppliedLoanFragment };

/**
 * Shared with the splits and balance transfers, so a change here affects them as well.
 */
export const PATIENCE = 20_000;

/** Repaid or cancelled since, so that the same loan can be wanted again. */
export const isLoanOver = ({ statusV2, rejectionReason }: AppliedLoanFragment) =>
  statusV2 === LoanStatusV2.PendingClosure ||
  statusV2 === LoanStatusV2.Closed ||
  rejectionReason?.code === CashLoanApplicationRejectionReason.Cancelled;

/** A rejection is an outcome with a page of its own, so it counts as done. */
export function applyForLoan(loanType: LoanType, hasOffers: boolean): Submission<LoanOrder, LoanOutcome> {
  const isTopUp = loanType === LoanType.TOP_UP;

  // Undefined says that no loan is known, which differs from one that is over.
  function verdictOf(loan: AppliedLoanFragment | null | undefined, offers: LoanOfRequestQuery['getLoanOffers'] = []) {
    if (!loan) return undefined;
    // Goes before the mapping, since a cancelled loan also has the status of a rejection and would
    // otherwise end as one.
    if (isLoanOver(loan)) return over();
    const offer = hasOffers ? offers.find(({ originationLoanId }) => originationLoanId === loan.id) : undefined;
    const outcome = { ...mapCashLocApplicationResult(loan, offer), loan };
    // A rejected loan that may still get a counter-offer stays in processing until the offer is
    // found. Without offers in play, the same rejection is done at once.
    const isOfferComing = hasOffers && !offer && mayGetCounterOffer(loan);
    return outcome.status === LoanApplicationStatus.PENDING || isOfferComing ? processing(outcome) : done(outcome);
  }

  return {
    name: isTopUp ? 'SubmitTopUpLoanApplication' : 'SubmitCashLoanApplication',
    title: 'order.loan',
    amountOf: ({ amount }) => amountWithCurrency(amount, 'HKD'),
    // Who applies again after a lost answer may well choose another name.
    tellsApart: {
      amount: true,
      tenor: true,
      pricing: false,
      loanName: false,
      loanPurpose: false,
      keyFactStatementConsent: false,
      termsAndConditionsConsent: false,
      activateAdditionalCredit: false,
      loanOfferId: false,
      replacedLoanIds: false,
    },

    async send(order, requestId) {
      // The id goes into the input, where find can later ask for it, and into the request context
      // as well.
      const request = { variables: { input: { ...order, requestId } }, context: { requestId } };
      const { data } = isTopUp
        ? await apolloClient.mutate({ mutation: SubmitTopUpLoanApplicationDocument, ...request })
        : await apolloClient.mutate({ mutation: SubmitCashLoanApplicationDocument, ...request });
      // No offers are passed here, so with offers in play a rejection open to a counter-offer is
      // first reported as processing.
      return verdictOf(data?.loan);
    },

    async find({ requestId }) {
      // Bypasses the cache, as an earlier answer would hide that the loan has moved on.
      const { data } = await apolloClient.query({
        query: LoanOfRequestDocument,
        variables: { requestId },
        fetchPolicy: 'no-cache',
      });
      return verdictOf(data?.loanOfRequest, data?.getLoanOffers);
    },

    events: [
      Event.CashLoanSetupEvent,
      Event.CashLoanRejectedEvent,
      Event.LoanUnderVerificationEvent,
      Event.LoanOfferCreatedEvent,
    ],
    patience: PATIENCE,
  };
}
