/*
 * Defines the English and Chinese texts of the rate views and adds their keys to the app's Texts
 * type. Components import it for its effect alone, which has the definitions run before they
 * render.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled by the caller, so they must stay the same in both languages and in
 * the call. thresholdValue arrives as currency and thousands, such as HKD 1, and the text adds the
 * K; rate arrives already formatted, such as 2.00%, so the text has no percent sign of its own.
 * The line break in the Chinese threshold label splits that heading over two lines.
 */
const texts = defineTexts({
  'accounts.deposit.td.rateTable.title': { en: 'Interest rates (p.a.)', zh: '年利率一覽' },
  'accounts.deposit.td.rateTable.open': { en: 'Compare all rates', zh: '比較所有利率' },
  'accounts.deposit.td.rateTable.tenor': { en: 'Term', zh: '存款期' },
  'accounts.deposit.td.rateTable.existingFund': { en: 'Existing funds', zh: '現有資金' },
  'accounts.deposit.td.rateTable.newFund': { en: 'New funds', zh: '新資金' },
  'accounts.deposit.td.rateTable.thresholdLabel': {
    en: 'New, from {thresholdValue}K',
    zh: '新資金達\n{thresholdValue}K',
  },
  'accounts.timeDeposit.rates.title': { en: 'Time deposit rates', zh: '定期存款利率' },
  'accounts.timeDeposit.rates.note': {
    en: 'Rates are per year and fixed for the whole term on the day you open the deposit. New-funds rates apply when your new funds cover the whole deposit.',
    zh: '以上均為年利率，於開立當日鎖定至到期。新資金須足以涵蓋整筆存款，方可享新資金利率。',
  },
  'accounts.timeDeposit.newFund.info.label': { en: 'Your new funds', zh: '你的新資金' },
  'accounts.timeDeposit.newFund.btn.addFunds': { en: 'Add money', zh: '存入款項' },
  'accounts.timeDeposit.newFund.btn.exchange': { en: 'Exchange', zh: '兌換' },
  'accounts.timeDepositV2.newFund.prompt.label': {
    en: 'Bring in money for a better rate',
    zh: '存入新資金，享更高利率',
  },
  'accounts.timeDepositV2.exchange.prompt.label': { en: 'Need more of this currency?', zh: '需要更多這種貨幣？' },
  'accounts.timeDeposit.newFund.drawer.title': { en: 'How new funds are counted', zh: '新資金如何計算' },
  'accounts.timeDeposit.newFund.drawer.description': {
    en: 'New funds are what came in from outside Kiv Bank in the last 30 days, less what has gone out in any currency or already earns a bonus. A loan from us doesn’t count, nor does spending it. New funds earn the higher rate when they cover the whole deposit.',
    zh: '新資金指過去 30 日從 Kiv Bank 以外存入的款項，扣除已轉出（不論貨幣）或已享優惠的部分。向我們借入及其後支出的貸款不計算在內。新資金足以涵蓋整筆存款時，即可享較高利率。',
  },
  'accounts.timeDeposit.newFund.drawer.referenceBalance': { en: 'Reference balance', zh: '參考結餘' },
  'accounts.timeDeposit.kivPlus.banner': {
    en: 'Your member bonus is in these rates',
    zh: '以下利率已包括會員額外利率',
  },
  'accounts.timeDeposit.kivPlus.drawer.title': { en: 'Your KivPlus bonus', zh: '你的 KivPlus 額外利率' },
  'accounts.timeDeposit.kivPlus.drawer.description': {
    en: 'As a member you earn an extra {rate} p.a. on time deposits that pay cash interest. Every rate that we show you already includes it.',
    zh: '作為會員，你的現金利息定期存款可享額外 {rate} 年利率。我們顯示的利率均已包括此額外利率。',
  },
});

/**
 * Merges the keys into the shared interface. They are derived from the object above, so a new text
 * needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
