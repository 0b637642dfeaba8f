import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { findLiveCreditAccount } from '../../credit/creditAccounts.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { LoanOfferOrigin, LoanOfferStatus } from '../../frame/schema.generated.ts';
import { addDays, dayOf, endOfDay } from '../../frame/time.ts';
import { advertise } from '../../notifications/notify.ts';
import type { Dependent, Ending } from '../../offboarding/endings.ts';
import type { Loan } from '../accounts/loans.ts';
import type { Pricing } from '../pricing/priceLoan.ts';
import { debtStatusOf } from './borrowers.ts';
import { priceCashLoan } from './rebates.ts';

export interface OfferTerms {
  readonly customerId: string;
  readonly productType: 'CASH' | 'TOP_UP';
  readonly origin: LoanOfferOrigin;
  readonly principal: string;
  readonly tenor: number;
  readonly originationLoanId?: string;
}

interface LoanOffer extends OfferTerms {
  readonly id: string;
  readonly creditAccountId: string;
  readonly createdAt: string;
  readonly expiresAt: string;
  readonly pricing: Pricing;
  status: LoanOfferStatus;
}

type OfferPayload = Pick<LoanOffer, 'origin' | 'originationLoanId' | 'customerId' | 'creditAccountId'> & {
  offerId: string;
};

declare module '../../frame/domain.ts' {
  interface BankState {
    /** Oldest first. */
    loanOffers: LoanOffer[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    LoanOfferCreatedEvent: OfferPayload;
    LoanOfferUpdatedEvent: OfferPayload;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    LOAN_OFFER_CREATED: { loanOfferId: string };
    LOAN_OFFER_CREATED_WITHOUT_SD: { loanOfferId: string };
  }
}

declare module '../accounts/loans.ts' {
  interface LoanOrder {
    readonly loanOfferId?: string;
  }
}

const DAYS_OF_AN_OFFER = 14;
const COUNTER_OFFER_SHARE = '0.6';

export const offersOf = (bank: Bank, customerId: string) =>
  bank.state.loanOffers.filter((offer) => offer.customerId === customerId);

function announce(bank: Bank, name: 'LoanOfferCreatedEvent' | 'LoanOfferUpdatedEvent', offer: LoanOffer) {
  const { id: offerId, origin, originationLoanId, customerId, creditAccountId } = offer;
  bank.publish(customerId, name, { offerId, origin, originationLoanId, customerId, creditAccountId });
}

export function makeOffer(bank: Bank, terms: OfferTerms): void {
  const { customerId, productType: kind, principal: amount, tenor } = terms;
  const line = findLiveCreditAccount(bank, customerId);
  if (!line) return;
  const createdAt = bank.clock.now().toISOString();
  const offer: LoanOffer = {
    ...terms,
    id: randomUUID(),
    creditAccountId: line.id,
    status: 'ACTIVE',
    createdAt,
    expiresAt: endOfDay(addDays(dayOf(createdAt), DAYS_OF_AN_OFFER)),
    pricing: priceCashLoan(bank, customerId, { kind, amount, tenor }),
  };
  bank.state.loanOffers.push(offer);
  announce(bank, 'LoanOfferCreatedEvent', offer);
  if (terms.origin === 'COUNTER_OFFER') return;
  // Who has not declared their debts begins with those, in the cash loan's own flow.
  const needsDebts = kind === 'CASH' && debtStatusOf(bank, customerId) !== 'VALID';
  if (needsDebts) {
    advertise(bank, customerId, 'LOAN_OFFER_CREATED_WITHOUT_SD', {
      title: { en: 'Need some cash?', zh: '需要現金周轉？' },
      body: {
        en: 'Tell us about your other debts, and see what you can borrow from your credit line.',
        zh: '申報你的其他債務，即可查看信貸額內的可借金額。',
      },
      data: { loanOfferId: offer.id },
    });
    return;
  }
  advertise(bank, customerId, 'LOAN_OFFER_CREATED', {
    title: { en: 'A loan offer for you', zh: '為你而設的貸款方案' },
    body: {
      en: `See your amount and rate. The offer holds for ${DAYS_OF_AN_OFFER} days.`,
      zh: `查看你的貸款額及利率，方案 ${DAYS_OF_AN_OFFER} 日內有效。`,
    },
    data: { loanOfferId: offer.id },
  });
}

export function makeCounterOffer(bank: Bank, { id, customerId, principal, pricing }: Loan): void {
  makeOffer(bank, {
    customerId,
    productType: 'CASH',
    origin: 'COUNTER_OFFER',
    principal: Decimal.mul(principal, COUNTER_OFFER_SHARE).toNearest(1_000, Decimal.ROUND_DOWN).toFixed(),
    tenor: pricing.tenor,
    originationLoanId: id,
  });
}

function endOffer(bank: Bank, offer: LoanOffer, status: LoanOfferStatus) {
  offer.status = status;
  announce(bank, 'LoanOfferUpdatedEvent', offer);
}

/** A granted loan uses up the customer's open offers, whether it came from one or not. */
export function endOffersWith(bank: Bank, loan: Loan): void {
  for (const offer of offersOf(bank, loan.customerId)) {
    // One that was taken up in its last seconds has expired during the decision.
    if (offer.id === loan.loanOfferId && loan.createdAt < offer.expiresAt) endOffer(bank, offer, 'ACCEPTED');
    else if (offer.status === 'ACTIVE') endOffer(bank, offer, 'EXPIRED');
  }
}

export const offersOn = (bank: Bank, ending: Ending): Dependent[] =>
  bank.state.loanOffers
    .filter(({ creditAccountId, status }) => creditAccountId === ending.id && status === 'ACTIVE')
    .map((offer) => ({
      customerId: offer.customerId,
      title: {
        en: `Loan offer of ${printedMoney(offer.principal, 'HKD')}`,
        zh: `${printedMoney(offer.principal, 'HKD')} 的貸款方案`,
      },
      outcome: 'ENDS',
      settle: () => endOffer(bank, offer, 'EXPIRED'),
    }));

export const dueOffers = (bank: Bank): DueWork[] =>
  bank.state.loanOffers
    .filter(({ status }) => status === 'ACTIVE')
    .map((offer) => ({ at: offer.expiresAt, run: () => endOffer(bank, offer, 'EXPIRED') }));
