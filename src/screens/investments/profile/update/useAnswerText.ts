/*
 * Gives a function that turns a question and its answer into the title and value of a summary row.
 * Amounts and shares are formatted directly; other answers try the short texts first and then fall
 * back on the question's own wording for the given version. The imports without names load texts
 * for their effect alone.
 */
import '#/domain/investments/texts';
import { amountWithCurrency, NO_BREAK_SPACE } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { useAllCustomerFeatureFlags } from '#/core/flags/useAllCustomerFeatureFlags';
import { CurrencyCode, InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { labelNetAssets, TOTAL_NET_ASSET_CURRENCY } from '../inputs/totalNetAssets';
import { getVersionedQuestionAnswerTranslation } from '../questions/getVersionedQuestionAnswerTranslation';
import { getProfileQuestionLatestVersion } from '../questions/versionedTranslations';
import type { UpdatableQuestion } from './questionOrder';
import './answerTexts';

/** Where the question's own words are too long for a row. */
const SHORT_ANSWERS: { readonly [Question in Q]?: Readonly<Record<string, TextKey>> } = {
  [Q.EducationBackground]: {
    SECONDARY_OR_ABOVE: 'investments.profile.label.EDUCATION_BACKGROUND.SECONDARY_OR_ABOVE',
    PRIMARY_OR_BELOW: 'investments.profile.label.EDUCATION_BACKGROUND.PRIMARY_OR_BELOW',
  },
  [Q.Liquidity]: {
    YES: 'investments.profile.label.LIQUIDITY.YES',
    NO: 'investments.profile.label.LIQUIDITY.NO',
  },
  [Q.MfKnowledgeAndExperience]: {
    EXPERIENCE: 'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.EXPERIENCE',
    KNOWLEDGE: 'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.KNOWLEDGE',
    NONE: 'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.NONE',
  },
};

/** A question and its answer in a few words. A loss is in percent here. */
export function useAnswerText() {
  const t = useTranslation();
  const flags = useAllCustomerFeatureFlags();

  // version is for an answer given to an earlier wording; without it the latest one is assumed.
  // Only the fallback at the end uses it.
  function describe(question: UpdatableQuestion, answer: string | number, version?: number): string {
    switch (question) {
      case Q.MaximumLossPerYear:
      case Q.InvestmentPercentageInDigitalAssets:
        // floatToPercent is given a fraction, so 20 goes in as 0.2.
        return floatToPercent(Number(answer) / 100);
      case Q.TotalNetAssets:
        return `${labelNetAssets(Number(answer))}${NO_BREAK_SPACE}${TOTAL_NET_ASSET_CURRENCY}`;
      case Q.TotalNetWorth:
        return amountWithCurrency(Number(answer), CurrencyCode.HKD, 0);
    }
    // Horizon, objective and trading experience have no short answers, so they go on to the
    // versioned text, as does an answer not in the list.
    const short = SHORT_ANSWERS[question]?.[answer];
    if (short) return t(short);
    const text = getVersionedQuestionAnswerTranslation(
      { question, answer, version: version ?? getProfileQuestionLatestVersion(question, flags) },
      flags,
    )?.answer;
    // The wording may be a text key, an object with the key in its title, or absent, which gives
    // 'investments.unknown'.
    return t(typeof text === 'object' && text ? text.title : (text ?? 'investments.unknown'));
  }

  // Only undefined counts as missing: 0 is described like any other amount.
  return (question: UpdatableQuestion, answer: string | number | undefined, version?: number) => ({
    keyTitle: t(`investments.profile.label.${question}`),
    value: answer === undefined ? t('investments.profile.label.missing') : describe(question, answer, version),
  });
}
