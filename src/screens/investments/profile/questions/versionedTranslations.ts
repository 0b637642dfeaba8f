/*
 * Keeps the texts and answers of the profile questions by version, and tells which versions may be
 * asked under the current flags. Stored answers are read against EVERY_VERSION, while
 * getProfileQuestionsVersionedTranslationMap and getProfileQuestionLatestVersion describe what is
 * asked now. Both maps share QUESTIONS and differ only in the horizon and the maximum loss, whose
 * second versions depend on a flag. A version carries no number of its own: it is its place in the
 * list, counted from 1.
 */
import type { FeatureFlags } from '#/core/flags/FeatureFlags';
import { isCustomerFeatureFlagEnabled } from '#/core/flags/isCustomerFeatureFlagEnabled';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import './texts';

/**
 * Adds the two flag names that decide the versions below to the shared interface; as a declaration
 * of types, it switches nothing on.
 */
declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    invest_crypto: true;
    invest_single_fund_trading: true;
  }
}

/**
 * The objective's answers use the pair, which resolveTitleAndDescription reads; resolveTitle reads
 * only the plain key.
 */
export type AnswerText = TextKey | { title: TextKey; description: TextKey };

/** One version of a question, with its own texts and answers. */
export type QuestionVersion = {
  title: TextKey;
  updateTitle: TextKey;
  placeholder: TextKey;
  restrictedInfo: TextKey;
  /** By answer. A question that is answered with a number has none. */
  answers?: Readonly<Record<string, AnswerText>>;
};

/**
 * Questions are optional here because some, such as Unknown, have no texts, so a lookup has to
 * allow for undefined.
 */
type VersionedTranslationMap = { readonly [Question in Q]?: readonly QuestionVersion[] };

/**
 * The defaults come before the spread, so education and experience keep their own placeholders.
 * `restrictedInfo` isn't among the accepted texts, which gives every question the same one.
 */
const entry = (
  texts: Pick<QuestionVersion, 'title' | 'updateTitle' | 'answers'> & { placeholder?: TextKey },
): QuestionVersion => ({
  placeholder: 'investments.profile.question.choose',
  restrictedInfo: 'investments.profile.question.change.restricted',
  ...texts,
});

/**
 * `as const` keeps the keys as literal types; widened to plain strings they wouldn't fit TextKey.
 */
const horizon = {
  title: 'investments.profile.question.horizon.title',
  updateTitle: 'investments.profile.question.horizon.updateTitle',
} as const;

const HORIZON = entry({
  ...horizon,
  answers: {
    SHORT: 'investments.profile.question.horizon.SHORT',
    MEDIUM: 'investments.profile.question.horizon.MEDIUM',
    LONG: 'investments.profile.question.horizon.LONG',
  },
});

/**
 * Version 2, with bands that don't overlap: exactly three years falls in UP_TO_3_YEARS, since the
 * next band starts over 3. None of its codes occurs in version 1, so a stored answer must be read
 * with its own version.
 */
const HORIZON_FOR_FUNDS = entry({
  ...horizon,
  answers: {
    UP_TO_1_YEAR: 'investments.profile.question.horizon.UP_TO_1_YEAR',
    UP_TO_3_YEARS: 'investments.profile.question.horizon.UP_TO_3_YEARS',
    UP_TO_5_YEARS: 'investments.profile.question.horizon.UP_TO_5_YEARS',
    OVER_5_YEARS: 'investments.profile.question.horizon.OVER_5_YEARS',
  },
});

/**
 * Has no answers, since the loss is given as a number. The same object serves as versions 1 and 2:
 * the wording is equal, but the version number still tells the two apart.
 */
const MAXIMUM_LOSS = entry({
  title: 'investments.profile.question.maximumLoss.title',
  updateTitle: 'investments.profile.question.maximumLoss.updateTitle',
});

/**
 * Each list starts at version 1, so a new version goes at the end; putting it first would show
 * stored answers with the wrong texts. The horizon and the maximum loss are left out because the
 * number of their versions varies.
 */
