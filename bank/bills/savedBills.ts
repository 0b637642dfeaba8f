import { randomUUID } from 'node:crypto';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { BillPayeeInput } from '../frame/schema.generated.ts';
import { refusal } from '../payments/refusal.ts';
import { type BillAddress, checkAddress, isSameBill, toAddress } from './merchants.ts';
import { billRefusal } from './refusal.ts';

export interface SavedBill extends BillAddress {
  readonly id: string;
  readonly customerId: string;
  nickname: string;
}

declare module '../frame/domain.ts' {
  interface BankState {
    savedBills: SavedBill[];
  }
}

const MAX_NICKNAME_LENGTH = 40;

export const savedBillsOf = (bank: Bank, customerId: string) =>
  bank.state.savedBills.filter((saved) => saved.customerId === customerId);

export function ownSavedBill(bank: Bank, customerId: string, billPayeeId: string): SavedBill {
  const saved = savedBillsOf(bank, customerId).find(({ id }) => id === billPayeeId);
  if (!saved) throw forbidden('saved bill');
  return saved;
}

export function checkNickname(given: string): string {
  const nickname = given.trim();
  if (!nickname || nickname.length > MAX_NICKNAME_LENGTH) throw refusal('Invalid');
  return nickname;
}

export function checkNewBill(bank: Bank, customerId: string, input: BillPayeeInput) {
  const address = toAddress(input);
  checkAddress(address);
  if (savedBillsOf(bank, customerId).some((saved) => isSameBill(saved, address))) throw billRefusal('Duplicate');
  return { ...address, nickname: checkNickname(input.nickname) };
}

export function saveBill(bank: Bank, customerId: string, input: BillPayeeInput): SavedBill {
  const saved = { ...checkNewBill(bank, customerId, input), id: randomUUID(), customerId };
  bank.state.savedBills.push(saved);
  return saved;
}
