import { randomUUID } from 'node:crypto';
import { findMainAccount } from '../../accounts/accounts.ts';
import { executePayment } from '../../activities/executePayment.ts';
import { printedMoney } from '../../documents/printed.ts';
import { BankError, forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import { nothingLeftOf } from '../../frame/executeOnce.ts';
import type { ApplyForCreditInput, BorrowingObstacle } from '../../frame/schema.generated.ts';
import { later, MINUTE, SECOND } from '../../frame/time.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { type CreditApplication, isUndecided } from '../applications.ts';
import { declaredIncomeOf, declareIncome, namedIncome } from '../declaredIncome.ts';
import { highestLimitFor, withdraw } from './decisions.ts';

const DECISION_TIME = 3 * SECOND;
const SLOW_INCOME = 33_000;

const cannotApply = (reasons: readonly BorrowingObstacle[] = []) =>
  new BankError('ERR_LEND_APP_001', 'The customer cannot apply for credit now.', { reasons });

export function openApplication(bank: Bank, customerId: string): CreditApplication {
  const application: CreditApplication = {
    id: randomUUID(),
    customerId,
    monthlyIncome: namedIncome(declaredIncomeOf(bank, bank.state.customers[customerId])),
    status: 'SUBMITTED',
    applicationTimestamp: bank.clock.now().toISOString(),
    decisionTimestamp: null,
    history: [],
    showApprovedMaxCreditLimit: false,
  };
  bank.state.creditApplications.push(application);
  return application;
}

export async function applyForCredit(context: Context, { requestId, monthlyIncome, ...consents }: ApplyForCreditInput) {
  const { id: applicationId } = await executePayment(context, {
    operation: 'applyForCredit',
    requestId,
    amount: null,
    knownRefusal: () => cannotApply(),
    execute({ bank, customer }) {
      const { id } = customer;
      if (!consents.hasAcceptedTerms || !consents.hasAllowedCreditCheck) throw invalidInput('A consent is missing.');
      if (monthlyIncome.lt(0)) throw invalidInput('An income cannot be below zero.');
      const reasons = obstaclesTo(bank, id, 'CREDIT_LINE');
      if (reasons.length > 0 || !findMainAccount(bank, id)) throw cannotApply(reasons);

      const income = namedIncome(monthlyIncome);
      const confirmedLimit = highestLimitFor(bank, { customerId: id, monthlyIncome: income }).toFixed();
      const most = printedMoney(confirmedLimit, 'HKD');
      const summary = { en: `Apply for Kiv Credit of up to ${most}`, zh: `申請最高 ${most} 的 Kiv 信貸` };
      requireStepUp(context, { userAction: 'etb_apply_for_credit', input: [income, confirmedLimit], summary });

      declareIncome(customer, monthlyIncome);
      const application = openApplication(bank, id);
      Object.assign(application, { monthlyIncome: income, confirmedLimit });
      application.decideAt = later(bank.clock.now(), monthlyIncome.eq(SLOW_INCOME) ? MINUTE : DECISION_TIME);
      return application;
    },
  });
  const application = context.bank.state.creditApplications.find(({ id }) => id === applicationId);
  if (!application || application.isWithdrawn || application.status === 'REJECTED') throw nothingLeftOf(requestId);
  return application;
}

export function withdrawApplication(bank: Bank, customerId: string, applicationId: string): CreditApplication {
  const application = bank.state.creditApplications.find(({ id }) => id === applicationId);
  if (application?.customerId !== customerId) throw forbidden('application');
  if (isUndecided(application)) withdraw(bank, application);
  if (!application.isWithdrawn) throw new BankError('ERR_LOC_302_001', 'This application can no longer be cancelled.');
  return application;
}
