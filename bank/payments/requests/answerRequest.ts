import { Decimal } from 'decimal.js';
import { findMainAccount } from '../../accounts/accounts.ts';
import { restate } from '../../activities/activities.ts';
import { executePayment } from '../../activities/executePayment.ts';
import { contactsOf } from '../../customer/contacts.ts';
import { currentCustomer } from '../../customer/customer.ts';
import { isClosed } from '../../customer/mayMoveMoney.ts';
import type { Bank } from '../../frame/bank.ts';
import type { Context, DueWork } from '../../frame/domain.ts';
import { OWN_BANK_CODE } from '../payees/banks.ts';
import { keyOf } from '../payees/identifiers.ts';
import { rememberNames } from '../payees/knownNames.ts';
import { knownAddressOf } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { type Order, payingCreditAccount } from '../transfers/orders.ts';
import { findPayment, pay } from '../transfers/pay.ts';
import { findRecipient } from '../transfers/proxyLookups.ts';
import { filePosting, findPosting, toPosting } from '../transfers/submitPayment.ts';
import { notifyAllPaid, notifyDeclined, notifyExpired } from './notifications.ts';
import {
  cancelOpenItems,
  closeItem,
  findGroup,
  findItem,
  type RequestGroup,
  type RequestItem,
  requestGroups,
  requestItems,
} from './requestRecords.ts';

const CLOSED = { REJECTED: 'RequestDeclined', EXPIRED: 'RequestExpired', CANCELLED: 'RequestCancelled' } as const;

function ownItem(bank: Bank, customerId: string, itemId: string): RequestItem {
  const item = findItem(bank, itemId);
  if (item?.customerId !== customerId) throw refusal('Invalid');
  return item;
}

function checkIsOpen({ status }: RequestItem) {
  if (status === 'REJECTED' || status === 'EXPIRED' || status === 'CANCELLED') throw refusal(CLOSED[status]);
  if (status !== 'TO_BE_PAID') throw refusal('RequestPaid');
}

function addressesOf(bank: Bank, { counterPartyCustomerId = '' }: RequestItem) {
  const requester = bank.state.customers[counterPartyCustomerId];
  const main = requester && findMainAccount(bank, requester.id);
  if (!requester || main?.kind !== 'main') throw refusal('PayeeNotFound');
  const byAccount = { account: { bankCode: OWN_BANK_CODE, accountNumber: main.accountNumber } };
  return { byAccount, all: [...contactsOf(requester), byAccount] };
}

function toOrder(bank: Bank, item: RequestItem, fromAccountId: string): Order {
  const { customerId, amount, message } = item;
  const { byAccount, all } = addressesOf(bank, item);
  // The payer learns no address of the requester.
  const identifier = knownAddressOf(bank, customerId, all);
  const recipient = { ...findRecipient(bank, byAccount), maskedName: item.counterPartyName };
  const terms = { amount, currency: 'HKD', description: message, isRequested: true } as const;
  return { customerId, fromAccountId, identifier, recipient, ...terms };
}

/** The payer knows them by this name, and at no address: another account then gets it only after a step-up. */
function rememberRequester(bank: Bank, item: RequestItem) {
  const addressKeys = addressesOf(bank, item).all.map(keyOf).filter(Boolean);
  const names = addressKeys.map((addressKey) => ({ name: item.counterPartyName, addressKey }));
  rememberNames(bank, item.customerId, names);
}

/** The requester is told once, when nobody is left who could still pay. The last share may have been on its way. */
function tellIfExpired(bank: Bank, group: RequestGroup, itemId: string) {
  const statuses = group.requestees.map(({ status }) => status);
  if (statuses.includes('EXPIRED') && !statuses.includes('REQUESTED')) notifyExpired(bank, group, itemId);
}

