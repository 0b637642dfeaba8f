/*
 * Defines the English and Chinese texts of the challenges and their hints, and adds their keys to
 * the shared Texts type. Screens import it for its side effect alone, without using a value from
 * it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The hint drawer builds its keys at run time from SPENDING or NEW_FUND, so searching for a full
 * key won't find that use.
 */
const texts = defineTexts({
  'discover.mgm.challenge.SPENDING.title': {
    en: 'They spend more: {amount} for you',
    zh: '朋友簽賬更多：你多得 {amount}',
  },
  'discover.mgm.challenge.NEW_FUND.title': {
    en: 'They save with us: {amount} for you',
    zh: '朋友存款達標：你多得 {amount}',
  },
  'discover.mgm.challenges.title': { en: 'What each friend earns you', zh: '每位朋友可為你賺取' },
  'discover.mgm.challenge.onDay': { en: 'On day {days}', zh: '開戶後第 {days} 日' },
  'discover.mgm.hint.open': { en: 'What counts', zh: '計算方法' },
  'discover.mgm.hint.SPENDING.title': { en: 'What counts as spending', zh: '簽賬計算方法' },
  'discover.mgm.hint.SPENDING.text': {
    en: 'Purchases in shops and online with the Kiv card, less refunds. Cash withdrawals, transfers, bills and fees don’t count.',
    zh: '以 Kiv 卡在實體店及網上簽賬並扣除退款後的金額。提款、轉賬、繳費及收費不計算在內。',
  },
  'discover.mgm.hint.NEW_FUND.title': { en: 'What counts as savings', zh: '存款計算方法' },
  'discover.mgm.hint.NEW_FUND.text': {
    en: 'All deposits of your friend on the day that the challenge names, in Hong Kong dollars. Investments and shared accounts don’t count.',
    zh: '朋友於任務指定日期的總存款，以港元計算，不包括投資及共享戶口。',
  },
});

/**
 * Interfaces merge, so these keys join those of other modules without a change to the core.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
