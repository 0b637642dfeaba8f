import { randomUUID } from 'node:crypto';
import { quotable } from '../content/DomainContent.ts';
import type { Customer } from '../customer/customer.ts';
import { forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { tellOfDeed } from '../identity/stepUp.ts';
import { type Card, mainCardOf } from './cards.ts';
import { notifyDeviceApproved, notifyDeviceRejected } from './notifications.ts';

declare module '../frame/events.ts' {
  interface EventPayloads {
    ManualProvisioningEvent: Record<string, never>;
  }
}

export const pendingDevicesOf = (card: Card) => card.walletDevices.filter(({ status }) => status === 'PENDING');

const MAX_NAME_LENGTH = 30;

/**
 * Somebody has typed the card's number into a wallet. Only the customer can say whether that was right. Whoever it was
 * has also named the device, which must not speak for the bank.
 */
export function requestProvisioning(bank: Bank, customerId: string, givenName: string): void {
  const card = mainCardOf(bank, customerId);
  if (!card) return;
  const deviceName = [...quotable(givenName)].slice(0, MAX_NAME_LENGTH).join('');
  const requestedAt = bank.clock.now().toISOString();
  card.walletDevices.push({ id: randomUUID(), deviceName, requestedAt, status: 'PENDING' });
  bank.publish(customerId, 'ManualProvisioningEvent', {});
}

interface WalletVerificationInput {
  deviceId: string;
  isApproved: boolean;
}

/**
 * The app shows the card's number, so whoever holds the open phone can add the card to their own wallet. A notice alone
 * would come to that phone, where it can be deleted.
 */
export function answerWalletVerification(bank: Bank, customer: Customer, input: WalletVerificationInput) {
  const card = mainCardOf(bank, customer.id);
  const device = card?.walletDevices.find(({ id }) => id === input.deviceId);
  if (!card || !device) throw forbidden('device');

  const status = input.isApproved && device.status !== 'REJECTED' ? 'APPROVED' : 'REJECTED';
  if (status !== device.status) {
    const { deviceName } = device;
    if (status === 'APPROVED') {
      notifyDeviceApproved(bank, customer.id, deviceName);
      tellOfDeed(bank, customer, {
        en: `Let “${deviceName}” pay with your card`,
        zh: `允許「${deviceName}」使用你的卡付款`,
      });
    } else notifyDeviceRejected(bank, customer.id, deviceName);
  }
  device.status = status;
  return { isApproved: device.status === 'APPROVED', hasMoreDevices: pendingDevicesOf(card).length > 0 };
}
