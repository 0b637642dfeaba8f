import { isRecord } from '#/core/errors/isRecord';
import { IS_IOS } from '#/platform/device/operatingSystem';
import type { PushMessage } from '#/platform/push/types';

/** On iOS the marketing services send messages of their own shape, which carry a link. */
export function getVendorLink({ data = {} }: PushMessage): { link: unknown } | undefined {
  if (!IS_IOS) return undefined;
  if (data._sid === 'SFMC') return { link: data._od };
  if (data.moengage !== undefined) return { link: isRecord(data.app_extra) && data.app_extra.moe_deeplink };
  return undefined;
}
