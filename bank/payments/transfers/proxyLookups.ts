import { createHmac, randomUUID } from 'node:crypto';
import type { Bank } from '../../frame/bank.ts';
import type { Source } from '../../frame/domain.ts';
import { later, MINUTE } from '../../frame/time.ts';
import { lookUp, type Recipient } from '../payees/directory.ts';
import { type BankAccount, type Identifier, keyOf } from '../payees/identifiers.ts';
import { isRegisteredPayee } from '../payees/payees.ts';
import { refusal } from '../refusal.ts';
import { currenciesFor } from './orders.ts';

interface ProxyLookup {
  readonly id: string;
  readonly customerId: string;
  readonly proxyKey: string;
  readonly accountKey: string;
  readonly expiresAt: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    proxyLookups: ProxyLookup[];
    payeeKeySecret: string;
  }
}

const LIFETIME = 30 * MINUTE;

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

export function lookUpProxy(bank: Bank, customerId: string, proxy: Identifier): Source<'PreparePaymentResponse'> {
  const recipient = findRecipient(bank, proxy);
  const { maskedName, merchant } = recipient;
  const lookup = {
    id: randomUUID(),
    customerId,
    proxyKey: keyOf(proxy),
    accountKey: keyOf({ account: recipient }),
    expiresAt: later(bank.clock.now(), LIFETIME),
  };
  bank.state.proxyLookups = [...liveLookups(bank), lookup];

  return {
    proxyLookupId: lookup.id,
    payeeKey: payeeKeyOf(bank, customerId, recipient),
    currencies: currenciesFor(bank, recipient, proxy),
    kivCustomerName: recipient.customerId ? maskedName : null,
    fpsCustomerName: recipient.customerId || merchant ? null : maskedName,
    fpsMerchantName: merchant ? maskedName : null,
    fpsMerchantType: merchant?.type,
    kivMyself: recipient.customerId === customerId && !recipient.sharedAccountId,
    fpsReceiptModeIsRealTime: recipient.isRealTime,
    isSuspicious: recipient.isSuspicious,
    isKivBankDefaultFps: recipient.isKivDefault,
    isRegisteredPayee: isRegisteredPayee(bank, customerId, proxy),
    isMerchantParticipant: merchant !== null,
    isBillNumberValidationEnabled: merchant?.validatesBillNumbers ?? false,
    isTopupParticipant: merchant?.isTopUp ?? false,
    topUpParticipantName: merchant?.isTopUp ? maskedName : null,
  };
}

/** A proxy can change hands, so it is paid only while it leads to whom the customer was shown. */
export function confirmRecipient(bank: Bank, customerId: string, identifier: Identifier, lookupId?: string | null) {
  const recipient = findRecipient(bank, identifier);
  if (identifier.account) return recipient;

  const lookup = liveLookups(bank).find(({ id }) => id === lookupId);
  const isAsShown =
    lookup?.customerId === customerId &&
    lookup.proxyKey === keyOf(identifier) &&
    lookup.accountKey === keyOf({ account: recipient });
  if (!isAsShown) throw refusal('LookupExpired');
  return recipient;
}
