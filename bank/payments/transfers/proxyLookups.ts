import { createHmac, randomUUID } from 'node:crypto';
import type { Bank } from '../../frame/bank.ts';
import type { Source } from '../../frame/domain.ts';
import { later } from '../../frame/time.ts';
import { LONGEST_CHECK } from '../../identity/stepUp.ts';
import { DEFAULT_BANK_CODE, findBank, OWN_BANK_CODE } from '../payees/banks.ts';
import { isOwnAccount, lookUp, type Recipient } from '../payees/directory.ts';
import { type BankAccount, type Identifier, keyOf } from '../payees/identifiers.ts';
import { isRegisteredPayee } from '../payees/payees.ts';
import { findElsewhere, whoIsPaidAt } from '../payees/whoIsPaid.ts';
import { refusal } from '../refusal.ts';
import { heldInstructions } from './instructions.ts';
import { currenciesFor, type Order } from './orders.ts';
import { isFpsOpenTo } from './rails.ts';

interface ProxyLookup {
  readonly id: string;
  readonly customerId: string;
  readonly proxyKey: string;
  readonly accountKey: string;
  /** As it was asked for: "DFB" leads elsewhere once the payee has another default. */
  readonly bankCode: string;
  readonly expiresAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    proxyLookups: ProxyLookup[];
    /** Payer and proxy, where the payer last chose the payee's default bank over this one. */
    paidAtDefaultBank: string[];
    payeeKeySecret: string;
  }
}

const liveLookups = (bank: Bank) =>
  bank.state.proxyLookups.filter(({ expiresAt }) => expiresAt > bank.clock.now().toISOString());

/** Equal for every address that leads to one account, of which it tells nothing. */
export const payeeKeyOf = (bank: Bank, customerId: string, account: BankAccount) =>
  createHmac('sha256', bank.state.payeeKeySecret)
    .update(`${customerId} ${keyOf({ account })}`)
    .digest('base64url');

export function findRecipient(bank: Bank, identifier: Identifier): Recipient {
  const recipient = lookUp(bank, identifier);
  if (!recipient) throw refusal('PayeeNotFound');
  return recipient;
}

/** Here, at the payee's default bank as long as that is another, or at the very bank that is named. */
function recipientAt(bank: Bank, proxy: Identifier, known: Recipient, bankCode: string): Recipient | null {
  if (bankCode === OWN_BANK_CODE) return known.customerId ? known : null;
  if (bankCode !== DEFAULT_BANK_CODE) return lookUp(bank, proxy, bankCode);
  return (known.customerId && findElsewhere(bank, proxy)) || known;
}

const choiceOf = (customerId: string, proxy: Identifier) => `${customerId} ${keyOf(proxy)}`;

/** The next payment to this proxy goes the same way. A bank that only a code can name is no choice of the payer's. */
export function keepChosenBank(bank: Bank, customerId: string, proxy: Identifier, recipient: Recipient): void {
  const choice = choiceOf(customerId, proxy);
  const elsewhere = proxy.account ? null : findElsewhere(bank, proxy);
  const isElsewhere = elsewhere !== null && elsewhere.bankCode === recipient.bankCode;
  if (elsewhere && !isElsewhere && !recipient.customerId) return;
  const others = bank.state.paidAtDefaultBank.filter((entry) => entry !== choice);
  if (isElsewhere || others.length < bank.state.paidAtDefaultBank.length)
    bank.state.paidAtDefaultBank = isElsewhere ? [...others, choice] : others;
}

export function forgetChosenBanks(bank: Bank, customerId: string): void {
  const { paidAtDefaultBank } = bank.state;
  bank.state.paidAtDefaultBank = paidAtDefaultBank.filter((entry) => !entry.startsWith(choiceOf(customerId, {})));
}

/** While FPS reaches no other bank, a customer of this one is paid here. */
const usualBankFor = (bank: Bank, customerId: string, proxy: Identifier) =>
  isFpsOpenTo(bank, 'fpsProxy') && bank.state.paidAtDefaultBank.includes(choiceOf(customerId, proxy))
    ? DEFAULT_BANK_CODE
    : OWN_BANK_CODE;

