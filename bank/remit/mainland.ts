import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { formatPhoneNumber } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { PrepareCrossBorderPaymentInput } from '../frame/schema.generated.ts';
import { later } from '../frame/time.ts';
import { LONGEST_CHECK } from '../identity/stepUp.ts';
import { localTransferCategories } from '../payments/limits/limits.ts';
import { hasLink } from '../payments/messages.ts';
import { CROSS_BORDER_BANKS } from '../payments/payees/banks.ts';
import { isSuspiciousAccount } from '../payments/payees/directory.ts';
import { checkIdentifier, type Identifier, keyOf } from '../payments/payees/identifiers.ts';
import { rememberName } from '../payments/payees/knownNames.ts';
import { maskName } from '../payments/payees/maskedNames.ts';
import { findPayee, isRegisteredPayee, ownPayee } from '../payments/payees/payees.ts';
import { refusal } from '../payments/refusal.ts';
import { checkRail } from '../payments/transfers/rails.ts';
import { checkPayingAccount, checkUnrestricted } from './availability.ts';
import type { Departure } from './outgoing.ts';

/** A payment in renminbi over FPS, as plain JSON. */
export interface MainlandOrder {
  readonly customerId: string;
  readonly fromAccountId: string;
  readonly identifier: Identifier;
  readonly payeeName: string;
  readonly amount: string;
  readonly description?: string;
  /** Set up for a registered payee who has been deleted since. */
  readonly wasRegistered?: boolean;
}

declare module '../frame/domain.ts' {
  interface BankState {
    mainlandLookups: { id: string; customerId: string; key: string; expiresAt: string }[];
  }
}

const MAX_DESCRIPTION_LENGTH = 140;
const NUMBERS: Record<string, { name: string; isSuspicious?: boolean }> = {
  'phone 86 13800138001': { name: 'Wang Xiu Ying' },
  'phone 86 13800138002': { name: 'Li Wei' },
  'phone 86 13800138003': { name: 'Zhao Fa Cai', isSuspicious: true },
};

const findMainlandBank = (code?: string) => CROSS_BORDER_BANKS.find(({ bankCode }) => bankCode === code);

export function findMainlandPayee(identifier: Identifier) {
  const { account } = identifier;
  if (account?.accountHolderName && findMainlandBank(account.bankCode) && !account.accountNumber.endsWith('0000')) {
    return { name: account.accountHolderName, isSuspicious: isSuspiciousAccount(account) };
  }
  const owner = NUMBERS[keyOf(identifier)];
  if (!owner) throw refusal('PayeeNotFound');
  return { name: maskName(owner.name), isSuspicious: owner.isSuspicious ?? false };
}

const liveLookups = (bank: Bank) =>
  bank.state.mainlandLookups.filter(({ expiresAt }) => expiresAt > bank.clock.now().toISOString());

export function lookUpMainlandNumber(
  bank: Bank,
  customerId: string,
  { payeeId, phoneNumber }: PrepareCrossBorderPaymentInput,
) {
  if (payeeId) ownPayee(bank, customerId, payeeId);
  const identifier = checkIdentifier({ phoneNumber });
  const { name, isSuspicious } = findMainlandPayee(identifier);
  const lookup = {
    id: randomUUID(),
    customerId,
    key: keyOf(identifier),
    expiresAt: later(bank.clock.now(), LONGEST_CHECK),
  };
  bank.state.mainlandLookups = [...liveLookups(bank), lookup];
  return {
    prepareLookupId: lookup.id,
    fpsCustomerName: name,
    isSuspicious,
    isRegisteredPayee: isRegisteredPayee(bank, customerId, identifier),
  };
}

export function checkLookup(bank: Bank, { customerId, identifier }: MainlandOrder, lookupId?: string | null): void {
  const lookup = liveLookups(bank).find(({ id }) => id === lookupId);
  if (!identifier.account && (lookup?.customerId !== customerId || lookup.key !== keyOf(identifier)))
    throw refusal('LookupExpired');
}

export function spendLookup(bank: Bank, lookupId?: string | null): void {
  bank.state.mainlandLookups = liveLookups(bank).filter(({ id }) => id !== lookupId);
}

export function checkMainlandOrder(
  bank: Bank,
  { customerId, fromAccountId, identifier, description = '', ...order }: MainlandOrder,
): void {
  const amount = new Decimal(order.amount);
  if (
    !amount.gt(0) ||
    amount.decimalPlaces() > 2 ||
    description.length > MAX_DESCRIPTION_LENGTH ||
    hasLink(description)
  )
    throw refusal('Invalid');
  checkUnrestricted(bank, customerId);
  checkPayingAccount(bank, customerId, fromAccountId);
  checkRail(bank, customerId, identifier.account ? 'fpsAccount' : 'fpsProxy');
}

export const rememberPaid = (bank: Bank, { customerId, payeeName, identifier }: MainlandOrder) =>
  rememberName(bank, { ownerId: customerId, name: payeeName, identifier });

export function mainlandDeparture(bank: Bank, order: MainlandOrder): Departure {
  const { customerId, identifier, payeeName, wasRegistered } = order;
  const { account, phoneNumber } = identifier;
  const saved = findPayee(bank, customerId, identifier, 'CNY');
  return {
    ...order,
    currency: 'CNY',
    limits: [
      ...localTransferCategories(wasRegistered || isRegisteredPayee(bank, customerId, identifier)),
      'overseasTransfer',
    ],
    route: [{ status: 'COMPLETED', at: bank.clock.now().toISOString() }],
    describe: (originalId) => ({
      payeeId: saved?.id,
      __typename: 'ActivityFpsPaymentTransaction',
      category: 'PeerTransfer',
      movement: 'DEBIT',
      customerId,
      originalId,
      message: order.description,
      counterPartyName: payeeName,
      counterPartyDisplayName: saved?.name || undefined,
      counterPartyBankCode: account?.bankCode,
      counterPartyBankName: findMainlandBank(account?.bankCode)?.bankName,
      counterPartyBankAccountNumber: account?.accountNumber,
      counterPartyIdentifier: phoneNumber
        ? { identifierType: 'PHONE', identifierValue: formatPhoneNumber(phoneNumber) }
        : undefined,
    }),
  };
}
