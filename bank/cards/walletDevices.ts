import { randomUUID } from 'node:crypto';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { type Card, mainCardOf } from './cards.ts';
import { notifyDeviceApproved, notifyDeviceRejected } from './notifications.ts';

declare module '../frame/events.ts' {
  interface EventPayloads {
    ManualProvisioningEvent: Record<string, never>;
  }
}

export const pendingDevicesOf = (card: Card) => card.walletDevices.filter(({ status }) => status === 'PENDING');

/** Somebody has typed the card's number into a wallet. Only the customer can say whether that was right. */
export function requestProvisioning(bank: Bank, customerId: string, deviceName: string): void {
  const card = mainCardOf(bank, customerId);
  if (!card) return;
  const requestedAt = bank.clock.now().toISOString();
  card.walletDevices.push({ id: randomUUID(), deviceName, requestedAt, status: 'PENDING' });
  bank.publish(customerId, 'ManualProvisioningEvent', {});
}

interface WalletVerificationInput {
  deviceId: string;
  isApproved: boolean;
}

export function answerWalletVerification(bank: Bank, customerId: string, input: WalletVerificationInput) {
  const card = mainCardOf(bank, customerId);
  const device = card?.walletDevices.find(({ id }) => id === input.deviceId);
  if (!card || !device) throw forbidden('device');

  const status = input.isApproved && device.status !== 'REJECTED' ? 'APPROVED' : 'REJECTED';
  const tell = status === 'APPROVED' ? notifyDeviceApproved : notifyDeviceRejected;
  if (status !== device.status) tell(bank, customerId, device.deviceName);
  device.status = status;
  return { isApproved: device.status === 'APPROVED', hasMoreDevices: pendingDevicesOf(card).length > 0 };
}
