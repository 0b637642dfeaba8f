/*
 * Holds the loan card's English and Chinese wording and adds its keys to the shared Texts type.
 * Most keys end in the name of a card entry, because the components build them from it. Offers
 * differ: their taglines, and the longer notes ending in "expand", go by the origin of the offer.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The taglines place {amount} inside the sentence, so 20,000 reads "Up to 20,000 HKD more". Most
 * detail texts follow a figure that the card draws itself, so they start with the currency. A new
 * entry needs a tagline, a detail text and a note. Error does without the note, since the detail
 * returns before asking for it, and LoanOffer takes its tagline and note from the origin keys.
 */
const texts = defineTexts({
  'lending.dashboard.loan.name': { en: 'Loans', zh: '貸款' },
  'lending.dashboard.loan.tagline.salesLoanOffer': { en: 'An offer for you', zh: '為你而設的貸款' },
  'lending.dashboard.loan.tagline.salesLoanOffer.expand': {
    en: 'A loan set aside for you. See what it would cost',
    zh: '為你預留的貸款，可先查看還款額',
  },
  'lending.dashboard.loan.tagline.dropOffLoanOffer': { en: 'Finish your loan', zh: '繼續申請貸款' },
  'lending.dashboard.loan.tagline.dropOffLoanOffer.expand': {
    en: 'Your loan is still here. Pick up where you left off',
    zh: '你的貸款申請仍然保留，隨時可以繼續',
  },
  'lending.dashboard.loan.tagline.loanOffer': { en: 'We have another offer', zh: '我們有另一方案' },
  'lending.dashboard.loan.tagline.loanOffer.expand': {
    en: 'We couldn’t grant the first amount, but this one is yours',
    zh: '未能批出原本金額，但可為你提供這個方案',
  },

  'lending.dashboard.loan.tagline.Topup': { en: 'Up to {amount} HKD more', zh: '最多可加借 {amount} HKD' },
  'lending.dashboard.loan.tagline.CashLoan': { en: 'Up to {amount} HKD', zh: '最多可借 {amount} HKD' },
  'lending.dashboard.loan.tagline.MonthlyInstalment': { en: '{amount} HKD a month', zh: '每月 {amount} HKD' },
  'lending.dashboard.loan.tagline.LoanApplication': { en: 'Application under way', zh: '申請處理中' },
  'lending.dashboard.loan.tagline.Ineligible': { en: 'No new loan for now', zh: '暫未能新增貸款' },
  'lending.dashboard.loan.tagline.Error': { en: 'Not loaded', zh: '未能載入' },

  'lending.dashboard.loan.detail.Topup': { en: 'HKD more with a top-up', zh: 'HKD 可加借' },
  'lending.dashboard.loan.detail.Topup.note': {
    en: 'Your loans cost {monthly} HKD a month now',
    zh: '你現時每月還款 {monthly} HKD',
  },
  'lending.dashboard.loan.detail.CashLoan': { en: 'HKD available to borrow', zh: 'HKD 可借' },
  'lending.dashboard.loan.detail.CashLoan.note': { en: 'See your rate before you apply', zh: '申請前可先查看利率' },
  'lending.dashboard.loan.detail.MonthlyInstalment': { en: 'HKD a month', zh: 'HKD 每月還款' },
  'lending.dashboard.loan.detail.MonthlyInstalment.note': { en: 'For all your loans together', zh: '所有貸款合計' },
  'lending.dashboard.loan.detail.LoanApplication': { en: 'HKD applied for', zh: 'HKD 申請金額' },
  'lending.dashboard.loan.detail.LoanApplication.note': { en: 'See how it stands', zh: '查看申請進度' },
  'lending.dashboard.loan.detail.LoanOffer': { en: 'HKD on offer', zh: 'HKD 貸款金額' },
  'lending.dashboard.loan.detail.Ineligible': {
    en: 'We can’t offer you a new loan right now',
    zh: '我們暫時未能為你提供新貸款',
  },
  'lending.dashboard.loan.detail.Ineligible.note': { en: 'See what else you can do', zh: '看看其他選擇' },
  'lending.dashboard.loan.detail.Error': { en: 'We couldn’t load your loans', zh: '未能載入你的貸款' },
});

declare module '#/core/texts/defineTexts' {
  // The keys are derived from the object above, so a text added there joins the type without an
  // edit here.
  interface Texts extends TextsOf<typeof texts> {}
}
