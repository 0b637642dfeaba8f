import { Logger } from '#/core/log/Logger';
import { REMIT_LOG_TAG } from '#/domain/remit/remitTaggings';

/** Reads lists again after a change. One that cannot be read does not undo what the bank has done. */
export async function refreshLists(readings: readonly Promise<unknown>[]): Promise<void> {
  for (const reading of await Promise.allSettled(readings)) {
    if (reading.status === 'rejected') Logger.warn(reading.reason, {}, REMIT_LOG_TAG);
  }
}
