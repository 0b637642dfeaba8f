import { MastercardRewardOfferLanguageCode } from '#/core/graphql/schema.generated';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';

/** The language in which offers of the card scheme are asked for. */
export const useMastercardRequestLanguage = (): MastercardRewardOfferLanguageCode =>
  useLocale() === SupportedLanguages.ZhHant
    ? MastercardRewardOfferLanguageCode.ZhHant
    : MastercardRewardOfferLanguageCode.EnUs;
