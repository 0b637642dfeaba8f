/*
 * Decides whether a bill can be paid and throws a refusal if it can't. `checkBillOrder` holds the
 * rules that are the same on any day. The other two checks run it first and then add their own:
 * `checkLaterBill` the limits of the planned day, `checkBillPayment` the money available and the
 * current limits. An order with a wrong amount is therefore refused for that before any limit is
 * looked at.
 */
import { Decimal } from 'decimal.js';
import { canAfford } from '../activities/ledger.ts';
import { customerFlags } from '../base/flags.ts';
import { maySpend, roomOn } from '../credit/creditAccounts.ts';
import type { Bank } from '../frame/bank.ts';
import { charged } from '../frame/rounding.ts';
import { checkLimits, checkLimitsOn, type LimitUse, localTransferCategories } from '../payments/limits/limits.ts';
import { refusal } from '../payments/refusal.ts';
import { checkSource, payingCreditAccount } from '../payments/transfers/orders.ts';
import { isRegisteredBill } from './billNumbers.ts';
import { type BillAddress, checkAddress, termsOf } from './merchants.ts';
import { billRefusal } from './refusal.ts';

export interface BillOrder extends BillAddress {
  readonly customerId: string;
  /** A main account, a goal or the credit account. */
  readonly fromAccountId: string;
  /**
   * Kept as decimal text and calculated with Decimal, so no cents are lost to floating point.
   */
  readonly amount: string;
  readonly currency: 'HKD';
  /** Planned for a number that the customer has deleted since, or confirmed as if for one that is registered. */
  readonly wasRegistered?: boolean;
}

export function billFeeOf(bank: Bank, order: BillOrder): Decimal {
  // Only credit costs a fee. At a rate of 0.01, a bill of 1000 gives 10, which then goes through
  // `charged`.
  const rate = payingCreditAccount(bank, order) ? termsOf(order).bill.creditFeeRate : 0;
  return charged(Decimal.mul(order.amount, rate));
}

/**
 * `wasRegistered` goes before the present state, so an order keeps its category after its number
 * was deleted. The amount counts without the fee.
 */
export const limitUseOf = (bank: Bank, order: BillOrder): Omit<LimitUse, 'id'> => ({
  customerId: order.customerId,
  categories: localTransferCategories(order.wasRegistered || isRegisteredBill(bank, order)),
  amountInHkd: order.amount,
});

/** What must hold whichever day the bill is paid on. */
export function checkBillOrder(bank: Bank, order: BillOrder): void {
  if (customerFlags(bank, order.customerId).bill_payment_maintenance) throw billRefusal('Maintenance');
  checkAddress(order);
  const { minAmount, maxAmount, isCreditCardSupported } = termsOf(order).bill;
  const amount = new Decimal(order.amount);
  // Both bounds are inclusive: between 10 and 500, exactly 10 and 500 pass, while 9.99 and 500.01
  // don't. Without a minimum the amount must still be above zero, and without a maximum there is
  // no upper bound.
  const isWithinBounds = amount.gt(0) && amount.gte(minAmount ?? 0) && !(maxAmount && amount.gt(maxAmount));
  // 10.50 passes and 10.505 doesn't. An account number ending in 02 is refused here whatever the
  // amount; 03, when paid on credit, and 04 lead to the refusals below.
  if (!isWithinBounds || amount.decimalPlaces() > 2 || order.billAccount.endsWith('02')) throw billRefusal('Amount');

  const credit = payingCreditAccount(bank, order);
  const takesCredit = isCreditCardSupported && !order.billAccount.endsWith('03');
  if (credit && !(takesCredit && maySpend(credit))) throw billRefusal('Credit');
  checkSource(bank, order);
  if (order.billAccount.endsWith('04')) throw billRefusal('Network');
}

export function checkLaterBill(bank: Bank, order: BillOrder, day: string): void {
  checkBillOrder(bank, order);
  checkLimitsOn(bank, day, limitUseOf(bank, order));
}

/** Everything that must hold for the bill to be paid at this moment. */
export function checkBillPayment(bank: Bank, order: BillOrder): void {
  checkBillOrder(bank, order);
  const credit = payingCreditAccount(bank, order);
  // On credit the fee needs room as well: 1000 with a fee of 10 takes 1010. From other accounts
  // the rate is 0, so the amount alone is asked for.
  const isCovered = credit
    ? roomOn(bank, credit).gte(billFeeOf(bank, order).plus(order.amount))
    : canAfford(bank, order.fromAccountId, order.currency, order.amount);
  if (!isCovered) throw refusal('InsufficientBalance');
  checkLimits(bank, limitUseOf(bank, order));
}
