import { createHash, randomUUID } from 'node:crypto';
import { quoted, type Wording } from '../../content/DomainContent.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context } from '../../frame/domain.ts';
import type { InternationalRecipientInput } from '../../frame/schema.generated.ts';
import type { Currency } from '../../fx/rates.ts';
import { requireStepUp, tellOfDeed } from '../../identity/stepUp.ts';
import { wordPayee } from '../../payments/payees/identifiers.ts';
import { handOverName, isTakenName, rememberListedNames } from '../../payments/payees/knownNames.ts';
import { checkPayeeLock } from '../../payments/payees/payees.ts';
import { refusal } from '../../payments/refusal.ts';
import { ownQuote } from '../quotes.ts';
import { remitRefusal } from '../refusal.ts';
import { checkForm, recipientForm, toValues, type Values } from './forms.ts';

export interface OverseasRecipient {
  readonly id: string;
  readonly customerId: string;
  readonly currency: Currency;
  readonly nickname?: string;
  readonly details: Values;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    remitRecipients: OverseasRecipient[];
  }
}

const MAX_NICKNAME_LENGTH = 35;

export const recipientsOf = (bank: Bank, customerId: string) =>
  bank.state.remitRecipients.filter((recipient) => recipient.customerId === customerId);

export function ownRecipient(bank: Bank, customerId: string, recipientId: string): OverseasRecipient {
  const recipient = recipientsOf(bank, customerId).find(({ id }) => id === recipientId);
  if (!recipient) throw forbidden('recipient');
  return recipient;
}

export const holderOf = ({ details }: OverseasRecipient) => details.accountHolderName ?? '';
export const addressKeyOf = ({ id }: OverseasRecipient) => `overseas ${id}`;
export const isBusiness = ({ details }: OverseasRecipient) => details.legalType === 'BUSINESS';
export const accountOf = ({ details }: OverseasRecipient) =>
  details.iban ?? details.walletId ?? details.accountNumber ?? '';
export const summaryOf = (recipient: OverseasRecipient) =>
  accountOf(recipient).includes('@') ? accountOf(recipient) : `•••• ${accountOf(recipient).slice(-4)}`;

/** What says who the recipient is, and not where the money goes. */
const PERSONAL_DETAIL = /^(?:address\..*|accountHolderName|dateOfBirth|legalType|paymentMethod)$/;

/** Equal for every recipient with the same account: an order names the one that the customer has read. */
export const payeeKeyOf = ({ currency, details }: OverseasRecipient): string =>
  createHash('sha256')
    .update(
      JSON.stringify([
        currency,
        ...Object.entries(details)
          .filter(([key]) => !PERSONAL_DETAIL.test(key))
          .sort(),
      ]),
    )
    .digest('base64url');

export const describeRecipient = (recipient: OverseasRecipient) => ({
  ...recipient,
  payeeKey: payeeKeyOf(recipient),
  accountHolderName: holderOf(recipient),
  accountSummary: summaryOf(recipient),
});

/** With the nickname, by which the customer’s lists show them. */
function wordRecipient(recipient: OverseasRecipient): Wording {
  const { en, zh } = wordPayee(holderOf(recipient), accountOf(recipient));
  if (!recipient.nickname) return { en, zh };
  const nickname = quoted(recipient.nickname);
  return { en: `${en}, listed as ${nickname.en}`, zh: `${zh}，稱呼為${nickname.zh}` };
}

export function saveRecipient(context: Context, input: InternationalRecipientInput): OverseasRecipient {
  const { bank } = context;
  const customerId = currentCustomer(context).id;
  const { currency, recipientId } = input;
  const values = toValues(input.details);
  const nickname = input.nickname?.trim() || undefined;
  checkPayeeLock(bank, customerId);
  if (ownQuote(bank, customerId, input.quoteId).targetCurrency !== currency) throw refusal('Invalid');
  const replaced = recipientId ? ownRecipient(bank, customerId, recipientId) : undefined;
  if (replaced && replaced.currency !== currency) throw refusal('Invalid');
  if ((nickname?.length ?? 0) > MAX_NICKNAME_LENGTH) throw remitRefusal('InvalidField', { key: 'nickname' });

  const details = checkForm(recipientForm(currency, values), values);
  const recipient = { id: recipientId ?? randomUUID(), customerId, currency, nickname, details };
  // Sent again after its answer was lost, a change finds its own account there.
  const isExpected = (key: string) => !input.payeeKey || key === input.payeeKey || key === payeeKeyOf(recipient);
  if (replaced && !isExpected(payeeKeyOf(replaced))) throw remitRefusal('RecipientChanged');
  const isTwin = (other: OverseasRecipient) =>
    other.id !== recipient.id &&
    other.currency === currency &&
    accountOf(other) === accountOf(recipient) &&
    holderOf(other) === holderOf(recipient);
  if (recipientsOf(bank, customerId).some(isTwin)) throw remitRefusal('AlreadySaved');
  const { en, zh } = wordRecipient(recipient);
  const summary = replaced
    ? {
        en: `New details for the overseas recipient ${en}, also for any scheduled transfers`,
        zh: `更改海外收款人資料：${zh}，同時適用於預設匯款`,
      }
    : { en: `Save the overseas recipient ${en}`, zh: `儲存海外收款人：${zh}` };
  requireStepUp(context, { userAction: replaced ? 'update_payee' : 'add_payee', input, summary });

  const known = { name: nickname ?? holderOf(recipient), addressKey: addressKeyOf(recipient) };
  if (isTakenName(bank, customerId, known)) handOverName(bank, customerId, known);
  if (replaced) rememberListedNames(bank, customerId);
  const all = bank.state.remitRecipients;
  bank.state.remitRecipients = recipientId
    ? all.map((each) => (each.id === recipientId ? recipient : each))
    : [...all, recipient];
  // A price that was agreed for the old account does not pay the new one.
  for (const quote of bank.state.remitQuotes) if (quote.recipientId === recipient.id) quote.isUsed = true;
  return recipient;
}

/** Whoever was saved is missed, and so are transfers to them. A customer who didn’t delete them hears of it. */
export function removeRecipient(context: Context, recipientId: string): void {
  const { bank } = context;
  const customer = currentCustomer(context);
  const recipient = ownRecipient(bank, customer.id, recipientId);
  rememberListedNames(bank, customer.id);
  bank.state.remitRecipients = bank.state.remitRecipients.filter((other) => other !== recipient);
  const { en, zh } = wordRecipient(recipient);
  tellOfDeed(bank, customer, {
    en: `Delete the overseas recipient ${en}, with any scheduled transfers`,
    zh: `刪除海外收款人：${zh}，連同任何預設匯款`,
  });
}
