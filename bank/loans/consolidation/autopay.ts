import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { LoanAutopayMethodType } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { OWN_BANK_CODE } from '../../payments/payees/banks.ts';
import { isActive, isOnLine, type Loan, overdueInstalmentsOf } from '../accounts/loans.ts';

const ACCOUNT_ELSEWHERE = { bankCode: '801', accountNumber: '**** 7215' };

export function autopayProfileOf({ repayFrom }: Loan) {
  if (repayFrom === undefined) {
    return { repaymentMethod: { type: 'CASA', status: 'ACTIVE', bankCode: OWN_BANK_CODE } } as const;
  }
  const status = repayFrom === null ? 'SUSPENDED' : 'ACTIVE';
  return { repaymentMethod: { type: 'DIRECT_DEBIT', status, ...ACCOUNT_ELSEWHERE } } as const;
}

export function registerAutopay(bank: Bank, loan: Loan, type: LoanAutopayMethodType): void {
  if (type !== 'CASA') throw invalidInput('A direct debit is set up with the other bank.');
  if (isOnLine(loan) || !isActive(loan)) throw forbidden('running loan');
  loan.repayFrom = undefined;
  if (overdueInstalmentsOf(loan).length > 0) loan.collectAt ??= later(bank.clock.now(), DAY);
}
