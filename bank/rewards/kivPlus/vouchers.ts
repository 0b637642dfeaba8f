import { randomUUID } from 'node:crypto';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { VoucherStatus } from '../../frame/schema.generated.ts';
import { addDays, endOfDay } from '../../frame/time.ts';

interface Voucher {
  readonly id: string;
  readonly customerId: string;
  readonly qrCode: string;
  readonly expiresAt: string;
  status: VoucherStatus;
  redeemedAt?: string;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    loyaltyVouchers: Voucher[];
  }
}

const DAYS_OF_A_VOUCHER = 60;

/** For a coffee. */
export function giveVoucher({ state, clock }: Bank, customerId: string): void {
  const id = randomUUID();
  const qrCode = `KIV-COFFEE-${id.slice(0, 13).toUpperCase()}`;
  const expiresAt = endOfDay(addDays(clock.today(), DAYS_OF_A_VOUCHER));
  state.loyaltyVouchers.push({ id, customerId, qrCode, expiresAt, status: 'ASSIGNED' });
}

export const vouchersOf = (bank: Bank, customerId: string, statuses: readonly VoucherStatus[]): Voucher[] => {
  const now = bank.clock.now().toISOString();
  return bank.state.loyaltyVouchers.filter(
    (voucher) =>
      voucher.customerId === customerId &&
      statuses.includes(voucher.status) &&
      (voucher.status === 'REDEEMED' || voucher.expiresAt > now),
  );
};

/** The shop's till and the customer may both report it, so a voucher that is used already stays as it is. */
export function redeemVoucher(bank: Bank, customerId: string, voucherId: string): Voucher {
  const voucher = vouchersOf(bank, customerId, ['ASSIGNED', 'REDEEMED']).find(({ id }) => id === voucherId);
  if (!voucher) throw forbidden('voucher');
  if (voucher.status === 'ASSIGNED') {
    voucher.status = 'REDEEMED';
    voucher.redeemedAt = bank.clock.now().toISOString();
  }
  return voucher;
}
