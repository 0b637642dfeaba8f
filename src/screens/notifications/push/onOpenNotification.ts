import { isRecord } from '#/core/errors/isRecord';
import { forgetAnswers } from '#/core/graphql/knownAnswers';
import type { NotificationRecord } from '#/core/push/PushHandler';
import { IS_IOS } from '#/platform/device/operatingSystem';
import type { PushMessage, PushPayload } from '#/platform/push/types';
import { toNotificationRecord } from './toNotificationRecord';

export type RecordHandler = (record: NotificationRecord) => void;

/** The payload, wherever this phone's push service has put it. Throws when it is malformed. */
export function normalizeData(raw: PushPayload = {}): PushPayload {
  if (raw.messageCode) return raw;
  const body = IS_IOS ? isRecord(raw.data) && raw.data.jsonBody : raw['pinpoint.jsonBody'];
  const payload: unknown = typeof body === 'string' ? JSON.parse(body) : body;
  return isRecord(payload) ? payload : {};
}

export function onOpenNotification({ data }: PushMessage, handler: RecordHandler): void {
  // A push that came while the app was in the background is first heard of here.
  forgetAnswers();
  handler(toNotificationRecord(normalizeData(data)));
}