function markPaid(bank: Bank, itemId: string) {
  const group = closeItem(bank, itemId, 'RECEIVED');
  if (!group) return;
  const shares = group.requestees;
  if (shares.length > 1 && shares.every(({ status }) => status === 'RECEIVED')) notifyAllPaid(bank, group, itemId);
  tellIfExpired(bank, group, itemId);
}

export async function approveRequest(context: Context, itemId: string, fromAccountId: string) {
  const item = ownItem(context.bank, currentCustomer(context).id, itemId);
  const taken = await executePayment(context, {
    operation: 'payment',
    requestId: context.requestId,
    amount: new Decimal(item.amount),
    knownRefusal: () => refusal('Declined'),
    execute({ bank, customer, pending }) {
      checkIsOpen(item);
      const order = toOrder(bank, item, fromAccountId);
      // Nobody has been shown the fee that credit would cost.
      if (payingCreditAccount(bank, order)) throw refusal('CreditNotAllowed');

      const posting = { transactionId: pay(bank, order, pending).id };
      rememberRequester(bank, item);
      if (pending) restate(bank, item, 'PENDING');
      else markPaid(bank, itemId);
      filePosting(bank, customer.id, itemId, posting);
      return filePosting(bank, customer.id, context.requestId ?? itemId, posting);
    },
  });
  return toPosting(context.bank, taken);
}

export function declineRequest(bank: Bank, customerId: string, itemId: string): void {
  const item = ownItem(bank, customerId, itemId);
  if (item.status === 'REJECTED') return;
  checkIsOpen(item);
  const group = closeItem(bank, itemId, 'REJECTED');
  if (!group) return;
  notifyDeclined(bank, group, itemId);
  tellIfExpired(bank, group, itemId);
}

export function cancelRequest(bank: Bank, customerId: string, requestId: string): void {
  const group = requestGroups(bank).find(({ paymentRequestId }) => paymentRequestId === requestId);
  if (group?.customerId !== customerId) throw refusal('Invalid');
  // Sent again after its answer was lost, or from another window. Who had paid before is no reason to refuse it.
  if (group.requestees.some(({ status }) => status === 'CANCELLED')) return;
  const asked = group.requestees.filter(({ status }) => status === 'REQUESTED');
  const isBeingPaid = asked.length > 0 && asked.every(({ id }) => findItem(bank, id)?.status === 'PENDING');
  if (group.status === 'RECEIVED' || isBeingPaid) throw refusal('RequestPaidToYou');
  cancelOpenItems(bank, group);
}

/** Unless, while the payment was on its way, the rest of the request was cancelled or one of the two left the bank. */
function openAgain(bank: Bank, item: RequestItem) {
  const { customerId, paymentRequestItemId: itemId } = item;
  const group = findGroup(bank, itemId);
  if (group && (isClosed(bank, group.customerId) || group.requestees.some(({ status }) => status === 'CANCELLED'))) {
    closeItem(bank, itemId, 'CANCELLED');
    return;
  }
  restate(bank, item, 'TO_BE_PAID');
  if (isClosed(bank, customerId)) declineRequest(bank, customerId, itemId);
}

function expire(bank: Bank, itemId: string) {
  const group = closeItem(bank, itemId, 'EXPIRED');
  if (group) tellIfExpired(bank, group, itemId);
}

/** An item follows its payment once that is decided: one that came back can be paid again. Open items expire. */
export function* dueRequests(bank: Bank): Iterable<DueWork> {
  for (const item of requestItems(bank)) {
    const { status, expiresAt, paymentRequestItemId: itemId } = item;
    if (status === 'TO_BE_PAID' && expiresAt) yield { at: expiresAt, run: () => expire(bank, itemId) };
    if (status !== 'PENDING') continue;

    const payment = findPayment(bank, findPosting(bank, item.customerId, itemId)?.transactionId);
    if (payment?.state === 'ACCEPTED') yield { at: payment.createdAt, run: () => markPaid(bank, itemId) };
    if (payment?.state === 'REJECTED') yield { at: payment.createdAt, run: () => openAgain(bank, item) };
  }
}
