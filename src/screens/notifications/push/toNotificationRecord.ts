import type { NotificationRecord } from '#/core/push/PushHandler';
import type { PushPayload } from '#/platform/push/types';

const isPlainValue = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

/** One phone delivers every field as text and the other as it was sent; handlers get texts. */
export function toNotificationRecord(payload: PushPayload): NotificationRecord {
  const fields = Object.entries(payload).filter(([, value]) => isPlainValue(value));
  const data = Object.fromEntries(fields.map(([name, value]) => [name, String(value)]));
  return { messageCode: data.messageCode, notificationId: data.notificationId, data };
}
