import { safeGetObjectKeys } from '#/components/strings/safeGetObjectKeys';
import type { MarketingConsentsInput } from '#/core/graphql/schema.generated';
import type { KivIconName } from '#/designKit/icon/KivIconName';

export const CHANNEL_ICONS: Record<keyof MarketingConsentsInput, KivIconName> = {
  push: 'mobile',
  email: 'email',
  sms: 'chat',
  phoneCalls: 'phone',
  directMail: 'home',
};

export const allowedChannels = (consents: MarketingConsentsInput) =>
  safeGetObjectKeys(CHANNEL_ICONS).filter((channel) => consents[channel]);
