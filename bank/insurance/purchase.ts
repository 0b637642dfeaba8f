import { Decimal } from 'decimal.js';
import { type Execution, executePayment } from '../activities/executePayment.ts';
import { type Customer, currentCustomer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { Context } from '../frame/domain.ts';
import type { PaymentMethod } from '../frame/schema.generated.ts';
import { HOUR, later } from '../frame/time.ts';
import { findIneligibility, mayRenew } from './eligibility.ts';
import { acceptApplication } from './lifecycle.ts';
import { checkPaymentMethod, findPayingAccount, paymentMethodOf, refuseUnpaid } from './paymentMethods.ts';
import { parsePlan } from './plans.ts';
import { closePolicy, ownPolicy, type Policy, type PolicyTerms, recordApplication } from './policies.ts';
import type { ProductId } from './productDetails.ts';
import { refusal } from './refusal.ts';

const REVIEW_TIME = HOUR;

interface Purchase {
  operation: string;
  requestId: string;
  productId: ProductId;
  /** The price that the customer saw: the regular premium, or the first one where a promotion lowers it. */
  confirmedAmount: Decimal;
  /** Another phone, or a new credit line, may have changed the plan's own since. */
  confirmedMethod?: PaymentMethod | null;
  /** The product's own checks and its price. It changes nothing. */
  underwrite(bank: Bank, customer: Customer): PolicyTerms;
}

function decide(bank: Bank, policy: Policy) {
  const { nextDecisions } = bank.state.insurance;
  const decision = nextDecisions[policy.customerId];
  delete nextDecisions[policy.customerId];

  if (decision === 'REVIEW') policy.decidesAt = later(bank.clock.now(), REVIEW_TIME);
  else if (decision === 'REJECT') closePolicy(policy, 'REJECTED');
  else acceptApplication(bank, policy);
}

function apply({ bank, customer }: Execution, { productId, requestId, underwrite, ...confirmed }: Purchase) {
  if (bank.state.insurance.notices.includes('ostrel-maintenance')) throw refusal('MAINTENANCE');
  const ineligibility = findIneligibility(bank, customer, productId);
  if (ineligibility) throw refusal(ineligibility);

  const wanted = underwrite(bank, customer);
  const terms = { ...wanted, renews: wanted.renews && mayRenew(customer, wanted) };
  const { confirmedAmount, confirmedMethod: paymentMethod } = confirmed;
  if (paymentMethod) checkPaymentMethod(bank, customer.id, paymentMethod);
  const plan = { ...parsePlan(terms), customerId: customer.id, paymentMethod: paymentMethod ?? undefined };
  const first = terms.openingPremiums?.[0] ?? terms.premium;
  const isFreeAtFirst = new Decimal(first).isZero();
  if (!confirmedAmount.eq(isFreeAtFirst ? terms.premium : first)) throw refusal('PRICE_CHANGED');
  if (!isFreeAtFirst && !findPayingAccount(bank, plan, first)) throw refuseUnpaid(bank, plan);

  const policy = recordApplication(bank, { customerId: customer.id, requestId }, terms);
  // What the customer confirmed stays, also when they get a credit line or buy the plan again.
  policy.paymentMethod = paymentMethodOf(bank, plan);
  decide(bank, policy);
  return { id: policy.id };
}

/** The way of every application: once per request id, for a customer who may, at the price that they confirmed. */
export async function buyPolicy(context: Context, purchase: Purchase): Promise<Policy> {
  const { id } = await executePayment(context, {
    operation: purchase.operation,
    requestId: purchase.requestId,
    amount: null,
    knownRefusal: () => refusal('DECLINED'),
    execute: (execution) => apply(execution, purchase),
  });
  return ownPolicy(context.bank, currentCustomer(context).id, id);
}
