/*
 * Defines the wording of the FAQ pages in English and Chinese; screens import it for its side
 * effect.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The retry label also serves the chat error note in HelpCentreScreenV2, so its wording should not
 * mention questions.
 */
const texts = defineTexts({
  'faqs.home.title': { en: 'FAQs', zh: '常見問題' },
  'faqs.related': { en: 'Related questions', zh: '相關問題' },
  'faqs.empty.title': { en: 'No answers to show', zh: '暫時未能顯示答案' },
  'faqs.empty.description': { en: 'Check your connection, or look again later.', zh: '請檢查網絡連線，或稍後再試。' },
  'faqs.empty.retry': { en: 'Try again', zh: '再試一次' },
  'faqs.topic.about': { en: 'About Kiv', zh: '關於 Kiv' },
  'faqs.topic.accounts': { en: 'Accounts and savings', zh: '戶口及儲蓄' },
  'faqs.topic.payments': { en: 'Transfers and payments', zh: '轉賬及付款' },
  'faqs.topic.cards': { en: 'Kiv card', zh: 'Kiv 卡' },
  'faqs.topic.lending': { en: 'Credit and loans', zh: '信貸及貸款' },
  'faqs.topic.investment': { en: 'Investing and insurance', zh: '投資及保險' },
  'faqs.topic.rewards': { en: 'Rewards and KivPlus', zh: '獎賞及 KivPlus' },
  'faqs.topic.security': { en: 'Security and privacy', zh: '保安及私隱' },
  'faqs.hotline.heading': { en: 'Need more help?', zh: '需要更多協助？' },
  'faqs.hotline.description': { en: 'Call us at any hour, every day', zh: '24 小時熱線，全年無休' },
});

/**
 * The keys are derived from the object above, so adding or removing an entry changes Texts too,
 * with no second list to maintain.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