/** The customer is asked before somebody else gets what they meant for the former holder of an address. */
export function checkHolder(bank: Bank, customerId: string, address: Identifier): void {
  const { recipient, former } = whoIsPaidAt(bank, customerId, address);
  const [held] = heldInstructions(bank, customerId, address);
  const known = former ?? held?.order.recipient;
  if (!recipient || !known) return;
  const [holder, formerHolder] = [recipient.maskedName, known.maskedName];
  throw refusal('NewHolder', { holder, formerHolder, hasScheduledTransfers: held !== undefined });
}

export function lookUpProxy(
  bank: Bank,
  customerId: string,
  proxy: Identifier,
  namedBankCode?: string,
): Source<'PreparePaymentResponse'> {
  const known = findRecipient(bank, proxy);
  const bankCode = namedBankCode ?? (known.customerId ? usualBankFor(bank, customerId, proxy) : DEFAULT_BANK_CODE);
  const isNamed = bankCode !== OWN_BANK_CODE && bankCode !== DEFAULT_BANK_CODE;
  if (isNamed && !findBank(bankCode)) throw refusal('Invalid');
  checkHolder(bank, customerId, proxy);
  const elsewhere = known.customerId ? findElsewhere(bank, proxy) : null;
  const recipient = recipientAt(bank, proxy, known, bankCode);
  if (!recipient) throw refusal('PayeeNotFound');
  const { maskedName, merchant } = recipient;
  const lookup = {
    id: randomUUID(),
    customerId,
    proxyKey: keyOf(proxy),
    accountKey: keyOf({ account: recipient }),
    bankCode,
    expiresAt: later(bank.clock.now(), LONGEST_CHECK),
  };
  bank.state.proxyLookups = [...liveLookups(bank), lookup];

  return {
    proxyLookupId: lookup.id,
    bankCode: recipient.customerId ? OWN_BANK_CODE : isNamed ? bankCode : DEFAULT_BANK_CODE,
    payeeKey: payeeKeyOf(bank, customerId, recipient),
    currencies: currenciesFor(bank, recipient, proxy),
    kivCustomerName: known.customerId ? maskedName : null,
    fpsCustomerName: (recipient.customerId && !elsewhere) || merchant ? null : maskedName,
    fpsMerchantName: merchant ? maskedName : null,
    fpsMerchantType: merchant?.type,
    kivMyself: isOwnAccount(customerId, recipient),
    fpsReceiptModeIsRealTime: recipient.isRealTime,
    isSuspicious: recipient.isSuspicious,
    isKivBankDefaultFps: known.isKivDefault,
    isRegisteredPayee: isRegisteredPayee(bank, customerId, proxy),
    isMerchantParticipant: merchant !== null,
    isBillNumberValidationEnabled: merchant?.validatesBillNumbers ?? false,
    isTopupParticipant: merchant?.isTopUp ?? false,
    topUpParticipantName: merchant?.isTopUp ? maskedName : null,
  };
}

/** An address can change hands, so it is paid only while it leads to whom the customer was shown. */
export function confirmRecipient(
  bank: Bank,
  customerId: string,
  identifier: Identifier,
  lookupId?: string | null,
): Pick<Order, 'recipient' | 'isAtDefaultBank'> {
  const known = findRecipient(bank, identifier);
  if (identifier.account) {
    checkHolder(bank, customerId, identifier);
    return { recipient: known };
  }

  const lookup = liveLookups(bank).find(({ id }) => id === lookupId);
  const recipient = lookup && recipientAt(bank, identifier, known, lookup.bankCode);
  const isAsShown =
    recipient &&
    lookup.customerId === customerId &&
    lookup.proxyKey === keyOf(identifier) &&
    lookup.accountKey === keyOf({ account: recipient });
  if (!isAsShown) throw refusal('LookupExpired');
  return { recipient, isAtDefaultBank: lookup.bankCode === DEFAULT_BANK_CODE && !recipient.customerId };
}
