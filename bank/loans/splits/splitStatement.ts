import { Decimal } from 'decimal.js';
import { dueInFullOf, statementOf } from '../../credit/billing.ts';
import type { CreditAccount } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import type { SplitStatementApplicationInput } from '../../frame/schema.generated.ts';
import type { ConfirmLoan } from '../accounts/confirmLoan.ts';
import { receiveApplication } from '../accounts/decisions.ts';
import { type Loan, type LoanOrder, loansOf } from '../accounts/loans.ts';
import { maySplit } from '../borrowing/mayBorrow.ts';
import { checkApplicationOnLine } from '../card/eligibility.ts';
import { checkReviewedPricing, outsideTariff, priceLoan } from '../pricing/priceLoan.ts';
import { TARIFFS } from '../pricing/tariffs.ts';
import { unsplitDebtOf } from './splitDebt.ts';

declare module '../accounts/loans.ts' {
  interface LoanOrder {
    statementId?: string;
  }
}

const loanOfStatement = (bank: Bank, customerId: string, statementId: string) =>
  loansOf(bank, customerId).find((loan) => loan.statementId === statementId && loan.status !== 'REJECTED');

/** The latest statement can be split once, until its due date. */
export function splittableStatementOf(bank: Bank, line: CreditAccount) {
  const statement = statementOf(bank, line);
  if (!statement || statement.dueDay < bank.clock.today()) return undefined;
  if (!maySplit(bank, line.customerId) || loanOfStatement(bank, line.customerId, statement.id)) return undefined;

  const { minAmount } = TARIFFS.SPLIT_STATEMENT;
  const spending = statement.balance.minus(dueInFullOf(bank, line, statement.period));
  const eligibleAmount = Decimal.min(spending.minus(statement.split), statement.remaining, unsplitDebtOf(bank, line));
  if (eligibleAmount.lt(minAmount)) return undefined;
  return {
    statementId: statement.id,
    minAmount,
    eligibleAmount,
    remainingBalance: statement.remaining,
    paymentDueDate: statement.dueDate,
  };
}

export function splitStatement(
  bank: Bank,
  customerId: string,
  input: SplitStatementApplicationInput,
  confirm: ConfirmLoan,
  requestId?: string,
): Loan {
  const { statementId, amount } = input;
  const line = checkApplicationOnLine(bank, customerId, 'SPLIT_STATEMENT', input);
  const statement = splittableStatementOf(bank, line);
  if (statement?.statementId !== statementId || amount.gt(statement.eligibleAmount)) throw outsideTariff();
  const pricing = priceLoan('SPLIT_STATEMENT', amount, input.pricing.tenor);
  checkReviewedPricing(input.pricing, pricing);

  const order: LoanOrder = {
    customerId,
    kind: 'SPLIT_STATEMENT',
    name: input.loanName.trim(),
    principal: amount.toFixed(),
    refinanced: amount.toFixed(),
    creditAccountId: line.id,
    pricing,
    requestId,
    statementId,
  };
  // The app suggests the whole amount, so nobody has picked a hard case with it.
  return receiveApplication(
    bank,
    order,
    confirm,
    amount.eq(statement.eligibleAmount) ? { outcome: 'GRANT' } : undefined,
  );
}
