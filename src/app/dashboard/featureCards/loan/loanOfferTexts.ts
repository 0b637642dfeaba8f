/*
 * Turns the origin of a loan offer into the text keys for the card's tagline and its longer note.
 */
import { LoanOfferOrigin } from '#/core/graphql/schema.generated';
import './texts';

const OFFERS = { SALES: 'salesLoanOffer', DROP_OFF: 'dropOffLoanOffer', COUNTER_OFFER: 'loanOffer' } as const;

/**
 * A missing origin counts as a counter-offer, and one that OFFERS does not list also ends at
 * loanOffer.
 */
const offerOf = (origin: LoanOfferOrigin | null | undefined) =>
  OFFERS[origin ?? LoanOfferOrigin.CounterOffer] ?? 'loanOffer';

export const loanOfferTaglineTranslation = (origin: LoanOfferOrigin | null | undefined) =>
  `lending.dashboard.loan.tagline.${offerOf(origin)}` as const;

export const loanOfferDetailTranslation = (origin: LoanOfferOrigin | null | undefined) =>
  `lending.dashboard.loan.tagline.${offerOf(origin)}.expand` as const;
