import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../../accounts/accounts.ts';
import type { Bank } from '../../frame/bank.ts';
import type { EddaStatus, PayeeIdentifierInput } from '../../frame/schema.generated.ts';
import { findBank, takesDirectDebits } from '../payees/banks.ts';
import { refusal } from '../refusal.ts';

/** An authorisation to pull money in from the customer's account at another bank. */
export interface Edda {
  readonly id: string;
  readonly customerId: string;
  status: EddaStatus;
  readonly toAccountId: string;
  readonly bankCode: string;
  readonly bankName: string;
  readonly bankNameTC: string;
  readonly accountNumber: string;
  readonly currency: 'HKD';
}

declare module '../../frame/domain.ts' {
  interface BankState {
    eddas: Edda[];
  }
}

export const eddasOf = (bank: Bank, customerId: string) =>
  bank.state.eddas.filter((edda) => edda.customerId === customerId);

export const findEdda = (bank: Bank, customerId: string, { account }: PayeeIdentifierInput) =>
  eddasOf(bank, customerId).find(
    ({ bankCode, accountNumber }) => bankCode === account?.bankCode && accountNumber === account.accountNumber,
  );

export function linkBank(
  bank: Bank,
  customerId: string,
  { account }: PayeeIdentifierInput,
  status: EddaStatus = 'CONFIRMED',
): Edda {
  const other = account && findBank(account.bankCode);
  if (!other || !takesDirectDebits(other)) throw refusal('NotLinkable');
  const { accountNumber } = account;
  if (!/^\d{6,18}$/.test(accountNumber) || accountNumber.endsWith('0000')) throw refusal('NotLinkable');

  const { bankCode, bankName, bankNameTC } = other;
  const toAccountId = mainAccountOf(bank, customerId).id;
  const details = { customerId, status, toAccountId, bankCode, bankName, bankNameTC, accountNumber };
  const edda: Edda = { ...details, id: randomUUID(), currency: 'HKD' };
  bank.state.eddas.push(edda);
  return edda;
}
