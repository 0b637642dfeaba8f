import { findCreditAccount, maySpend } from '../credit/creditAccounts.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { LinkedAccountType } from '../frame/schema.generated.ts';
import { type Card, cardsOf, mainCardOf } from './cards.ts';
import { refusal } from './refusal.ts';

function hasUsableCredit(bank: Bank, customerId: string): boolean {
  const account = findCreditAccount(bank, customerId);
  return account !== undefined && maySpend(account);
}

/** The way back to the main account is always open. */
export function canSwitchLinkedAccount(bank: Bank, customerId: string): boolean {
  const card = mainCardOf(bank, customerId);
  return card !== undefined && (card.linkedAccountType === 'CREDIT' || hasUsableCredit(bank, customerId));
}

/** Also for a card that is still in the post. */
export function switchAccountLinkage(bank: Bank, customerId: string, target: LinkedAccountType): Card {
  const mainCard = mainCardOf(bank, customerId);
  if (!mainCard) throw forbidden('card');
  const isAllowed = target === 'MAIN' || (target === 'CREDIT' && hasUsableCredit(bank, customerId));
  if (!isAllowed) throw refusal('CannotSwitchAccount');
  for (const card of cardsOf(bank, customerId)) card.linkedAccountType = target;
  return mainCard;
}
