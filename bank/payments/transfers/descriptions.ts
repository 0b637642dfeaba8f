/*
 * Builds the entries that a payment leaves in the activity history, one for the payer and one for
 * a payee who is also a customer here. The debit side picks its record type from the recipient and
 * then from the route, while the credit side is always an internal payment. Both share the message
 * and purpose from contentOf and the address form from proxyOf. Nothing is stored here: the caller
 * gets a Description to record.
 */
import { mainAccountOf } from '../../accounts/accounts.ts';
import type { Description } from '../../activities/activities.ts';
import { contactsOf } from '../../customer/contacts.ts';
import { fullNameOf } from '../../customer/customer.ts';
import type { Bank } from '../../frame/bank.ts';
import { findBank } from '../payees/banks.ts';
import { personAt } from '../payees/directory.ts';
import type { Identifier } from '../payees/identifiers.ts';
import { findPayee } from '../payees/payees.ts';
import { knownAddressOf, nameFor } from '../payees/whoIsPaid.ts';
import { type Order, referencesOf, routeOf } from './orders.ts';

/**
 * Gives one address only, preferring phone number, then email, then FPS id. For an identifier with
 * just an account the result is undefined, which describeCredit uses as its sign to show an
 * account number instead.
 */
function proxyOf({ phoneNumber, email, fpsId }: Identifier) {
  if (phoneNumber) {
    return { identifierType: 'PHONE', identifierValue: `${phoneNumber.countryCode} ${phoneNumber.number}` } as const;
  }
  if (email) return { identifierType: 'EMAIL', identifierValue: email } as const;
  return fpsId ? ({ identifierType: 'FPS_ID', identifierValue: fpsId } as const) : undefined;
}

/**
 * The laisee spread comes last, so an order that is both requested and a laisee gets the purpose
 * E_LAISEE.
 */
const contentOf = ({ description, laisee, isRequested }: Order) => ({
  message: description,
  ...(isRequested && { purpose: 'PAYMENT_REQUEST' as const }),
  ...(laisee && { purpose: 'E_LAISEE' as const, laisee }),
});

/** How the payment shows in the payer's history. It tells no more of the payee than the payer was shown. */
export function describeDebit(bank: Bank, order: Order, transactionId: string): Description {
  const { customerId, recipient, identifier, currency } = order;
  // The lookup includes the currency. Without a saved payee, the display name and payee id stay
  // undefined.
  const saved = findPayee(bank, customerId, identifier, currency);
  const common = {
    customerId,
    originalId: transactionId,
    movement: 'DEBIT',
    category: recipient.merchant ? 'MerchantPayment' : 'PeerTransfer',
    counterPartyName: nameFor(bank, customerId, recipient),
    counterPartyDisplayName: saved?.name,
    payeeId: saved?.id,
    ...contentOf(order),
  } as const;

  // Decided before any route: a recipient with a customerId is in this bank, so the entry needs no
  // bank code or bank name.
  if (recipient.customerId) {
    return {
      ...common,
      __typename: 'ActivityInternalPaymentTransaction',
      counterPartyCustomerId: personAt(recipient),
      counterPartyAccountNumber: identifier.account ? recipient.accountNumber : undefined,
      counterPartyIdentifier: proxyOf(identifier),
      payee: saved && { name: saved.name },
    };
  }
  // A shop that is paid by UnionPay code has no account by which to know it.
  if (routeOf(order) === 'unionPay') return { ...common, __typename: 'ActivityFpsPaymentTransaction' };
  // The bank may not be found; its name and BIC are then undefined, but the code is still
  // recorded.
  const otherBank = findBank(recipient.bankCode);
  const atOtherBank = {
    ...common,
    counterPartyBankCode: recipient.bankCode,
    counterPartyBankName: otherBank?.bankName,
    counterPartyBankAccountNumber: identifier.account?.accountNumber,
  };
  // Only an RTGS entry carries the BIC. The other kind carries the proxy and the bill references,
  // where an empty result becomes undefined rather than a blank reference.
  return routeOf(order) === 'rtgs'
    ? { ...atOtherBank, __typename: 'ActivityRtgsPaymentTransaction', counterPartyBIC: otherBank?.bic }
    : {
        ...atOtherBank,
        __typename: 'ActivityFpsPaymentTransaction',
        counterPartyIdentifier: proxyOf(identifier),
        merchantReferenceNumber: referencesOf(order) || undefined,
      };
}

/** Whoever has saved the payer sends money back to the address that they know. Others need the account number. */
export function describeCredit(bank: Bank, order: Order, payeeId: string, transactionId: string): Description {
  const main = mainAccountOf(bank, order.customerId);
  const payer = bank.state.customers[order.customerId];
  // With no customer record for the payer there are no contacts to match, so an empty list is
  // passed.
  const known = knownAddressOf(bank, payeeId, payer ? contactsOf(payer) : []);
  // This one value settles three fields below. If it is set, the payee sees that address and
  // perhaps a saved payee's id; if not, they see the payer's main account number and no payee id.
  const identifier = proxyOf(known);
  return {
    __typename: 'ActivityInternalPaymentTransaction',
    customerId: payeeId,
    originalId: transactionId,
    movement: 'CREDIT',
    category: 'PeerTransfer',
    counterPartyName: fullNameOf(bank, order.customerId),
    counterPartyCustomerId: order.customerId,
    counterPartyAccountNumber: main.kind === 'main' && !identifier ? main.accountNumber : undefined,
    counterPartyIdentifier: identifier,
    payeeId: identifier && findPayee(bank, payeeId, known, order.currency)?.id,
    ...contentOf(order),
  };
}
