import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import { identifierOf, membersOf } from '../../sharedAccounts/stakes.ts';
import { addressOf, type Identifier, keyOf } from './identifiers.ts';
import { rememberName } from './knownNames.ts';
import { maskedNameOf, maskedNamesOf } from './maskedNames.ts';

/** Who was behind an address when a customer came to know it. Another bank's has no id. */
export interface Holder {
  readonly customerId: string | null;
  readonly maskedName: string;
  /** Found under its members' names, and still the same account for the others. */
  readonly sharedAccountId?: string;
  /** Those members. Sisters can be written alike, so their names don't tell who has left. */
  readonly memberIds?: readonly string[];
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

const isMemberOf = ({ state }: Bank, sharedAccountId: string | undefined, customerId: string) =>
  state.sharedAccounts.some((account) => account.id === sharedAccountId && membersOf(account).includes(customerId));

/** Whether money would reach somebody whom the payer does not mean. What is their own by now surprises nobody. */
export function isSomebodyElse(bank: Bank, payerId: string, known: Holder, now: Holder): boolean {
  if (now.customerId === payerId || isMemberOf(bank, now.sharedAccountId, payerId)) return false;
  if (!known.customerId || !now.customerId) return known.maskedName !== now.maskedName;
  const hasLost = known.memberIds?.some((id) => !isMemberOf(bank, now.sharedAccountId, id)) ?? false;
  return known.customerId !== now.customerId || hasLost;
}

/** Other banks know the holders of their accounts, and payers name them as they like: nobody new is found there. */
export const isNamedByPayer = ({ account }: Identifier, { customerId }: Holder): boolean => !!account && !customerId;

/** What a customer knows already stands until they accept somebody else. */
export function rememberHolder(
  bank: Bank,
  payerId: string,
  address: Identifier,
  holder: Holder,
  acceptsAnother = false,
): void {
  const { customerId, maskedName, memberIds } = holder;
  if (keyOf(address)) rememberName(bank, { ownerId: payerId, name: maskedName, identifier: address });
  if (isNamedByPayer(address, holder)) return;
  const { knownHolders } = bank.state;
  const name = nameFor(payerId, address);
  if (!keyOf(address) || (knownHolders[name] && !acceptsAnother)) return;
  knownHolders[name] = { customerId, maskedName, memberIds };
}

export const knownHolderOf = ({ state }: Bank, payerId: string, address: Identifier): Holder | undefined =>
  state.knownHolders[nameFor(payerId, address)];

/** Whom the payer means by an address that is somebody else's now. */
export function formerHolderOf(bank: Bank, payerId: string, address: Identifier, now: Holder): Holder | undefined {
  const known = knownHolderOf(bank, payerId, address);
  return known && isSomebodyElse(bank, payerId, known, now) ? known : undefined;
}

export function forgetHolders({ state }: Bank, payerId: string): void {
  for (const name of Object.keys(state.knownHolders)) {
    if (name.startsWith(nameFor(payerId, {}))) delete state.knownHolders[name];
  }
}

const STOPPED = {
  en: ' Scheduled transfers that fall due before then won’t be made.',
  zh: '在此之前到期的預設轉賬將不會執行。',
};

/** Whoever pays may have planned the same anew meanwhile. */
const wordReturn = (who: string, where: string) => ({
  title: { en: `Your transfers to ${who} go on`, zh: `向 ${who} 的轉賬將會繼續` },
  body: {
    en: `${where} belongs to ${who} again, so your scheduled transfers there go on. If you’ve planned others in their place, cancel one of the two.`,
    zh: `${where} 已重新屬於 ${who}，至此的預設轉賬將會繼續。如你已另設轉賬代替，請取消其中一項。`,
  },
});

/**
 * Tells whoever has saved somebody else at an address that is this customer's now, or pays them there later. What was
 * planned for this customer, and has waited while `former` had the address, goes on.
 */
export function tellOfNewHolder(bank: Bank, holder: Customer, address: Identifier, former?: Customer): void {
  const key = keyOf(address);
  const shared = bank.state.sharedAccounts.find((account) => keyOf(identifierOf(account)) === key);
  const maskedName = shared ? maskedNamesOf(bank, shared) : maskedNameOf(holder);
  const now = { customerId: holder.id, maskedName, sharedAccountId: shared?.id };
  const isMeant = ({ identifier }: { identifier: Identifier }) => keyOf(identifier) === key;
  for (const payer of Object.values(bank.state.customers)) {
    const known = formerHolderOf(bank, payer.id, address, now);
    const payee = bank.state.payees.find((saved) => saved.ownerId === payer.id && isMeant(saved));
    const planned = bank.state.paymentInstructions.filter(
      ({ order }) => order.customerId === payer.id && isMeant(order),
    );
    const isPaidLater = planned.length > 0;
    const who = payee?.name || (known ?? now).maskedName;
    const where = addressOf(address);
    if (!known) {
      const wasHeld = former && ![payer, holder].includes(former);
      const goesOn = wasHeld && planned.some(({ order }) => order.recipient.customerId === holder.id);
      if (goesOn) notify(bank, payer.id, 'PAYEE_CHANGED_HANDS', { ...wordReturn(who, where), data: {} });
      continue;
    }
    if (!payee && !isPaidLater) continue;
    const change = shared
      ? { en: `Someone has left the shared account ${where}.`, zh: `共享戶口 ${where} 有成員已退出。` }
      : { en: `${where} now belongs to someone else.`, zh: `${where} 現已屬於其他人。` };
    notify(bank, payer.id, 'PAYEE_CHANGED_HANDS', {
      title: { en: `Check before you pay ${who}`, zh: `向 ${who} 轉賬前請先確認` },
      body: {
        en: `${change.en} We’ll ask you whom you mean before your next transfer there.${isPaidLater ? STOPPED.en : ''}`,
        zh: `${change.zh}你下次轉賬前，我們會先向你確認收款人。${isPaidLater ? STOPPED.zh : ''}`,
      },
      data: payee ? { payeeId: payee.id } : {},
    });
  }
}
