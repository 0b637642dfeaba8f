import { quoted, type Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import { refusalBy } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { PaymentScheduleInput } from '../../frame/schema.generated.ts';
import { requireStepUp } from '../../identity/stepUp.ts';
import { findAnyBank } from '../payees/banks.ts';
import { addressOf, type BankAccount } from '../payees/identifiers.ts';
import { confirmName, handOverName, namesSomebodyElse, shownAs } from '../payees/knownNames.ts';
import { isCompany } from '../payees/outsiders.ts';
import { checkPayeeLock, isRegisteredPayee, lockedPayeeFactors } from '../payees/payees.ts';
import { nameFor } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { billOf, hasFullLimit, type Order } from './orders.ts';
import { tellOfPlan } from './tellOfPlan.ts';
import { whenPaid } from './whenPaid.ts';

interface Payee {
  readonly isSuspicious: boolean;
  /** Registered, unless it is a company, which takes anybody’s bills, or paid no more, and no sooner, than before. */
  readonly isExpected: boolean;
  readonly name: string;
  /** A number or an address, which tells them from others of the name. */
  readonly address: Wording;
  /** Whose name isn’t the bank’s word: the payer gives it at another bank, and its members to a shared account. */
  readonly account?: BankAccount | null;
}

/** Whose wallet or bill it is says more than the company’s own address. */
function destinationOf(order: Order): Wording {
  const references = billOf(order);
  const address = addressOf(order.identifier);
  return references ? quoted(references) : { en: address, zh: address };
}

export function payeeOf(bank: Bank, order: Order): Payee {
  const { customerId, recipient, identifier } = order;
  const name = nameFor(bank, customerId, recipient);
  const shared = name !== recipient.maskedName && identifier.account;
  return {
    isSuspicious: recipient.isSuspicious,
    isExpected: hasFullLimit(bank, order) && !isCompany(recipient),
    name: name || addressOf(identifier),
    address: destinationOf(order),
    account: shared ? { ...shared, accountHolderName: name } : recipient.customerId ? null : identifier.account,
  };
}

const unquoted = (name: string): Wording => ({ en: name, zh: ` ${name}` });

type Money = Pick<Order, 'amount' | 'currency'>;
type Input = { readonly schedule?: PaymentScheduleInput | null };

function describe({ amount, currency }: Money, { schedule }: Input, name: Wording, address: Wording): Wording {
  const money = printedMoney(amount, currency);
  const when = whenPaid(schedule);
  return {
    en: `Pay ${money}${when.en} to ${name.en}, ${address.en}`,
    zh: `${when.zh}向${name.zh}（${address.zh}）付款 ${money}`,
  };
}

/**
 * Whoever is on the watch list is paid only after a step-up, and never on an SMS code. A new account under a name that
 * the customer knows needs one too: a standing order to it would pass for the one that they had. Of what is planned for
 * anybody else who isn’t registered, the customer is told.
 */
export function confirmPayee(
  context: Context,
  { isSuspicious, isExpected, name, address, account }: Payee,
  { customerId, ...money }: Pick<Order, 'customerId'> & Money,
  input: Input,
): void {
  const payee = account && { ownerId: customerId, name: '', identifier: { account } };
  const isTakenName = payee && namesSomebodyElse(context.bank, customerId, payee);
  const bank = findAnyBank(account?.bankCode);
  const where =
    account && bank
      ? { en: `${account.accountNumber} at ${bank.bankName}`, zh: `${bank.bankNameTC} ${account.accountNumber}` }
      : address;
  const summary = describe(money, input, account ? quoted(name) : unquoted(name), where);
  if (!isSuspicious && !isTakenName) {
    tellOfPlan(context, { ...input, isExpected, summary });
    return;
  }
  const userAction = isSuspicious ? 'PAY_SUSPICIOUS_PAYEE' : 'payment';
  const allowedAuthFactors = lockedPayeeFactors(context.bank, customerId);
  requireStepUp(context, { userAction, input, summary }, { hasScamWarning: isSuspicious, allowedAuthFactors });
  if (!payee) return;
  // A standing order is listed by the name. Whoever pays two accounts of one person in turn confirms each once.
  const giveName = isTakenName && input.schedule?.frequency ? handOverName : confirmName;
  giveName(context.bank, customerId, shownAs(payee));
}

/** Above the limit for payees who aren’t registered, the customer confirms whose wallet a registered company tops up. */
export function checkOrConfirm(context: Context, order: Order, check: (order: Order) => void, input: Input): Order {
  const { customerId, identifier, recipient } = order;
  const refused = refusalBy(() => check(order));
  if (!refused) return order;
  const isOverLimit = refused.errorCode === refusal('NonRegisteredLimitExceeded').errorCode;
  if (!isOverLimit || !isRegisteredPayee(context.bank, customerId, identifier)) throw refused;

  const confirmed = { ...order, wasRegistered: true };
  check(confirmed);
  checkPayeeLock(context.bank, customerId);
  const summary = describe(order, input, unquoted(recipient.name), destinationOf(order));
  requireStepUp(context, { userAction: 'payment', input, summary });
  return confirmed;
}