const QUESTIONS: VersionedTranslationMap = {
  [Q.EducationBackground]: [
    entry({
      title: 'investments.profile.question.education.title',
      updateTitle: 'investments.profile.question.education.updateTitle',
      placeholder: 'investments.profile.question.education.placeholder',
      answers: {
        SECONDARY_OR_ABOVE: 'investments.profile.question.education.SECONDARY_OR_ABOVE',
        PRIMARY_OR_BELOW: 'investments.profile.question.education.PRIMARY_OR_BELOW',
      },
    }),
  ],
  [Q.InvestmentExperienceInSecuritiesTrading]: [
    entry({
      title: 'investments.profile.question.experience.title',
      updateTitle: 'investments.profile.question.experience.updateTitle',
      placeholder: 'investments.profile.question.experience.placeholder',
      answers: {
        MORE_THAN_1_YEAR: 'investments.profile.question.experience.MORE_THAN_1_YEAR',
        LESS_THAN_1_YEAR: 'investments.profile.question.experience.LESS_THAN_1_YEAR',
        NONE: 'investments.profile.question.experience.NONE',
      },
    }),
  ],
  [Q.InvestmentObjective]: [
    entry({
      title: 'investments.profile.question.objective.title',
      updateTitle: 'investments.profile.question.objective.updateTitle',
      answers: {
        GROW_MY_CAPITAL: {
          title: 'investments.profile.question.objective.GROW_MY_CAPITAL',
          description: 'investments.profile.question.objective.GROW_MY_CAPITAL.description',
        },
        PRESERVE_CAPITAL: {
          title: 'investments.profile.question.objective.PRESERVE_CAPITAL',
          description: 'investments.profile.question.objective.PRESERVE_CAPITAL.description',
        },
        PRESERVE_CAPITAL_WITH_NO_LOSS: {
          title: 'investments.profile.question.objective.PRESERVE_CAPITAL_WITH_NO_LOSS',
          description: 'investments.profile.question.objective.PRESERVE_CAPITAL_WITH_NO_LOSS.description',
        },
      },
    }),
  ],
  [Q.Liquidity]: [
    entry({
      title: 'investments.profile.question.liquidity.title',
      updateTitle: 'investments.profile.question.liquidity.updateTitle',
      answers: {
        YES: 'investments.profile.question.liquidity.YES',
        NO: 'investments.profile.question.liquidity.NO',
      },
    }),
  ],
  [Q.MfKnowledgeAndExperience]: [
    entry({
      title: 'investments.profile.question.funds.title',
      updateTitle: 'investments.profile.question.funds.updateTitle',
      answers: {
        EXPERIENCE: 'investments.profile.question.funds.EXPERIENCE',
        KNOWLEDGE: 'investments.profile.question.funds.KNOWLEDGE',
        NONE: 'investments.profile.question.funds.NONE',
      },
    }),
  ],
  [Q.TotalNetAssets]: [
    entry({
      title: 'investments.profile.question.netAssets.title',
      updateTitle: 'investments.profile.question.netAssets.updateTitle',
    }),
  ],
  [Q.TotalNetWorth]: [
    entry({
      title: 'investments.profile.question.netWorth.title',
      updateTitle: 'investments.profile.question.netWorth.updateTitle',
    }),
  ],
  [Q.InvestmentPercentageInDigitalAssets]: [
    entry({
      title: 'investments.profile.question.digitalAssets.title',
      updateTitle: 'investments.profile.question.digitalAssets.updateTitle',
    }),
  ],
  [Q.SfcRegisteredEmployerOrLicensedInstitution]: [
    entry({
      title: 'investments.profile.question.employer.title',
      updateTitle: 'investments.profile.question.employer.updateTitle',
      answers: { YES: 'common.cta.yes', NO: 'common.cta.no' },
    }),
  ],
};

/** Also those that a flag has switched off, since customers have answered them. */
export const EVERY_VERSION: VersionedTranslationMap = {
  ...QUESTIONS,
  [Q.InvestmentHorizon]: [HORIZON, HORIZON_FOR_FUNDS],
  [Q.MaximumLossPerYear]: [MAXIMUM_LOSS, MAXIMUM_LOSS],
};

/** What may be asked today. Single funds and virtual assets ask for more than the first investors were asked. */
export function getProfileQuestionsVersionedTranslationMap(flags: FeatureFlags | null): VersionedTranslationMap {
  // Each list below must be the start of the one in EVERY_VERSION, in the same order, because a
  // version number taken from its length is then looked up there. Null flags leave the horizon at
  // version 1.
  const isEnabled = isCustomerFeatureFlagEnabled(flags);
  return {
    ...QUESTIONS,
    [Q.InvestmentHorizon]: isEnabled('invest_single_fund_trading') ? [HORIZON, HORIZON_FOR_FUNDS] : [HORIZON],
    [Q.MaximumLossPerYear]: isEnabled('invest_crypto') ? [MAXIMUM_LOSS, MAXIMUM_LOSS] : [MAXIMUM_LOSS],
  };
}

/**
 * The length of the list is the number of its last version. Unknown gives 0, which the lookup of
 * texts rejects without a warning. Another question without texts, such as
 * SourceOfFundsConfirmation, counts as version 1.
 */
export const getProfileQuestionLatestVersion = (question: Q, flags: FeatureFlags | null): number =>
  question === Q.Unknown ? 0 : (getProfileQuestionsVersionedTranslationMap(flags)[question]?.length ?? 1);
