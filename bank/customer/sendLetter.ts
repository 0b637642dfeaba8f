import { languageOf, type Wording } from '../content/DomainContent.ts';
import type { Bank } from '../frame/bank.ts';
import { sendMessage } from '../frame/inbox.ts';
import { fullNameOf } from './customer.ts';

/** By post, in the customer’s language: it also reaches those who have no app any more. */
export function sendLetter(bank: Bank, customerId: string, wording: Wording, code?: string): void {
  const text = wording[languageOf(bank.state.customers[customerId]?.preferences.locale)];
  sendMessage(bank, { channel: 'letter', to: fullNameOf(bank, customerId), customerId, text, code });
}
