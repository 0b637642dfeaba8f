import { languageOf, type Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import { sendMessage } from '../../frame/inbox.ts';

/** Where the insurer takes claims, and answers about them, from those who have no app. */
export const CLAIMS_EMAIL = 'claims@ostrel.example';

/** Vouchers, cheques and reasons come from the insurer itself, by post. */
export function sendInsurerLetter(bank: Bank, customerId: string, text: Wording): void {
  const customer = bank.state.customers[customerId];
  if (!customer) return;
  const { firstName, lastName, preferences } = customer;
  const to = `${firstName} ${lastName}`;
  sendMessage(bank, { channel: 'letter', to, customerId, text: `Ostrel: ${text[languageOf(preferences.locale)]}` });
}
