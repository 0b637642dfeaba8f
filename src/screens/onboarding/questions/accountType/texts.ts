/*
 * Holds the wording for the choice of account in English and Chinese: both products with their
 * benefits, and the small print for credit. Its keys join the shared Texts interface through the
 * declaration at the end.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Disclaimer joins the moreInfo pieces and the link texts without separators, so the English
 * pieces carry their own spaces: "read the " is followed by "Key Facts Statement", " and the " and
 * "Kiv Credit terms". Trimming them would run the words together. The Chinese pieces need no
 * spaces.
 */
const texts = defineTexts({
  'onboarding.selectProduct.title': { en: 'What would you like to open?', zh: '你想開立哪種戶口？' },
  'onboarding.selectProduct.description': {
    en: 'Both come with a Kiv card, and neither has a monthly fee.',
    zh: '兩者均附設 Kiv 卡，而且不設月費。',
  },
  'onboarding.selectProduct.bank.title': { en: 'Bank account', zh: '銀行戶口' },
  'onboarding.selectProduct.bank.interest': {
    en: 'Interest on every dollar, with no minimum balance',
    zh: '每一元都賺取利息，不設最低結餘',
  },
  'onboarding.selectProduct.bank.transfers': { en: 'Instant local transfers, day and night', zh: '全天候即時本地轉賬' },
  'onboarding.selectProduct.bank.currencies': { en: 'Hold and exchange foreign currencies', zh: '持有及兌換多種外幣' },
  'onboarding.selectProduct.credit.title': { en: 'Bank account with Kiv Credit', zh: '銀行戶口連 Kiv 信貸' },
  'onboarding.selectProduct.credit.account': { en: 'Everything in the bank account', zh: '包含銀行戶口所有功能' },
  'onboarding.selectProduct.credit.card': { en: 'Debit and credit on one card', zh: '一卡兼備扣賬及信貸功能' },
  'onboarding.selectProduct.credit.instalments': {
    en: 'Split big purchases into monthly instalments',
    zh: '大額消費可分期還款',
  },
  'onboarding.selectProduct.credit.rejectionDisclaimer': {
    en: 'If we can’t offer you credit, we’ll still go on with your bank account.',
    zh: '即使信貸申請未獲批核，我們仍會繼續處理你的開戶申請。',
  },
  'onboarding.selectProduct.credit.moreInfo.part1': {
    en: 'Before you apply, please read the ',
    zh: '申請前，請先細閱',
  },
  'onboarding.selectProduct.credit.keyFactStatement': { en: 'Key Facts Statement', zh: '產品資料概要' },
  'onboarding.selectProduct.credit.moreInfo.part2': { en: ' and the ', zh: '及' },
  'onboarding.selectProduct.credit.creditCardTerms': { en: 'Kiv Credit terms', zh: 'Kiv 信貸條款' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
