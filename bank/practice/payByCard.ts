/*
 * Turns an operator's typed request into a card spend or refund on the customer's main card,
 * refusing with BadInput before any money moves.
 */
import { mainCardOf } from '../cards/cards.ts';
import { findRefundable, refund, SPEND_KINDS, type SpendOutcome, spend } from '../cards/spend.ts';
import type { Customer } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import { BadInput, type Input } from './Input.ts';

export function payByCard(bank: Bank, customer: Customer, input: Input): SpendOutcome {
  const card = mainCardOf(bank, customer.id);
  if (!card) throw new BadInput(`${customer.firstName} has no card.`);
  const amount = input.requiredText('amount');
  // The first test allows plain digits with at most two decimals, the second demands a non-zero
  // digit: "0.50" passes, "0.00", "-5" and "1.234" do not.
  if (!/^\d+(\.\d\d?)?$/.test(amount) || !/[1-9]/.test(amount)) throw new BadInput(`"${amount}" is not an amount.`);

  const kind = input.oneOf('kind', [...SPEND_KINDS, 'refund'] as const) ?? 'purchase';
  if (kind !== 'refund')
    return spend(bank, card, { kind, amount, merchant: input.text('merchant') || 'Harbour Grocer' });

  // A refund needs an earlier purchase to attach to, found from customer and amount.
  const purchase = findRefundable(bank, customer.id, amount);
  if (!purchase) throw new BadInput(`${customer.firstName} has no purchase of HKD ${amount} or more to refund.`);
  return refund(bank, card, purchase, amount);
}
