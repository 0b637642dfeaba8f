import { type Customer, formatPhoneNumber } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { type Identifier, keyOf } from './identifiers.ts';
import { maskedNameOf } from './maskedNames.ts';

/** Who was behind a phone number or an e-mail address when a customer came to know it. Another bank's has no id. */
interface Holder {
  readonly customerId: string | null;
  readonly maskedName: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    /** By the payer and the address. An address can pass to somebody else, whom the payer does not mean. */
    knownHolders: Record<string, Holder>;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PAYEE_CHANGED_HANDS: { payeeId?: string };
  }
}

const nameFor = (payerId: string, address: Identifier) => `${payerId} ${keyOf(address)}`;

/** Whether money would reach somebody whom the payer does not mean. What has become their own surprises nobody. */
export function isSomebodyElse(payerId: string, known: Holder, now: Holder): boolean {
  if (now.customerId === payerId) return false;
  return known.customerId && now.customerId ? known.customerId !== now.customerId : known.maskedName !== now.maskedName;
}

/** An account number stays with its holder. What a customer knows already stands until they accept somebody else. */
export function rememberHolder(
  { state }: Bank,
  payerId: string,
  address: Identifier,
  { customerId, maskedName }: Holder,
  acceptsAnother = false,
): void {
  const name = nameFor(payerId, address);
  if (address.account || (state.knownHolders[name] && !acceptsAnother)) return;
  state.knownHolders[name] = { customerId, maskedName };
}

/** Whom the payer means by an address that is somebody else's now. */
export function formerHolderOf({ state }: Bank, payerId: string, address: Identifier, now: Holder): Holder | undefined {
  const known = state.knownHolders[nameFor(payerId, address)];
  return known && isSomebodyElse(payerId, known, now) ? known : undefined;
}

export function forgetHolders({ state }: Bank, payerId: string): void {
  for (const name of Object.keys(state.knownHolders)) {
    if (name.startsWith(nameFor(payerId, {}))) delete state.knownHolders[name];
  }
}

const STOPPED = {
  en: ' Until then, your scheduled transfers there are on hold.',
  zh: '在此之前，相關的預設轉賬會暫停。',
};

/** Tells whoever has saved somebody else at this customer's number or address, or pays them there by standing order. */
export function tellOfNewHolder(bank: Bank, holder: Customer, { phoneNumber, email }: Identifier): void {
  const key = keyOf({ phoneNumber, email });
  const now = { customerId: holder.id, maskedName: maskedNameOf(holder) };
  const isMeant = ({ identifier }: { identifier: Identifier }) => keyOf(identifier) === key;
  for (const payer of Object.values(bank.state.customers)) {
    const known = formerHolderOf(bank, payer.id, { phoneNumber, email }, now);
    if (!known) continue;
    const payee = bank.state.payees.find((saved) => saved.ownerId === payer.id && isMeant(saved));
    const isPaidAgain = bank.state.paymentInstructions.some(
      ({ order }) => order.customerId === payer.id && isMeant(order),
    );
    if (!payee && !isPaidAgain) continue;
    const address = phoneNumber ? formatPhoneNumber(phoneNumber) : email;
    const who = payee?.name || known.maskedName;
    notify(bank, payer.id, 'PAYEE_CHANGED_HANDS', {
      title: { en: `Check before you pay ${who}`, zh: `向 ${who} 轉賬前請先確認` },
      body: {
        en: `${address} now belongs to someone else. We’ll ask you whom you mean before your next transfer there.${isPaidAgain ? STOPPED.en : ''}`,
        zh: `${address} 現已屬於其他人。你下次轉賬前，我們會先向你確認收款人。${isPaidAgain ? STOPPED.zh : ''}`,
      },
      data: payee ? { payeeId: payee.id } : {},
    });
  }
}
