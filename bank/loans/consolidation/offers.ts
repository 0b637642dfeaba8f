import { randomUUID } from 'node:crypto';
import { printedMoney } from '../../documents/printed.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { addDays, dayOf, endOfDay } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import type { ConfirmLoan } from '../accounts/confirmLoan.ts';
import { decideLoan } from '../accounts/decisions.ts';
import { createLoan, type LoanOrder } from '../accounts/loans.ts';
import { checkIsInTime, isDeclined, notAvailable } from '../borrowing/mayBorrow.ts';
import {
  announceUpdate,
  applicationsOf,
  isLive,
  type PersonalLoanApplication,
  terminate,
} from '../personal/applications.ts';
import { obstaclesSince } from '../personal/eligibility.ts';
import { type Pricing, priceLoan } from '../pricing/priceLoan.ts';
import { KIND } from './drafts.ts';
import { reportDeclared } from './lines.ts';

interface Offer {
  readonly id: string;
  readonly principal: string;
  readonly pricing: Pricing;
  readonly createdAt: string;
  readonly expiresAt: string;
}

declare module '../personal/applications.ts' {
  interface PersonalLoanApplication {
    /** It is open for as long as the application is live. */
    offer?: Offer;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PERSONAL_LOAN_APPROVED_OFFER: { applicationId: string };
  }
}

const DAYS_OF_AN_OFFER = 14;
const SMALLER_OFFERS: Record<string, string> = { 66000: '50000', 100000: '80000' };

export const offerClosed = () => new BankError('ERR_LOC_103_004', 'This offer is no longer open.');

export function makeOffer(bank: Bank, application: PersonalLoanApplication): void {
  const { id: applicationId, customerId, tenor, applicant } = application;
  const principal = SMALLER_OFFERS[application.principal] ?? application.principal;
  const createdAt = bank.clock.now().toISOString();
  const pricing = priceLoan(KIND, principal, tenor);
  application.offer = {
    id: randomUUID(),
    principal,
    pricing,
    createdAt,
    expiresAt: endOfDay(addDays(dayOf(createdAt), DAYS_OF_AN_OFFER)),
  };
  application.approvedPrincipal = principal;
  application.askForDocumentsAt = undefined;

  reportDeclared(bank, customerId, applicant?.totalUnsecuredDebt ?? '0');

  const amount = printedMoney(principal, 'HKD');
  announceUpdate(bank, application);
  notify(bank, customerId, 'PERSONAL_LOAN_APPROVED_OFFER', {
    title: { en: 'Your loan is approved', zh: '你的貸款已獲批核' },
    body: {
      en: `We can offer you ${amount}. Take a look within ${DAYS_OF_AN_OFFER} days.`,
      zh: `我們可為你提供 ${amount}，請於 ${DAYS_OF_AN_OFFER} 日內查看。`,
    },
    data: { applicationId },
  });
}

export function ownOffer(bank: Bank, customerId: string, offerId: string) {
  const application = applicationsOf(bank, customerId).find(({ offer }) => offer?.id === offerId);
  if (!application?.offer) throw forbidden('offer');
  return { application, offer: application.offer };
}

function closureOf(application: PersonalLoanApplication) {
  if (isLive(application)) return undefined;
  if (application.status === 'COMPLETED') return 'ACCEPTED';
  return application.terminationReason === 'EXPIRED' ? 'EXPIRED' : 'CANCELLED';
}

export const toOfferTerms = (application: PersonalLoanApplication, offer: Offer) =>
  ({
    offerId: offer.id,
    loanType: KIND,
    origin: offer.principal === application.principal ? 'APPLICATION' : 'COUNTER_OFFER',
    tenor: offer.pricing.tenor,
    principalAmount: offer.principal,
    status: isLive(application) ? 'ACTIVE' : 'CLOSED',
    closureReason: closureOf(application),
    activeAt: offer.createdAt,
    createdAt: offer.createdAt,
  }) as const;

export function acceptOffer(bank: Bank, customerId: string, offerId: string, confirm: ConfirmLoan): void {
  const { application, offer } = ownOffer(bank, customerId, offerId);
  if (!isLive(application)) throw offerClosed();
  const obstacles = obstaclesSince(bank, application);
  if (isDeclined(obstacles)) {
    terminate(bank, application, 'REJECTED_BY_CREDIT_RISK');
    throw offerClosed();
  }
  // The offer holds until its day: whoever pays what is overdue by then can still accept.
  checkIsInTime(obstacles);
  if (obstacles.length > 0) throw notAvailable(obstacles);
  const { id, purpose } = application;
  const { principal, pricing } = offer;
  const order: LoanOrder = { id, customerId, kind: KIND, name: 'Debt consolidation', principal, pricing, purpose };
  confirm(order);
  const loan = createLoan(bank, order);
  decideLoan(bank, loan, { outcome: 'GRANT' });
}
