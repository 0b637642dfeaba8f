/*
 * Holds the English and Chinese wording for the earnings pages, the unlimited cashback page and
 * its intro. Calling `defineTexts` happens when the module loads, so screens import it for that
 * effect alone and then look the texts up by key. The module declaration at the end adds the same
 * keys to the shared `Texts` type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller and must be spelt the same in both languages. The
 * percent sign is part of the text, so rates are passed as plain numbers: a `rate` of 2 reads
 * "2%". The `unlimitedIntro` keys for rate, limit and balance are assembled from those names by
 * the intro screen, so a search for the full key finds no use. Some sentences say in words that
 * cashback doubles; that wording does not follow the rate constants and has to be changed by hand
 * with them.
 */
const texts = defineTexts({
  'cards.earnings.cashback.title': { en: 'Cashback earned', zh: '已賺取現金回贈' },
  'cards.earnings.cashRewards.title': { en: 'Cash rewards earned', zh: '已賺取現金獎賞' },
  'cards.earnings.zephyr.title': { en: 'Miles earned', zh: '已賺取里數' },
  'cards.earnings.empty': { en: 'Nothing earned in this month.', zh: '此月份未有賺取獎賞。' },

  'cards.cvp.unlimited.title': { en: 'Your cashback', zh: '你的現金回贈' },
  'cards.cvp.unlimited.unlocked.title': { en: 'Unlimited cashback is yours', zh: '你已解鎖無上限回贈' },
  'cards.cvp.unlimited.unlocked.description': {
    en: 'You keep {threshold} or more in savings, so every purchase earns {rate}% without a monthly limit.',
    zh: '你的存款已達 {threshold}，每次簽賬均享 {rate}% 回贈，不設每月上限。',
  },
  'cards.cvp.unlimited.locked.title': { en: '{target} to unlimited cashback', zh: '尚差 {target}\n即享無上限回贈' },
  'cards.cvp.unlimited.locked.description': {
    en: 'You have {total} in savings. From {threshold}, your cashback doubles and its monthly limit ends.',
    zh: '你的存款為 {total}。達到 {threshold}，回贈即加倍，並取消每月上限。',
  },
  'cards.cvp.unlimited.zephyr.title': { en: 'Your card earns miles', zh: '你的卡正賺取里數' },
  'cards.cvp.unlimited.zephyr.description': {
    en: 'Change to cashback whenever you like.',
    zh: '你可隨時改為賺取現金回贈。',
  },
  'cards.cvp.unlimited.addMoney': { en: 'Add money', zh: '存入款項' },
  'cards.cvp.unlimited.fps': { en: 'Transfer by FPS from another bank', zh: '以轉數快從其他銀行轉入' },
  'cards.cvp.unlimited.fps.description': {
    en: 'Use these details in your other bank’s app. The money counts as soon as it arrives.',
    zh: '請在其他銀行的應用程式輸入以下資料，款項到賬後即時計算在內。',
  },
  'cards.cvp.unlimited.merchants': { en: 'Where cashback counts', zh: '回贈商戶' },
  'cards.cvp.unlimited.how': { en: 'What counts as my balance?', zh: '哪些結餘計算在內？' },
  'cards.cvp.unlimited.how.text': {
    en: 'All your savings with us, in every currency: your main account, goals, time deposits and locked money. Investments and shared accounts don’t count.',
    zh: '你在本行的所有存款，不論貨幣：包括主要戶口、儲蓄目標、定期存款及鎖定資金。投資及共享戶口不計算在內。',
  },

  'cards.cvp.unlimitedIntro.rate.title': { en: 'Cashback, doubled', zh: '現金回贈加倍' },
  'cards.cvp.unlimitedIntro.rate.description': {
    en: 'Earn {rate}% on every purchase in place of {originalRate}%.',
    zh: '每次簽賬享 {rate}% 回贈，而非 {originalRate}%。',
  },
  'cards.cvp.unlimitedIntro.limit.title': { en: 'No monthly limit', zh: '不設每月上限' },
  'cards.cvp.unlimitedIntro.limit.description': {
    en: 'However much you spend, it all counts.',
    zh: '簽得多，賺得多。',
  },
  'cards.cvp.unlimitedIntro.balance.title': { en: 'Your savings unlock it', zh: '存款達標即可解鎖' },
  'cards.cvp.unlimitedIntro.balance.description': {
    en: 'Nothing to sign up for. It starts with the balance, and ends with it.',
    zh: '毋須登記。存款達標即時生效，低於要求則恢復原有回贈。',
  },
  'cards.cvp.unlimitedIntro.cta': { en: 'See where I stand', zh: '查看我的進度' },
  'cards.cvp.unlimitedIntro.open': { en: 'About unlimited cashback', zh: '認識無上限回贈' },
});

/**
 * Merges this file's keys into the shared interface, so they are derived from the object above and
 * need no second list.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
