import type { Bank } from '../frame/bank.ts';
import { MINUTE } from '../frame/time.ts';
import { type Expiring, isLive, keep, newRecord, removeWhere } from '../identity/records.ts';
import { notify } from '../notifications/notify.ts';

/** A member of staff waits to check this customer's identity. */
export interface VideoCase extends Expiring {
  readonly customerId: string;
  readonly staffIdentifier: string;
}

declare module '../notifications/notify.ts' {
  interface NotificationData {
    VIDEO_CALL: { staffIdentifier: string };
  }
}

const STAFF_IDENTIFIER = 'mandy.lau';
const CASE_LIFETIME = 15 * MINUTE;

export function openVideoCase(bank: Bank, customerId: string): void {
  const { videoCases } = bank.state.service;
  removeWhere(videoCases, (earlier) => earlier.customerId === customerId);
  keep(bank, videoCases, { ...newRecord(bank, CASE_LIFETIME), customerId, staffIdentifier: STAFF_IDENTIFIER });
  notify(bank, customerId, 'VIDEO_CALL', {
    title: { en: 'Video call from Kiv', zh: 'Kiv 視像通話' },
    body: {
      en: 'Our team is ready to check your identity. Join the video call within 15 minutes.',
      zh: '我們的同事已準備好核實你的身份，請於 15 分鐘內加入視像通話。',
    },
    data: { staffIdentifier: STAFF_IDENTIFIER },
  });
}

/** Whoever of the staff has opened it, unless one is named. */
export const findVideoCase = (bank: Bank, customerId: string, staffIdentifier?: string | null) =>
  bank.state.service.videoCases.find(
    (open) =>
      open.customerId === customerId &&
      open.staffIdentifier === (staffIdentifier ?? open.staffIdentifier) &&
      isLive(bank, open),
  );

export const closeVideoCase = (bank: Bank, id: string) =>
  removeWhere(bank.state.service.videoCases, (open) => open.id === id);
