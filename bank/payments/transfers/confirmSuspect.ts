/*
 * Asks for a step-up before a payment to a suspicious recipient: suspectOf reduces an order to
 * what the question needs, and confirmSuspect puts it to the customer or returns at once.
 */
import { printedMoney } from '../../documents/printed.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { addressOf } from '../payees/identifiers.ts';
import { howOften } from './howOften.ts';
import type { Order } from './orders.ts';

interface Suspect {
  readonly isSuspicious: boolean;
  readonly name: string;
}

/**
 * An empty masked name falls back to the address, so the summary still says who is paid.
 */
export const suspectOf = ({ recipient: { isSuspicious, maskedName }, identifier }: Order): Suspect => ({
  isSuspicious,
  name: maskedName || addressOf(identifier),
});

/** Whoever is on the watch list is paid only after a step-up, and never on an SMS code. */
export function confirmSuspect(
  context: Context,
  { isSuspicious, name }: Suspect,
  { amount, currency }: Pick<Order, 'amount' | 'currency'>,
  input: { readonly schedule?: PaymentScheduleInput | null },
): void {
  if (!isSuspicious) return;
  const money = printedMoney(amount, currency);
  const often = howOften(input.schedule);
  const summary = { en: `Pay ${money}${often.en} to ${name}`, zh: `${often.zh}向 ${name} 付款 ${money}` };
  // The schedule goes along as input, and its frequency is also worded in the summary.
  requireStepUp(context, { userAction: 'PAY_SUSPICIOUS_PAYEE', input, summary }, { hasScamWarning: true });
}
