import { findMainAccount } from '../accounts/accounts.ts';
import { canAfford } from '../activities/ledger.ts';
import { mainCardOf } from '../cards/cards.ts';
import { findLiveCreditAccount, isOnHold, maySpend, roomOn } from '../credit/creditAccounts.ts';
import type { Bank } from '../frame/bank.ts';
import type { PaymentMethod } from '../frame/schema.generated.ts';
import type { PlanKey } from './plans.ts';
import { refusal } from './refusal.ts';

/** A policy has a method of its own; a plan that is still to be bought has none yet. */
export type CustomerPlan = PlanKey & { customerId: string; paymentMethod?: PaymentMethod };

const keyOf = ({ customerId, productId, planId }: CustomerPlan) => `${customerId} ${productId} ${planId}`;

/** While a credit line is on hold, it pays for no purchase. The next premium of a policy is later. */
export function offeredPaymentMethods(
  bank: Bank,
  { customerId, paymentMethod }: Pick<CustomerPlan, 'customerId' | 'paymentMethod'>,
): PaymentMethod[] {
  const line = findLiveCreditAccount(bank, customerId);
  const takesCredit = line && (paymentMethod ? line.status === 'ACCOUNT_STATUS_OPEN' : maySpend(line));
  return takesCredit ? ['CREDIT', 'CASH'] : ['CASH'];
}

/** Whoever doesn't spend from their credit line would not think of repaying it. */
const usualMethodOf = (bank: Bank, customerId: string): PaymentMethod =>
  mainCardOf(bank, customerId)?.linkedAccountType === 'CREDIT' ? 'CREDIT' : 'CASH';

/** The customer's choice for the policy or plan while it is on offer, else the account that their card spends from. */
export function paymentMethodOf(bank: Bank, plan: CustomerPlan): PaymentMethod {
  const chosen =
    plan.paymentMethod ?? bank.state.insurance.paymentMethods[keyOf(plan)] ?? usualMethodOf(bank, plan.customerId);
  return offeredPaymentMethods(bank, plan).includes(chosen) ? chosen : 'CASH';
}

export function checkPaymentMethod(bank: Bank, customerId: string, paymentMethod: PaymentMethod): void {
  if (!offeredPaymentMethods(bank, { customerId, paymentMethod }).includes(paymentMethod))
    throw refusal('PAYMENT_METHOD_NOT_OFFERED');
}

export function setPaymentMethod(bank: Bank, plan: CustomerPlan, method: PaymentMethod): void {
  checkPaymentMethod(bank, plan.customerId, method);
  bank.state.insurance.paymentMethods[keyOf(plan)] = method;
}

/** The id of the account behind the plan's payment method, if it can pay that much now. */
export function findPayingAccount(bank: Bank, plan: CustomerPlan, amount: string): string | undefined {
  if (paymentMethodOf(bank, plan) === 'CREDIT') {
    const line = findLiveCreditAccount(bank, plan.customerId);
    return line && roomOn(bank, line).gte(amount) ? line.id : undefined;
  }
  const main = findMainAccount(bank, plan.customerId);
  return main && canAfford(bank, main.id, 'HKD', amount) ? main.id : undefined;
}

/** Why no account is found to pay for a plan. */
export function refuseUnpaid(bank: Bank, plan: CustomerPlan) {
  const line = paymentMethodOf(bank, plan) === 'CREDIT' ? findLiveCreditAccount(bank, plan.customerId) : undefined;
  return refusal(line && isOnHold(line) ? 'CREDIT_ON_HOLD' : 'INSUFFICIENT_FUNDS');
}
