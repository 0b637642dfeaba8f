/*
 * Holds the English and Chinese texts of the document hub, the statement list and the application
 * summary, and adds their keys to the app's text type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The `statements` text serves both as a row in the hub and as the title of the list it opens, so
 * a change shows in both places. The application has a separate key for its summary title, though
 * the words are the same today. The note on contract notes names another part of the app, so it
 * has to follow if that is renamed.
 */
const texts = defineTexts({
  'investments.documentHub.title': { en: 'Investment documents', zh: '投資文件' },
  'investments.documentHub.statements': { en: 'Account statements', zh: '月結單' },
  'investments.documentHub.statements.description': { en: 'One for each month', zh: '每月一份' },
  'investments.documentHub.w8Ben': { en: 'Form W-8BEN', zh: 'W-8BEN 表格' },
  'investments.documentHub.w8Ben.description': { en: 'For the US tax authority', zh: '供美國稅務局之用' },
  'investments.documentHub.application': { en: 'Your application', zh: '開戶申請' },
  'investments.documentHub.application.description': {
    en: 'The answers you gave when you applied, with your details as they are today',
    zh: '你開戶時的答案，以及現時的個人資料',
  },
  'investments.documentHub.application.summary.title': { en: 'Your application', zh: '開戶申請' },
  'investments.documentHub.contractNotes.title': { en: 'Looking for a contract note?', zh: '想查閱成交單據？' },
  'investments.documentHub.contractNotes.description': {
    en: 'Each order has its own page under Activity, with its price and fees.',
    zh: '每項交易指示在「交易紀錄」均有專屬頁面，列明成交價及費用。',
  },
  'investments.documentHub.empty.title': { en: 'No statements yet', zh: '暫時沒有月結單' },
  'investments.documentHub.empty.description': {
    en: 'Your first one comes at the beginning of the month after your first transaction.',
    zh: '首次交易後的下月初，你便會收到首份月結單。',
  },
});

/**
 * Merges these keys into the shared `Texts` interface, so they are known to the compiler wherever
 * that type is used.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
