/*
 * Holds the short wording for a summary row of question and answer, in English and Chinese.
 * useAnswerText imports the module for its effect alone and picks entries by key: the question's
 * label as the row's title, and a short answer where one exists.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A question's key must end in its enum value, because useAnswerText builds the key from that, so
 * a new updatable question needs a label here. Keys with an answer at the end are the ones
 * SHORT_ANSWERS points to.
 */
const texts = defineTexts({
  'investments.profile.label.EDUCATION_BACKGROUND': { en: 'Education', zh: '學歷' },
  'investments.profile.label.EDUCATION_BACKGROUND.SECONDARY_OR_ABOVE': { en: 'Secondary or above', zh: '中學或以上' },
  'investments.profile.label.EDUCATION_BACKGROUND.PRIMARY_OR_BELOW': { en: 'Primary or below', zh: '小學或以下' },
  'investments.profile.label.INVESTMENT_EXPERIENCE_IN_SECURITIES_TRADING': {
    en: 'Trading experience',
    zh: '證券買賣經驗',
  },
  'investments.profile.label.INVESTMENT_OBJECTIVE': { en: 'Objective', zh: '投資目標' },
  'investments.profile.label.INVESTMENT_HORIZON': { en: 'Time horizon', zh: '投資年期' },
  'investments.profile.label.LIQUIDITY': { en: 'Other savings', zh: '其他儲蓄' },
  'investments.profile.label.LIQUIDITY.YES': { en: 'Six months or more', zh: '足夠六個月或以上' },
  'investments.profile.label.LIQUIDITY.NO': { en: 'Less than six months', zh: '不足六個月' },
  'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE': { en: 'Knowledge of funds', zh: '基金知識及經驗' },
  'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.EXPERIENCE': { en: 'Has bought funds', zh: '曾買入基金' },
  'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.KNOWLEDGE': { en: 'Has studied them', zh: '具相關知識' },
  'investments.profile.label.MF_KNOWLEDGE_AND_EXPERIENCE.NONE': { en: 'None', zh: '沒有' },
  'investments.profile.label.TOTAL_NET_ASSETS': { en: 'Net assets without home', zh: '淨資產（不計自住物業）' },
  'investments.profile.label.TOTAL_NET_WORTH': { en: 'Net worth', zh: '總資產淨值' },
  'investments.profile.label.INVESTMENT_PERCENTAGE_IN_DIGITAL_ASSETS': {
    en: 'Virtual assets outside Kiv',
    zh: 'Kiv 以外的虛擬資產',
  },
  'investments.profile.label.MAXIMUM_LOSS_PER_YEAR': { en: 'Accepted loss a year', zh: '每年可承受虧損' },
  'investments.profile.label.missing': { en: 'Not answered yet', zh: '尚未回答' },
  'investments.profile.label.outdated': { en: 'Please answer again', zh: '請重新回答' },
});

/**
 * Merges the keys into the shared Texts interface, so the type checker knows them.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
