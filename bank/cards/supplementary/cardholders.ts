import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { sum } from '../../activities/ledger.ts';
import { quoted, type Wording } from '../../content/DomainContent.ts';
import { findCreditAccount, maySpend } from '../../credit/creditAccounts.ts';
import { findCustomerAt } from '../../customer/contacts.ts';
import { type Customer, fullNameOf } from '../../customer/customer.ts';
import { printedMoney } from '../../documents/printed.ts';
import { forbidden, invalidInput } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Source } from '../../frame/domain.ts';
import type { InviteCardholderInput, PhoneNumberInput } from '../../frame/schema.generated.ts';
import { firstOfMonth, startOfDay } from '../../frame/time.ts';
import type { Dependent, Ending } from '../../offboarding/endings.ts';
import { formerHolderOf, rememberHolder } from '../../payments/payees/holders.ts';
import { maskedNameOf } from '../../payments/payees/maskedNames.ts';
import { checkIsKnown } from '../../payments/payees/payees.ts';
import { findRecipient, payeeKeyOf } from '../../payments/transfers/proxyLookups.ts';
import { type Card, isBlocked } from '../cards.ts';
import { keptPurchases } from '../keptPurchases.ts';
import { refusal } from '../refusal.ts';
import { type SpendOutcome, spend } from '../spend.ts';

export interface Cardholder {
  readonly id: string;
  readonly ownerId: string;
  readonly customerId: string;
  readonly name: string;
  readonly spendingLimit: string;
  readonly invitedAt: string;
  isPending: boolean;
  /** Made once they have accepted. It ends with this record. */
  card?: Card;
  /** In the post, or waiting for that one's last day. */
  nextCard?: Card;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    cardholders: Cardholder[];
  }
}

const LOWEST_LIMIT = 500;

export const cardholdersOf = (bank: Bank, ownerId: string) =>
  bank.state.cardholders.filter((holder) => holder.ownerId === ownerId);

const toHolder = (customer: Customer) => ({ customerId: customer.id, maskedName: maskedNameOf(customer) });

export function checkCardholder(bank: Bank, ownerId: string, phoneNumber: PhoneNumberInput): Source<'CardholderCheck'> {
  const found = findCustomerAt(bank, { phoneNumber });
  if (!found) return { eligibility: 'NOT_A_CUSTOMER' };
  const holder = toHolder(found);
  const payeeKey = payeeKeyOf(bank, ownerId, findRecipient(bank, { phoneNumber }));
  const who = { maskedName: holder.maskedName, payeeKey };
  if (found.id === ownerId) return { eligibility: 'ACCOUNT_HOLDER', ...who };
  if (cardholdersOf(bank, ownerId).some(({ customerId }) => customerId === found.id))
    return { eligibility: 'ALREADY_INVITED', ...who };
  const isNew = formerHolderOf(bank, ownerId, { phoneNumber }, holder) !== undefined;
  return { eligibility: isNew ? 'NEW_HOLDER' : 'ELIGIBLE', ...who };
}

export function inviteCardholder(
  bank: Bank,
  ownerId: string,
  input: InviteCardholderInput,
  confirm: (summary: Wording) => void,
): Cardholder {
  const account = findCreditAccount(bank, ownerId);
  const invited = findCustomerAt(bank, input);
  const limit = new Decimal(input.spendingLimit);
  if (!input.acceptsTerms) throw invalidInput('The terms are not accepted.');
  const { eligibility, payeeKey } = checkCardholder(bank, ownerId, input.phoneNumber);
  if (eligibility === 'NEW_HOLDER' || (eligibility === 'ELIGIBLE' && payeeKey !== input.payeeKey))
    throw refusal('InviteeChanged');
  if (!account || !maySpend(account) || !invited || eligibility !== 'ELIGIBLE') throw refusal('CannotInvite');
  if (limit.lt(LOWEST_LIMIT) || limit.gt(account.creditLimit)) throw invalidInput('The limit is out of range.');
  checkIsKnown(bank, ownerId, { phoneNumber: input.phoneNumber });
  const [name, who, money] = [quoted(input.name), maskedNameOf(invited), printedMoney(limit, 'HKD')];
  confirm({
    en: `Give ${name.en} (${who}) a card for up to ${money} a month`,
    zh: `向${name.zh}（${who}）提供附屬卡，每月限額 ${money}`,
  });

  const holder = {
    id: randomUUID(),
    ownerId,
    customerId: invited.id,
    name: input.name,
    spendingLimit: limit.toFixed(),
    invitedAt: bank.clock.now().toISOString(),
    isPending: true,
  };
  bank.state.cardholders.push(holder);
  rememberHolder(bank, ownerId, { phoneNumber: input.phoneNumber }, toHolder(invited));
  return holder;
}

/**
 * With the cardholder's own card, up to their limit for the month. Refunds make room again, a new invitation doesn't.
 */
export function spendAsCardholder(
  bank: Bank,
  { card, ownerId, customerId, spendingLimit }: Cardholder,
  purchase: { merchant: string; amount: string },
): SpendOutcome | undefined {
  if (!card) return undefined;
  const month = { from: startOfDay(firstOfMonth(bank.clock.today())) };
  const spent = keptPurchases(bank, ownerId, month).filter((each) => each.purchase.cardholderId === customerId);
  const leftOnCard = Decimal.sub(spendingLimit, sum(spent.map(({ kept }) => kept)));
  return spend(bank, card, { kind: 'purchase', ...purchase, leftOnCard });
}

export const holdsSupplementaryCard = (bank: Bank, id: string): boolean =>
  bank.state.cardholders.some(({ customerId, card }) => customerId === id && card);

/** Those that the customer has given, or been given. */
export const canSupplementaryCardsPay = (bank: Bank, id: string): boolean =>
  bank.state.cardholders.some(
    ({ ownerId, customerId, card }) => (ownerId === id || customerId === id) && card && !isBlocked(bank, card),
  );

/** A lock ends with the card that it was set for. Whoever set it may have meant those cards, and hears that too. */
export const withUnlocked = (bank: Bank, customerId: string, couldPay: boolean, { en, zh }: Wording): Wording =>
  couldPay || !canSupplementaryCardsPay(bank, customerId)
    ? { en, zh }
    : { en: `${en}, which also unlocks your supplementary cards`, zh: `${zh}，附屬卡亦隨之解鎖` };

/** Safe to repeat. Gives whom it removed. */
export function removeCardholder({ state }: Bank, ownerId: string, id: string): Cardholder | undefined {
  const holder = state.cardholders.find((each) => each.id === id);
  if (holder && holder.ownerId !== ownerId) throw forbidden('cardholder');
  state.cardholders = state.cardholders.filter((each) => each !== holder);
  return holder;
}

/** Their cards end with the credit line that they spend from, and with their own time at the bank. */
export function* cardholdersOn(bank: Bank, ending: Ending): Iterable<Dependent> {
  for (const holder of bank.state.cardholders) {
    const { ownerId, customerId, name } = holder;
    const settle = () => {
      bank.state.cardholders = bank.state.cardholders.filter((other) => other !== holder);
    };
    if (ending.kind === 'customer' && customerId === ending.id) {
      const title = { en: `Supplementary card for ${name}`, zh: `${name} 的附屬卡` };
      yield { customerId: ownerId, title, outcome: 'ENDS', settle };
    } else if (ending.kind === 'creditLine' && ownerId === ending.customerId) {
      const owner = fullNameOf(bank, ownerId);
      const title = { en: `Supplementary card from ${owner}`, zh: `${owner} 提供的附屬卡` };
      yield { customerId, title, outcome: 'ENDS', settle };
    }
  }
}
