/*
 * Shapes one overseas payment at three moments: before sending, when it is checked; at sending,
 * when recipient and price become a departure with its timed route; and afterwards, when the
 * stored record is read back for display. The reference shown to the customer is not stored on
 * that record but derived from its id each time.
 */
import type { Bank } from '../frame/bank.ts';
import { later, MINUTE } from '../frame/time.ts';
import { checkMayRemit, checkPayingAccount } from './availability.ts';
import type { Departure, RemittanceDetails } from './outgoing.ts';
import { accountOf, holderOf, recipientsOf, summaryOf } from './recipients/recipients.ts';
import { remitRefusal } from './refusal.ts';

const HANDED_OVER_AFTER = 10 * MINUTE;

/**
 * Hyphens go before the cut, so an id starting 3f2a91bc-7d04 gives RM3F2A91BC7D. Only ten
 * characters survive, so the id cannot be recovered from it.
 */
export const referenceOf = (transactionId: string) =>
  `RM${transactionId.replaceAll('-', '').slice(0, 10).toUpperCase()}`;

export function remittanceDeparture(bank: Bank, fromAccountId: string, remittance: RemittanceDetails): Departure {
  const { recipient, price } = remittance;
  const { customerId } = recipient;
  const now = bank.clock.now().toISOString();
  return {
    customerId,
    fromAccountId,
    currency: price.sourceCurrency,
    amount: price.sourceAmount,
    payeeName: holderOf(recipient),
    limits: ['localTransfer', 'overseasTransfer'],
    remittance,
    // A function, because the reference depends on an id that is not known until the departure is
    // taken up.
    describe: (originalId) => ({
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'EXPRESS_REMIT',
      category: 'ExpressRemit',
      movement: 'DEBIT',
      customerId,
      originalId,
      transactionId: referenceOf(originalId),
      description: holderOf(recipient),
    }),
    route: [
      { status: 'PROCESSING', at: now },
      { status: 'IN_TRANSIT', at: later(now, HANDED_OVER_AFTER) },
      { status: accountOf(recipient).endsWith('0000') ? 'REFUNDED' : 'COMPLETED', at: price.estimatedDelivery },
    ],
  };
}

/**
 * Returns nothing on success; a refusal arrives as a throw, with the price looked at last.
 */
export function checkRemittance(bank: Bank, fromAccountId: string, { recipient, price }: RemittanceDetails): void {
  checkMayRemit(bank, recipient.customerId);
  checkPayingAccount(bank, recipient.customerId, fromAccountId);
  if (price.disabledReason) throw remitRefusal('AmountOutOfRange');
}

export function describeRemittance(bank: Bank, customerId: string, id: string) {
  const outgoing = bank.state.outgoing.find(
    (each) => each.customerId === customerId && (each.id === id || each.activityId === id),
  );
  // The list may also hold payments without a remittance, which answer null just like an unknown
  // id.
  if (!outgoing?.remittance) return null;
  const { recipient, price, options } = outgoing.remittance;
  // The price is spread first so that the named fields win over it. recipientId becomes undefined
  // once the recipient is no longer saved, while recipient still comes from the payment itself.
  return {
    ...price,
    isTargetNamed: price.side === 'target',
    id: outgoing.id,
    reference: referenceOf(outgoing.id),
    status: outgoing.history.at(-1)?.status ?? 'PENDING',
    history: outgoing.history,
    recipientName: holderOf(recipient),
    accountSummary: summaryOf(recipient),
    recipientId: recipientsOf(bank, customerId).find((saved) => saved.id === recipient.id)?.id,
    recipient,
    options,
  };
}
