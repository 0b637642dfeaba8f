import { randomUUID } from 'node:crypto';
import type { Customer } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import type { PaymentRequestItemInput, RequestMoneyInput } from '../../frame/schema.generated.ts';
import { DAY, later } from '../../frame/time.ts';
import { MAX_LIMITS } from '../limits/limits.ts';
import { hasLink, toMessage } from '../messages.ts';
import { personAt } from '../payees/directory.ts';
import { checkIdentifier } from '../payees/identifiers.ts';
import { findPayee } from '../payees/payees.ts';
import { whoIsPaidAt } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { payeeKeyOf } from '../transfers/proxyLookups.ts';
import { notifyAsked } from './notifications.ts';
import { findItem, noteGroup, noteItem } from './requestRecords.ts';

const LIFETIME = 7 * DAY;
const MAX_REQUESTEES = 20;
const MAX_DESCRIPTION_LENGTH = 140;

/** The requester learns no more of a name than a payer would. */
function toRequestee(bank: Bank, requesterId: string, item: PaymentRequestItemInput) {
  const { identifier: given, payeeKey, amount } = item;
  const identifier = checkIdentifier(given);
  const { recipient, former } = whoIsPaidAt(bank, requesterId, identifier);
  const customerId = personAt(recipient);
  if (!recipient || !customerId) throw refusal('PayeeNotFound');
  if (payeeKey && payeeKey !== payeeKeyOf(bank, requesterId, recipient)) throw refusal('PayeeNotFound');
  if (customerId === requesterId) throw refusal('OwnAccount');
  if (amount.lte(0) || amount.decimalPlaces() > 2 || amount.gt(MAX_LIMITS.localTransfer)) throw refusal('Invalid');

  // A saved name is that of whoever was there before.
  const name = (!former && findPayee(bank, requesterId, identifier, 'HKD')?.name) || recipient.maskedName;
  const share = { id: randomUUID(), name, isKiv: true, amount: amount.toFixed(), status: 'REQUESTED' } as const;
  return { customerId, share };
}

export function requestMoney(bank: Bank, requester: Customer, { items, currency, description }: RequestMoneyInput) {
  const isWellFormed =
    currency === 'HKD' &&
    items.length > 0 &&
    items.length <= MAX_REQUESTEES &&
    (description?.length ?? 0) <= MAX_DESCRIPTION_LENGTH &&
    !hasLink(description);
  if (!isWellFormed) throw refusal('Invalid');
  const asked = items.map((item) => toRequestee(bank, requester.id, item));
  if (new Set(asked.map(({ customerId }) => customerId)).size < asked.length) throw refusal('AskedTwice');

  const terms = {
    requester,
    unit: currency,
    message: toMessage(description),
    expiresAt: later(bank.clock.now(), LIFETIME),
  };
  const shares = asked.map(({ share }) => share);
  noteGroup(bank, terms, randomUUID(), shares);
  for (const { customerId, share } of asked) {
    noteItem(bank, terms, customerId, share);
    const item = findItem(bank, share.id);
    if (item) notifyAsked(bank, item);
  }
  return { paymentRequestItemDbIds: shares.map(({ id }) => id), description: terms.message };
}
