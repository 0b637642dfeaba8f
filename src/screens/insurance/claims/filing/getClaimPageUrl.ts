import { config, IS_DEVELOPMENT_BUILD } from '#/core/config/config';
import type { SupportedLanguages } from '#/core/texts/languages';

const OSTREL_CLAIM_URL_LANGUAGE = { 'en-US': 'EN', 'zh-Hant': 'CH' } as const satisfies Record<
  SupportedLanguages,
  string
>;

/** The ticket stands for the customer, so it travels in the clear to the local bank only. */
export function getClaimPageUrl(policyId: string, ticket: string, locale: SupportedLanguages): string {
  const { insurerClaimUrl } = config;
  if (!insurerClaimUrl.startsWith('https://') && !IS_DEVELOPMENT_BUILD) {
    throw new Error('The claim page must have a secure address.');
  }
  return `${insurerClaimUrl}?${new URLSearchParams({ policyId, lang: OSTREL_CLAIM_URL_LANGUAGE[locale], ticket })}`;
}
