import type { Wording } from '../../content/DomainContent.ts';
import { sendLetter } from '../../customer/sendLetter.ts';
import type { Bank } from '../../frame/bank.ts';

/** Where the insurer takes claims, and answers about them, from those who have no app. */
export const CLAIMS_EMAIL = 'claims@ostrel.example';

/** Vouchers, cheques and reasons come from the insurer itself, by post. */
export const sendInsurerLetter = (bank: Bank, customerId: string, { en, zh }: Wording): void =>
  sendLetter(bank, customerId, { en: `Ostrel: ${en}`, zh: `Ostrel: ${zh}` });
