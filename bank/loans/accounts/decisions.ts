import { Decimal } from 'decimal.js';
import { customerFlags } from '../../base/flags.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { later, MINUTE, SECOND } from '../../frame/time.ts';
import { scheduleTermsOf } from '../pricing/priceLoan.ts';
import { datedScheduleOf } from '../pricing/schedule.ts';
import { disburse, updateHold } from './bookings.ts';
import type { ConfirmLoan } from './confirmLoan.ts';
import { KINDS_ON_LINE, rulesOf } from './kinds.ts';
import { createLoan, type Decision, isOnLine, isUndecided, type Loan, type LoanOrder, takenNamesOf } from './loans.ts';
import { tellDecision } from './notifications.ts';

export const DECISION_DELAY = 2 * SECOND;

export const tooManyLoans = () => new BankError('ERR_LOC_103_002', 'The customer has too many loans.');

interface HardCase {
  decision?: Decision;
  isRefused?: boolean;
  isSilent?: boolean;
  isUnreadable?: boolean;
}

const HARD_CASES: Record<string, HardCase> = {
  11000: { decision: { outcome: 'REJECT', reason: 'CREDIT_RISK' } },
  22000: { decision: { outcome: 'VERIFY' } },
  33000: { isSilent: true },
  44000: { isRefused: true },
  55000: { isSilent: true, isUnreadable: true },
  66000: { decision: { outcome: 'REJECT', reason: 'FICO_SOFT_REJECT' } },
};

function hardCaseOf({ kind, principal }: LoanOrder): HardCase {
  // A top-up is larger than the loans that it replaces, so its hard cases come again in every 100,000.
  const amount = kind === 'TOP_UP' ? Decimal.mod(principal, 100_000) : new Decimal(principal);
  return HARD_CASES[amount.times(kind === 'SPLIT_PURCHASE' ? 10 : 1).toFixed()] ?? {};
}

/** Of the same loan from two phones, the second one's name is taken. */
function checkName(bank: Bank, { customerId, creditAccountId, name }: LoanOrder) {
  if (!creditAccountId) return;
  if (takenNamesOf(bank, customerId).some((taken) => taken.toLowerCase() === name.toLowerCase())) {
    throw new BankError('ERR_LOC_102_004', 'Another loan has this name.');
  }
}

/**
 * Takes a checked order on, once the customer has confirmed it, and decides it two seconds later: as told, as its
 * amount calls for, or in favour.
 */
export function receiveApplication(bank: Bank, order: LoanOrder, confirm: ConfirmLoan, decision?: Decision): Loan {
  const hardCase = decision?.outcome === 'GRANT' ? {} : hardCaseOf(order);
  if (hardCase.isRefused) throw tooManyLoans();
  checkName(bank, order);
  confirm(order);

  const loan = createLoan(bank, order);
  const at = later(loan.createdAt, DECISION_DELAY);
  loan.decision = { ...(decision ?? hardCase.decision ?? { outcome: 'GRANT' }), at, isSilent: hardCase.isSilent };
  if (hardCase.isUnreadable) loan.unreadableUntil = later(loan.createdAt, MINUTE);
  updateHold(bank, loan);
  return loan;
}

/** For every query that answers with one loan. */
export function readable(bank: Bank, loan: Loan): Loan {
  if ((loan.unreadableUntil ?? '') <= bank.clock.now().toISOString()) return loan;
  throw new BankError('UNKNOWN_ERROR', 'The loan cannot be read right now.');
}

/** Starts the schedule today. The money is the caller's to move. */
export function startLoan(bank: Bank, loan: Loan): void {
  const schedule = datedScheduleOf(scheduleTermsOf(loan.kind, loan.principal, loan.pricing), bank.clock.today());
  loan.instalments = schedule.map((instalment) => ({ ...instalment, isCharged: false, isPaid: false }));
  loan.startedAt = bank.clock.now().toISOString();
  loan.status = 'ACTIVE';
}

function announce(bank: Bank, { id: locId, customerId, kind, status, instalments, rejectionReason }: Loan) {
  const family = KINDS_ON_LINE[kind]?.events;
  if (!family) return;
  if (status === 'ACTIVE') {
    const firstInstalmentDate = instalments[0]?.dueAt;
    bank.publish(customerId, `${family}SetupEvent`, { locId, firstInstalmentDate, statusV2: status });
  } else if (status === 'REJECTED') {
    bank.publish(customerId, `${family}RejectedEvent`, { locId, rejectionReason });
  } else if (status === 'VERIFY') {
    bank.publish(customerId, 'LoanUnderVerificationEvent', { locId });
  } else {
    bank.publish(customerId, 'SplitPurchaseLoanPendingTransactionSettledEvent', { locId });
  }
}

/** A soft refusal promises a smaller loan, so it is for those alone whom the app shows such an offer. */
function reasonFor(bank: Bank, { customerId }: Loan, reason: NonNullable<Loan['rejectionReason']>) {
  const isShownOffers = customerFlags(bank, customerId).loan_offer_v2;
  return reason === 'FICO_SOFT_REJECT' && !isShownOffers ? 'CREDIT_RISK' : reason;
}

/** A loan that is granted or rejected stays so. One that waits may be decided again. */
export function decideLoan(bank: Bank, loan: Loan, decision: Decision & { isSilent?: boolean }): void {
  loan.decision = undefined;
  if (!isUndecided(loan)) return;
  const rules = rulesOf(bank, loan);

  if (decision.outcome === 'GRANT') {
    const [at] = rules.flatMap(({ waitsUntil }) => waitsUntil?.(bank, loan) ?? []);
    if (at) {
      loan.decision = { ...decision, at };
      return;
    }
    for (const { fit } of rules) Object.assign(loan, fit?.(bank, loan));
    startLoan(bank, loan);
    (rules.find(({ payOut }) => payOut)?.payOut ?? disburse)(bank, loan);
  } else if (decision.outcome === 'REJECT') {
    loan.status = 'REJECTED';
    loan.rejectionReason = reasonFor(bank, loan, decision.reason);
  } else {
    loan.status = decision.outcome === 'VERIFY' ? 'VERIFY' : 'PENDING_TRANSACTION_SETTLED';
  }

  updateHold(bank, loan);
  const { isSilent = false } = decision;
  if (!isSilent) announce(bank, loan);
  if (isOnLine(loan)) tellDecision(bank, loan);
  for (const { onDecided } of rules) onDecided?.(bank, loan, { isSilent });
}

export function* dueDecisions(bank: Bank): Iterable<DueWork> {
  for (const loan of bank.state.loans) {
    const { decision } = loan;
    if (decision) yield { at: decision.at, run: () => decideLoan(bank, loan, decision) };
  }
}
