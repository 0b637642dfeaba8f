import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { customerFlags } from '../../base/flags.ts';
import type { CreditAccount } from '../../credit/creditAccounts.ts';
import type { Bank } from '../../frame/bank.ts';
import { limitHeldBy, owedAboveLine } from '../accounts/bookings.ts';
import { closureCostOf } from '../accounts/earlyRepayment.ts';
import type { Loan } from '../accounts/loans.ts';
import { roomToBorrow, SHARE_FOR_REPAYMENTS } from '../borrowing/roomToBorrow.ts';
import { highestRateOf, type LoanKind, TARIFFS } from '../pricing/tariffs.ts';
import { boostStatusOf, borrowerOf, debtStatusOf } from './borrowers.ts';

const BOOST_TIMES_LIMIT = 2;
export const LEAVES_NOTHING = 9_999;
const STEP = 1_000;

const inSteps = (amount: Decimal) => Decimal.max(amount, 0).toNearest(STEP, Decimal.ROUND_DOWN);

/** The largest loan whose instalments can be paid. */
export const affordableOver = (kind: LoanKind, monthlyRepayment: Decimal, tenor: number): Decimal =>
  monthlyRepayment.times(tenor).div(highestRateOf(kind).times(tenor).plus(1));

/**
 * Whether a longer tenor carries more. With payment holidays the customer has time to save up, so the shortest carries as
 * much as the longest.
 */
export const isLimitedByTenor = (bank: Bank, customerId: string, kind: LoanKind): boolean =>
  kind === 'BALANCE_TRANSFER'
    ? customerFlags(bank, customerId).balance_transfer_defined_tenors === true
    : kind !== 'PAYMENT_HOLIDAYS';

/** The largest loan that fits into the room with all that it costs, and whose instalments can be paid. */
function largestLoan(kind: LoanKind, room: Decimal, monthlyRepayment: Decimal, tenor: number): Decimal {
  const { maxAmount, tenors, initialFeeRate = '0' } = TARIFFS[kind];
  const rate = highestRateOf(kind);
  return inSteps(
    Decimal.min(
      room.div(
        rate
          .times(Math.max(...tenors))
          .plus(initialFeeRate)
          .plus(1),
      ),
      affordableOver(kind, monthlyRepayment, tenor),
      maxAmount,
    ),
  );
}

/** What a new line can lend to somebody without other debts. */
export const largestFirstLoan = (creditLimit: Decimal, monthlyIncome: Decimal.Value, tenor: number): Decimal =>
  largestLoan('CASH', creditLimit, Decimal.mul(monthlyIncome, SHARE_FOR_REPAYMENTS), tenor);

/** The room for another loan on the line, by what the customer repays elsewhere, as far as their declaration still holds. */
export function roomOnLine(bank: Bank, customerId: string, replaced: readonly Loan[]) {
  const debts = debtStatusOf(bank, customerId) === 'EXPIRED' ? undefined : borrowerOf(bank, customerId).debts;
  const elsewhere = Decimal.add(debts?.secured ?? 0, debts?.unsecured ?? 0);
  const room = roomToBorrow(bank, customerId, { elsewhere, replaced });
  return elsewhere.eq(LEAVES_NOTHING) ? { ...room, monthly: new Decimal(0) } : room;
}

/**
 * How much new money a customer can borrow on the line. A loan must fit into the available credit with all that it
 * costs; a credit boost adds room above the line. What the `replaced` loans take is counted as free, less what it costs
 * to close them.
 */
export function capacityOf(bank: Bank, line: CreditAccount, kind: LoanKind, replaced: readonly Loan[] = []) {
  const { minAmount, tenors } = TARIFFS[kind];
  const maxTenor = Math.max(...tenors);
  const rate = highestRateOf(kind);
  const { kept, monthly: maxMonthlyRepayment, ofLimit } = roomOnLine(bank, line.customerId, replaced);

  const freed = sum(replaced.map((loan) => limitHeldBy(loan).minus(closureCostOf(bank, loan))));
  const onLine = ofLimit.plus(freed);
  const withoutBoost = Decimal.max(onLine, 0);
  const usedBoost = sum(kept.map(owedAboveLine));
  const boost = boostStatusOf(bank, line.customerId) ? Decimal.mul(line.creditLimit, BOOST_TIMES_LIMIT) : usedBoost;
  // No boost carries what the line would owe beyond its limit.
  const withBoost = onLine.lt(0) ? withoutBoost : withoutBoost.plus(Decimal.max(boost.minus(usedBoost), 0));

  const largest = (room: Decimal, tenor: number) => largestLoan(kind, room, maxMonthlyRepayment, tenor);

  return {
    minAmount,
    maxMonthlyRepayment,
    maxTenorForBoost: maxTenor,
    maxToBorrowBufferFactorInterest: rate,
    maxTotalRepaymentWithoutBoost: withoutBoost,
    maxTotalRepaymentWithBoost: withBoost,
    maxAmountToBorrowWithoutBoost: largest(withoutBoost, maxTenor),
    maxAmountToBorrowWithBoost: largest(withBoost, maxTenor),
    /** Ascending, and it never falls. */
    loanAmounts: tenors.map((tenor) => ({ tenor, maxLoanAmountCanBorrow: largest(withBoost, tenor) })),
  };
}

export type Capacity = ReturnType<typeof capacityOf>;
