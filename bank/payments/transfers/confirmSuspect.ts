import { printedMoney } from '../../documents/printed.ts';
import type { Context } from '../../frame/domain.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { addressOf } from '../payees/identifiers.ts';
import type { Order } from './orders.ts';

interface Suspect {
  readonly isSuspicious: boolean;
  readonly name: string;
}

export const suspectOf = ({ recipient: { isSuspicious, maskedName }, identifier }: Order): Suspect => ({
  isSuspicious,
  name: maskedName || addressOf(identifier),
});

/** Whoever is on the watch list is paid only after a step-up, and never on an SMS code. */
export function confirmSuspect(
  context: Context,
  { isSuspicious, name }: Suspect,
  { amount, currency }: Pick<Order, 'amount' | 'currency'>,
  input: unknown,
): void {
  if (!isSuspicious) return;
  const money = printedMoney(amount, currency);
  const summary = { en: `Pay ${money} to ${name}`, zh: `向 ${name} 付款 ${money}` };
  requireStepUp(context, { userAction: 'PAY_SUSPICIOUS_PAYEE', input, summary }, { hasScamWarning: true });
}
