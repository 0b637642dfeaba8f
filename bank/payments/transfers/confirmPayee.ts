import { printedMoney } from '../../documents/printed.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { findAnyBank } from '../payees/banks.ts';
import { addressOf, type BankAccount } from '../payees/identifiers.ts';
import { namesSomebodyElse } from '../payees/knownNames.ts';
import { howOften } from './howOften.ts';
import type { Order } from './orders.ts';

interface Payee {
  readonly isSuspicious: boolean;
  readonly name: string;
  /** At another bank, where the holder has the name that the payer gives. */
  readonly account?: BankAccount | null;
}

export const payeeOf = ({ recipient: { isSuspicious, maskedName, customerId }, identifier }: Order): Payee => ({
  isSuspicious,
  name: maskedName || addressOf(identifier),
  account: customerId ? null : identifier.account,
});

/**
 * Whoever is on the watch list is paid only after a step-up, and never on an SMS code. A new account under a name that
 * the customer knows needs one too: a standing order to it would pass for the one that they had.
 */
export function confirmPayee(
  context: Context,
  { isSuspicious, name, account }: Payee,
  { customerId, amount, currency }: Pick<Order, 'customerId' | 'amount' | 'currency'>,
  input: { readonly schedule?: PaymentScheduleInput | null },
): void {
  const isTakenName = account && namesSomebodyElse(context.bank, customerId, { name: '', identifier: { account } });
  if (!isSuspicious && !isTakenName) return;
  const money = printedMoney(amount, currency);
  const often = howOften(input.schedule);
  const bank = findAnyBank(account?.bankCode);
  const [en, zh] =
    account && bank
      ? [`, ${account.accountNumber} at ${bank.bankName}`, `（${bank.bankNameTC} ${account.accountNumber}）`]
      : ['', ' '];
  const summary = { en: `Pay ${money}${often.en} to ${name}${en}`, zh: `${often.zh}向 ${name}${zh}付款 ${money}` };
  const userAction = isSuspicious ? 'PAY_SUSPICIOUS_PAYEE' : 'payment';
  requireStepUp(context, { userAction, input, summary }, { hasScamWarning: isSuspicious });
}
