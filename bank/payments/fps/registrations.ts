import { type Customer, payableEmailOf } from '../../customer/customer.ts';
import { BankError } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import { OWN_BANK_CODE } from '../payees/banks.ts';
import { keyOf } from '../payees/identifiers.ts';

export const PROXY_TYPES = ['PHONE', 'EMAIL', 'HKID'] as const;
export type ProxyType = (typeof PROXY_TYPES)[number];

/** One of a customer's proxies at one bank. It lapses when the customer's number or address changes. */
interface Registration {
  readonly customerId: string;
  readonly type: ProxyType;
  readonly key: string;
  readonly bankCode: string;
  isDefault: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    fpsRegistrations: Registration[];
    /** Customers who have registered a phone number here, whatever became of it. */
    fpsJoiners: string[];
  }
}

/** Empty when the customer has nothing of this kind at which they are paid. */
function proxyKey(customer: Customer, type: ProxyType): string {
  if (type === 'PHONE') return customer.phoneNumberInvalid ? '' : keyOf({ phoneNumber: customer.phoneNumber });
  if (type === 'EMAIL') return keyOf({ email: payableEmailOf(customer) });
  return customer.idType === 'HKID' ? `hkid ${customer.idCardNumber}` : '';
}

/** What the customer can register, and show to others. */
export const payableProxiesOf = (customer: Customer) => PROXY_TYPES.filter((type) => proxyKey(customer, type));

export const registrationsOf = (bank: Bank, customer: Customer, type: ProxyType) =>
  bank.state.fpsRegistrations.filter(
    ({ customerId, key }) => customerId === customer.id && key === proxyKey(customer, type),
  );

export const findRegistration = (bank: Bank, customer: Customer, type: ProxyType, bankCode = OWN_BANK_CODE) =>
  registrationsOf(bank, customer, type).find((registration) => registration.bankCode === bankCode);

export const isRegisteredAt = (bank: Bank, key: string, bankCode: string) =>
  bank.state.fpsRegistrations.some((entry) => entry.key === key && entry.bankCode === bankCode);

export const defaultBankOf = (bank: Bank, key: string) =>
  bank.state.fpsRegistrations.find((entry) => entry.key === key && entry.isDefault)?.bankCode;

export function register(
  bank: Bank,
  customer: Customer,
  type: ProxyType,
  isDefault: boolean,
  bankCode = OWN_BANK_CODE,
): void {
  const key = proxyKey(customer, type);
  if (!key) throw new BankError('ERR_PAY_402', 'This proxy cannot be registered.');
  const known = findRegistration(bank, customer, type, bankCode);
  if (known && (known.isDefault || !isDefault)) throw new BankError('ERR_PAY_404', 'This proxy is already registered.');

  if (!known) bank.state.fpsRegistrations.push({ customerId: customer.id, type, key, bankCode, isDefault });
  if (type === 'PHONE' && bankCode === OWN_BANK_CODE) bank.state.fpsJoiners.push(customer.id);
  if (!isDefault) return;
  for (const entry of registrationsOf(bank, customer, type)) entry.isDefault = entry.bankCode === bankCode;
}

export function deregister(bank: Bank, customer: Customer, type: ProxyType): void {
  const known = findRegistration(bank, customer, type);
  if (!known) throw new BankError('ERR_PAY_403', 'This proxy is not registered.');
  bank.state.fpsRegistrations = bank.state.fpsRegistrations.filter((entry) => entry !== known);
}

/** Those at other banks too: whoever has the number next is somebody else there as well. */
export function endRegistrationsOf(bank: Bank, customerId: string): void {
  bank.state.fpsRegistrations = bank.state.fpsRegistrations.filter((entry) => entry.customerId !== customerId);
}

/** Nobody inherits a registration with a number. Gives those that have ended at this bank. */
export function endLapsedRegistrations(bank: Bank, customer: Customer): ProxyType[] {
  const hasLapsed = ({ customerId, type, key }: Registration) =>
    customerId === customer.id && key !== proxyKey(customer, type);
  const lapsed = bank.state.fpsRegistrations.filter(hasLapsed);
  bank.state.fpsRegistrations = bank.state.fpsRegistrations.filter((entry) => !hasLapsed(entry));
  return lapsed.filter(({ bankCode }) => bankCode === OWN_BANK_CODE).map(({ type }) => type);
}
