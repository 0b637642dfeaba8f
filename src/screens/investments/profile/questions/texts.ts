/*
 * Holds the English and Chinese wording of the investment profile's questions and answers, under
 * the keys by which other modules refer to it. Its run-time work is the single defineTexts call
 * made when the module loads; `texts` itself isn't exported and is used again only for its type.
 * That is why versionedTranslations imports the module without naming anything from it. There the
 * keys are grouped into versions of questions, and the hooks and composeQuestionItem pass them to
 * `t`.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * An answer's key ends in the answer's code, as in horizon.MEDIUM, but versionedTranslations
 * spells out each pairing, so a new answer needs an entry there as well. `updateTitle` is the
 * wording for a customer who changes an earlier answer. The objective's answers have a second text
 * under `.description`. The horizon has two sets of answers: SHORT, MEDIUM and LONG belong to
 * version 1, the other four to version 2. Both are needed, since MEDIUM spans UP_TO_3_YEARS and
 * UP_TO_5_YEARS and can't be shown as either.
 */
const texts = defineTexts({
  'investments.profile.question.outgrown': { en: 'You’ve told us more than this before', zh: '低於你先前的答案' },
  'investments.profile.question.change.restricted': {
    en: 'You can only raise this answer, and only 30 days after you last changed it. If it isn’t right, please contact us.',
    zh: '你只可提高這項答案，並須於上次更改 30 日後方可再更改。如有錯誤，請聯絡我們。',
  },
  'investments.profile.question.choose': { en: 'Please choose', zh: '請選擇' },

  'investments.profile.question.education.title': { en: 'What is your highest education?', zh: '你的最高學歷是？' },
  'investments.profile.question.education.updateTitle': {
    en: 'What is your highest education now?',
    zh: '你現時的最高學歷是？',
  },
  'investments.profile.question.education.placeholder': { en: 'Highest education', zh: '最高學歷' },
  'investments.profile.question.education.SECONDARY_OR_ABOVE': { en: 'Secondary school or above', zh: '中學或以上' },
  'investments.profile.question.education.PRIMARY_OR_BELOW': { en: 'Primary school or below', zh: '小學或以下' },

  'investments.profile.question.experience.title': {
    en: 'How long have you traded stocks, funds or other securities?',
    zh: '你有多少年買賣股票、基金或其他證券的經驗？',
  },
  'investments.profile.question.experience.updateTitle': {
    en: 'How long have you been trading securities now?',
    zh: '你現時有多少年買賣證券的經驗？',
  },
  'investments.profile.question.experience.placeholder': { en: 'Trading experience', zh: '證券買賣經驗' },
  'investments.profile.question.experience.MORE_THAN_1_YEAR': { en: 'More than a year', zh: '一年以上' },
  'investments.profile.question.experience.LESS_THAN_1_YEAR': { en: 'Up to a year', zh: '一年或以下' },
  'investments.profile.question.experience.NONE': { en: 'None yet', zh: '沒有經驗' },

  'investments.profile.question.objective.title': {
    en: 'What do you want from your investments?',
    zh: '你的投資目標是？',
  },
  'investments.profile.question.objective.updateTitle': {
    en: 'What do you want from your investments now?',
    zh: '你現時的投資目標是？',
  },
  'investments.profile.question.objective.GROW_MY_CAPITAL': { en: 'Grow my money', zh: '資本增值' },
  'investments.profile.question.objective.GROW_MY_CAPITAL.description': {
    en: 'I accept ups and downs for a higher return.',
    zh: '我願意承受價格波動，爭取較高回報。',
  },
  'investments.profile.question.objective.PRESERVE_CAPITAL': { en: 'Keep its value', zh: '保值' },
  'investments.profile.question.objective.PRESERVE_CAPITAL.description': {
    en: 'I accept a small loss for a steady return.',
    zh: '我願意承受輕微虧損，換取較穩定的回報。',
  },
  'investments.profile.question.objective.PRESERVE_CAPITAL_WITH_NO_LOSS': {
    en: 'Never lose any of it',
    zh: '保本，不接受任何虧損',
  },
  'investments.profile.question.objective.PRESERVE_CAPITAL_WITH_NO_LOSS.description': {
    en: 'No investment can promise this, so none will suit you.',
    zh: '沒有投資產品可保證不虧損，因此並無適合你的產品。',
  },

  'investments.profile.question.liquidity.title': {
    en: 'Could you do without the money that you invest?',
    zh: '你用作投資的資金，是否暫時毋須動用？',
  },
  'investments.profile.question.liquidity.updateTitle': {
    en: 'Could you do without the money that you invest, as things are now?',
    zh: '按現時情況，你用作投資的資金是否暫時毋須動用？',
  },
  'investments.profile.question.liquidity.YES': {
    en: 'Yes. I also have savings for at least six months of expenses.',
    zh: '是。我另有足夠應付最少六個月開支的儲蓄。',
  },
  'investments.profile.question.liquidity.NO': {
    en: 'No. I may need it for everyday expenses.',
    zh: '否。我可能需要動用這筆資金應付日常開支。',
  },

  'investments.profile.question.horizon.title': {
    en: 'How long do you plan to stay invested?',
    zh: '你打算投資多久？',
  },
  'investments.profile.question.horizon.updateTitle': {
    en: 'How long do you plan to stay invested from now on?',
    zh: '由現在起，你打算投資多久？',
  },
  'investments.profile.question.horizon.SHORT': { en: 'Less than a year', zh: '少於一年' },
  'investments.profile.question.horizon.MEDIUM': { en: '1 to 5 years', zh: '一至五年' },
  'investments.profile.question.horizon.LONG': { en: 'More than 5 years', zh: '五年以上' },
  'investments.profile.question.horizon.UP_TO_1_YEAR': { en: 'Up to 1 year', zh: '一年或以下' },
  'investments.profile.question.horizon.UP_TO_3_YEARS': { en: 'Over 1 and up to 3 years', zh: '一年以上至三年' },
  'investments.profile.question.horizon.UP_TO_5_YEARS': { en: 'Over 3 and up to 5 years', zh: '三年以上至五年' },
  'investments.profile.question.horizon.OVER_5_YEARS': { en: 'More than 5 years', zh: '五年以上' },

  'investments.profile.question.funds.title': {
    en: 'How well do you know investment funds?',
    zh: '你對投資基金有多了解？',
  },
  'investments.profile.question.funds.updateTitle': {
    en: 'How well do you know investment funds now?',
    zh: '你現時對投資基金有多了解？',
  },
  'investments.profile.question.funds.EXPERIENCE': {
    en: 'I have bought funds in the past three years',
    zh: '我在過去三年曾買入基金',
  },
  'investments.profile.question.funds.KNOWLEDGE': {
    en: 'I have taken a course or worked with funds',
    zh: '我曾修讀相關課程或從事相關工作',
  },
  'investments.profile.question.funds.NONE': { en: 'Neither of these', zh: '以上皆不是' },

  'investments.profile.question.maximumLoss.title': {
    en: 'How much of a loss in a year can you accept on your investments?',
    zh: '你的投資在一年內最多可承受多少虧損？',
  },
  'investments.profile.question.maximumLoss.updateTitle': {
    en: 'How much of a loss in a year can you accept now?',
    zh: '你現時在一年內最多可承受多少虧損？',
  },
  'investments.profile.question.netAssets.title': {
    en: 'What are your net assets, not counting your home?',
    zh: '除自住物業外，你的淨資產有多少？',
  },
  'investments.profile.question.netAssets.updateTitle': {
    en: 'What are your net assets now, not counting your home?',
    zh: '除自住物業外，你現時的淨資產有多少？',
  },
  'investments.profile.question.netWorth.title': { en: 'What is your total net worth?', zh: '你的總資產淨值是多少？' },
  'investments.profile.question.netWorth.updateTitle': {
    en: 'What is your total net worth now?',
    zh: '你現時的總資產淨值是多少？',
  },
  'investments.profile.question.digitalAssets.title': {
    en: 'How much of what you own is in virtual assets outside Kiv?',
    zh: '你在 Kiv 以外持有的虛擬資產，佔你的總資產多少？',
  },
  'investments.profile.question.digitalAssets.updateTitle': {
    en: 'How much of what you own is in virtual assets outside Kiv now?',
    zh: '你現時在 Kiv 以外持有的虛擬資產，佔你的總資產多少？',
  },
  'investments.profile.question.employer.title': {
    en: 'Do you work for a company that the Securities and Futures Commission has licensed or registered?',
    zh: '你是否受僱於證監會持牌法團或註冊機構？',
  },
  'investments.profile.question.employer.updateTitle': {
    en: 'Do you now work for a company that the Securities and Futures Commission has licensed or registered?',
    zh: '你現時是否受僱於證監會持牌法團或註冊機構？',
  },
});

/**
 * Declaration merging adds the keys above to the shared Texts interface, for the type checker
 * only. It emits no code, so it doesn't replace the import that runs defineTexts: a key can pass
 * the type check in a module that never loads the wording itself.
 */
declare module '#/core/texts/defineTexts' {
  // Taking the type from `texts` keeps the interface in step with the object: a key added or
  // removed above changes it without an edit here. The body stays empty because TextsOf supplies
  // the members.
  interface Texts extends TextsOf<typeof texts> {}
}
