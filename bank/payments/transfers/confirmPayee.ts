import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { findAnyBank } from '../payees/banks.ts';
import { addressOf, type BankAccount } from '../payees/identifiers.ts';
import { namesSomebodyElse, rememberName } from '../payees/knownNames.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
import { howOften } from './howOften.ts';
import type { Order } from './orders.ts';

interface Payee {
  readonly isSuspicious: boolean;
  readonly name: string;
  /** Whose name isn’t the bank’s word: the payer gives it at another bank, and its members to a shared account. */
  readonly account?: BankAccount | null;
}

export function payeeOf(bank: Bank, { customerId, recipient, identifier }: Order): Payee {
  const name = nameFor(bank, customerId, recipient);
  const shared = name !== recipient.maskedName && identifier.account;
  return {
    isSuspicious: recipient.isSuspicious,
    name: name || addressOf(identifier),
    account: shared ? { ...shared, accountHolderName: name } : recipient.customerId ? null : identifier.account,
  };
}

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
  const payee = account && { ownerId: customerId, name: '', identifier: { account } };
  const isTakenName = payee && namesSomebodyElse(context.bank, customerId, payee);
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
  if (payee) rememberName(context.bank, payee);
}
