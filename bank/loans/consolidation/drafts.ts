import { Decimal } from 'decimal.js';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { checkReviewed } from '../../frame/reviewedVersion.ts';
import type { SaveBalconDraftInput, SubmitPersonalLoanApplicationInput } from '../../frame/schema.generated.ts';
import { DAY, later, SECOND } from '../../frame/time.ts';
import { tooManyLoans } from '../accounts/decisions.ts';
import { isDeclined, notAvailable } from '../borrowing/mayBorrow.ts';
import {
  announceUpdate,
  applicationsOf,
  openApplication,
  ownApplication,
  type PersonalLoanApplication,
  submitApplication,
  terminate,
} from '../personal/applications.ts';
import { checkMayApply, personalEligibilityOf } from '../personal/eligibility.ts';
import { checkTariff } from '../pricing/priceLoan.ts';
import { type Applicant, isComplete } from './applicant.ts';

declare module '../personal/applications.ts' {
  interface PersonalLoanApplication {
    applicant?: Applicant;
    hasPassedPreliminaryCheck?: boolean;
    /** When the customer is reminded of a draft. */
    remindAt?: string;
    askForDocumentsAt?: string;
  }
}

export const KIND = 'BALANCE_CONSOLIDATION';

const REJECTED_AMOUNT = 11_000;
const REFUSED_AMOUNT = 44_000;
const FIRST_LOOK = 5 * SECOND;

export function ownDraft(bank: Bank, customerId: string, applicationId: string): PersonalLoanApplication {
  const application = ownApplication(bank, customerId, applicationId);
  // Another window may have ended it, or handed it in.
  if (application.status !== 'DRAFT') throw forbidden('draft');
  return application;
}

export const draftOf = (bank: Bank, customerId: string) =>
  applicationsOf(bank, customerId).find(({ loanType, status }) => loanType === KIND && status === 'DRAFT');

export function saveDraft(bank: Bank, customerId: string, input: SaveBalconDraftInput): PersonalLoanApplication {
  const { applicationId, principalAmount, tenor } = input;
  const known = applicationId ? ownDraft(bank, customerId, applicationId) : draftOf(bank, customerId);
  checkMayApply(bank, customerId, KIND, input.tncConsent);
  checkTariff(KIND, principalAmount, tenor);
  if (principalAmount.eq(REFUSED_AMOUNT)) throw tooManyLoans();

  const principal = principalAmount.toFixed();
  const draft = known ?? openApplication(bank, { customerId, loanType: KIND, principal, tenor });
  if (draft.principal !== principal || draft.tenor !== tenor) draft.hasPassedPreliminaryCheck = false;
  return Object.assign(draft, { principal, tenor, remindAt: later(bank.clock.now(), DAY) });
}

/** Asking again gives the same answer, so that a lost one does no harm. */
export function runPreliminaryCheck(bank: Bank, customerId: string, applicationId: string): boolean {
  if (ownApplication(bank, customerId, applicationId).terminationReason === 'REJECTED_BY_CREDIT_RISK') return false;
  const draft = ownDraft(bank, customerId, applicationId);
  if (!draft.applicant?.residentialType) throw invalidInput('The type of home is missing.');

  const { isEligible, rejectionCodes } = personalEligibilityOf(bank, customerId, KIND);
  // The draft waits until that has passed.
  if (rejectionCodes.length > 0 && !isDeclined(rejectionCodes)) throw notAvailable(rejectionCodes);
  const hasPassed = isEligible && !new Decimal(draft.principal).eq(REJECTED_AMOUNT);
  draft.hasPassedPreliminaryCheck = hasPassed;
  if (!hasPassed) terminate(bank, draft, 'REJECTED_BY_CREDIT_RISK');
  return hasPassed;
}

/** What the customer reads before they submit it, but for the purpose, which comes with the order. */
export const reviewedWith = (bank: Bank, { customerId, applicant, principal, tenor }: PersonalLoanApplication) => [
  applicant,
  principal,
  tenor,
  bank.state.customers[customerId]?.occupation,
];

export function submitDraft(
  bank: Bank,
  customerId: string,
  input: SubmitPersonalLoanApplicationInput,
): PersonalLoanApplication {
  const draft = ownDraft(bank, customerId, input.applicationId);
  checkMayApply(bank, customerId, KIND, true);
  // Another window may have changed the loan, and not had it checked.
  if (!draft.hasPassedPreliminaryCheck || !isComplete(draft.applicant ?? {})) throw forbidden('draft');
  checkReviewed(input.reviewedVersion, reviewedWith(bank, draft));

  draft.purpose = input.purpose ?? undefined;
  draft.askForDocumentsAt = later(bank.clock.now(), FIRST_LOOK);
  submitApplication(bank, draft);
  announceUpdate(bank, draft);
  return draft;
}
