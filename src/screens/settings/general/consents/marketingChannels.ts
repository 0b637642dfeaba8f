/*
 * Holds the marketing channels and opt-out reasons, with the rules for naming, comparing and
 * listing consents. The order of CHANNELS is the order in which they are shown.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';

export const CHANNELS = ['sms', 'phoneCalls', 'push', 'email', 'directMail'] as const;
export type Channel = (typeof CHANNELS)[number];
export type Consents = Record<Channel, boolean>;

/**
 * 'directMail' is the exception, with its text under 'settings.marketing.social'; 'sms' simply
 * gives 'settings.marketing.sms'.
 */
export const channelName = (channel: Channel) =>
  `settings.marketing.${channel === 'directMail' ? 'social' : channel}` as const;

export const OPT_OUT_REASONS = ['TOO_FREQUENT', 'NOT_RELEVANT', 'PRIVACY', 'OTHER'] as const;

/**
 * Without consents from the server no reason is needed. A channel missing from currentConsents
 * counts as withdrawn if it was given before.
 */
type Comparison = { currentConsents: Partial<Consents>; consentsFromBE: Partial<Consents> | null | undefined };

/** Only withdrawing a consent asks for a reason. */
export const checkIfReasonIsNeeded = ({ currentConsents, consentsFromBE }: Comparison): boolean =>
  CHANNELS.some((channel) => consentsFromBE?.[channel] && !currentConsents[channel]);

export function useGetAllowedValues() {
  const t = useTranslation();
  // With email and sms allowed this gives the sms name, a line break and the email name. With none
  // allowed the joined text is empty, so the fallback text is used.
  const getAllowedValues = (consents: Partial<Consents>) =>
    CHANNELS.filter((channel) => consents[channel])
      .map((channel) => t(channelName(channel)))
      .join('\n') || t('settings.marketing.confirmUpdate.noConsent');
  return { getAllowedValues };
}
