import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import { refusalBy } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { findAnyBank } from '../payees/banks.ts';
import { addressOf, type BankAccount } from '../payees/identifiers.ts';
import { namesSomebodyElse, rememberName } from '../payees/knownNames.ts';
import { isRegisteredPayee } from '../payees/payees.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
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

type Money = Pick<Order, 'amount' | 'currency'>;
type Input = { readonly schedule?: PaymentScheduleInput | null };

function describe({ amount, currency }: Money, { schedule }: Input, name: string, address?: Wording | null): Wording {
  const money = printedMoney(amount, currency);
  const often = howOften(schedule);
  const [en, zh] = address ? [`, ${address.en}`, `（${address.zh}）`] : ['', ' '];
  return { en: `Pay ${money}${often.en} to ${name}${en}`, zh: `${often.zh}向 ${name}${zh}付款 ${money}` };
}

/**
 * Whoever is on the watch list is paid only after a step-up, and never on an SMS code. A new account under a name that
 * the customer knows needs one too: a standing order to it would pass for the one that they had.
 */
export function confirmPayee(
  context: Context,
  { isSuspicious, name, account }: Payee,
  { customerId, ...money }: Pick<Order, 'customerId'> & Money,
  input: Input,
): void {
  const payee = account && { ownerId: customerId, name: '', identifier: { account } };
  const isTakenName = payee && namesSomebodyElse(context.bank, customerId, payee);
  if (!isSuspicious && !isTakenName) return;
  const bank = findAnyBank(account?.bankCode);
  const address = account &&
    bank && {
      en: `${account.accountNumber} at ${bank.bankName}`,
      zh: `${bank.bankNameTC} ${account.accountNumber}`,
    };
  const summary = describe(money, input, name, address);
  const userAction = isSuspicious ? 'PAY_SUSPICIOUS_PAYEE' : 'payment';
  requireStepUp(context, { userAction, input, summary }, { hasScamWarning: isSuspicious });
  if (payee) rememberName(context.bank, payee);
}

/** Above the limit for payees who aren’t registered, the customer confirms whose wallet a registered company tops up. */
export function checkOrConfirm(context: Context, order: Order, check: (order: Order) => void, input: Input): Order {
  const { customerId, identifier, recipient, billNumber, merchantReference: reference } = order;
  const refused = refusalBy(() => check(order));
  if (!refused) return order;
  const isOverLimit = refused.errorCode === refusal('NonRegisteredLimitExceeded').errorCode;
  if (!isOverLimit || !isRegisteredPayee(context.bank, customerId, identifier)) throw refused;

  const confirmed = { ...order, wasRegistered: true };
  check(confirmed);
  const wallet = billNumber ?? reference;
  const summary = describe(order, input, recipient.name, wallet ? { en: wallet, zh: wallet } : null);
  requireStepUp(context, { userAction: 'payment', input, summary });
  return confirmed;
}
