/*
 * Holds the English and Chinese texts of the credit card and makes their keys known to the type
 * checker. The card's components import this module for its effect alone, so that the texts are
 * defined before they are looked up.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Several keys are put together at run time, and a search for the full key will not find their
 * use. The capitalised ones under `statement` are states of the bill, and `apply`, `applied` and
 * `documents` are results of `stepOf`. Each of those three has a short text for the tagline, plus
 * a title and a description for the detail.
 */
const texts = defineTexts({
  'dashboard.creditCard.name': { en: 'Credit', zh: '信貸' },
  'dashboard.creditCard.statement.NO_STATEMENT': { en: 'Nothing due', zh: '暫無款項到期' },
  'dashboard.creditCard.statement.PAID': { en: 'Statement paid', zh: '月結單已清還' },
  'dashboard.creditCard.statement.CARRIED': { en: 'Minimum paid', zh: '已付最低還款額' },
  'dashboard.creditCard.statement.due': { en: 'Due {date}', zh: '{date}到期' },
  'dashboard.creditCard.statement.OVERDUE': { en: 'Overdue', zh: '逾期未還' },
  'dashboard.creditCard.apply': { en: 'Apply now', zh: '立即申請' },
  'dashboard.creditCard.apply.title': { en: 'Spend now, repay at your pace', zh: '先消費，按自己步伐還款' },
  'dashboard.creditCard.apply.description': { en: 'A credit line for your card', zh: '為你的卡加設信貸額' },
  'dashboard.creditCard.applied': { en: 'In review', zh: '審批中' },
  'dashboard.creditCard.applied.title': { en: 'We’re looking at your application', zh: '我們正審批你的申請' },
  'dashboard.creditCard.applied.description': { en: 'See how it stands', zh: '查看申請進度' },
  'dashboard.creditCard.documents': { en: 'Documents needed', zh: '需提交文件' },
  'dashboard.creditCard.documents.title': { en: 'We need your documents', zh: '請提交你的文件' },
  'dashboard.creditCard.documents.description': { en: 'Upload them to go on', zh: '上載後即可繼續審批' },
  'dashboard.creditCard.available': { en: 'HKD left to spend', zh: 'HKD 可用信貸額' },
  'dashboard.creditCard.limit': { en: 'Limit: {limit}', zh: '信貸額：{limit}' },
  'dashboard.creditCard.error': { en: 'We couldn’t load your Kiv Credit', zh: '未能載入你的信貸資料' },
});

/**
 * Adds the keys to the shared `Texts` interface. It is derived from the object above, so a new
 * text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
