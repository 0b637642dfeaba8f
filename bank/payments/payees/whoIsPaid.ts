import type { Bank } from '../../frame/bank.ts';
import { findJoined } from '../../sharedAccounts/money.ts';
import { defaultBankOf } from '../fps/registrations.ts';
import { OWN_BANK_CODE, type PaymentCurrency } from './banks.ts';
import { lookUp, type Recipient } from './directory.ts';
import { formerHolderOf, type Holder, knownHolderOf } from './holders.ts';
import { type Identifier, keyOf } from './identifiers.ts';
import { findPayee, isRegisteredPayee, payeesOf } from './payees.ts';

interface Paid {
  /** Null when nobody is there. */
  readonly recipient: Recipient | null;
  /** Whom the payer means there, if that is somebody else. They are asked first. */
  readonly former?: Holder;
}

/**
 * Who is paid at an address, of whatever kind. Whoever pays, asks or invites somebody by an address finds them here,
 * and keeps the address or a payee's id: a name that is stored outlives the person.
 */
export function whoIsPaidAt(bank: Bank, payerId: string, address: Identifier): Paid {
  const recipient = lookUp(bank, address);
  return { recipient, former: recipient ? formerHolderOf(bank, payerId, address, recipient) : undefined };
}

/** Whom a payer reads. Members read the name of their shared account, whoever of them others find it under. */
export const nameFor = (bank: Bank, payerId: string, { sharedAccountId = '', maskedName }: Holder): string =>
  findJoined(bank, payerId, sharedAccountId)?.name ?? maskedName;

/** A customer of this bank, where other banks would pay them. Null while that is here. */
export function findElsewhere(bank: Bank, proxy: Identifier): Recipient | null {
  const bankCode = defaultBankOf(bank, keyOf(proxy));
  return bankCode && bankCode !== OWN_BANK_CODE ? lookUp(bank, proxy, bankCode) : null;
}

/**
 * What the payer calls whoever they mean at an address: their own name for a saved payee, else the one that they were
 * shown. Empty when nobody was ever there.
 */
export function nameOfPaid(bank: Bank, payerId: string, address: Identifier, currency: PaymentCurrency): string {
  const saved = findPayee(bank, payerId, address, currency)?.name;
  if (saved) return saved;
  const { recipient, former } = whoIsPaidAt(bank, payerId, address);
  const holder = former ?? recipient ?? knownHolderOf(bank, payerId, address);
  return holder ? nameFor(bank, payerId, holder) : '';
}

/** The one of somebody's addresses under which the payer has saved them, a registered one first. Empty without any. */
export function knownAddressOf(bank: Bank, payerId: string, addresses: readonly Identifier[]): Identifier {
  const saved = payeesOf(bank, payerId).map(({ identifier }) => keyOf(identifier));
  const known = addresses.filter(
    (address) => saved.includes(keyOf(address)) && !whoIsPaidAt(bank, payerId, address).former,
  );
  return known.find((address) => isRegisteredPayee(bank, payerId, address)) ?? known[0] ?? {};
}
