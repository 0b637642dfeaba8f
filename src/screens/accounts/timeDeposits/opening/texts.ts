/*
 * Defines the English and Chinese wording of the opening flow, from the form to the opened
 * deposit, and adds its keys to the app's text types. Screens import the module for its side
 * effect alone, so that the texts are defined before a render looks them up through `t`. Callers
 * pass the values for the placeholders in braces, so the names must stay the same in both
 * languages and at the call.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Sentences are kept whole because word order differs: the `opening.earning` text has {date} last
 * in English and first in Chinese. Some keys are not written out where they are used.
 * `UndecidedOpening` builds its title and description keys from `kind`, so a search for the full
 * key can miss a use.
 */
const texts = defineTexts({
  'accounts.timeDeposit.review.terms': { en: 'Time deposit terms', zh: '定期存款條款' },
  'accounts.timeDeposit.opening.title': { en: 'Time deposit', zh: '定期存款' },
  'accounts.timeDeposit.opening.banner.cash': { en: 'Up to {rate} p.a. on new funds', zh: '新資金年利率高達 {rate}' },
  'accounts.timeDeposit.opening.banner.zephyr': { en: 'Turn your savings into flights', zh: '儲蓄也能賺機票' },
  'accounts.timeDeposit.opening.amount': { en: 'Deposit amount', zh: '存款金額' },
  'accounts.timeDeposit.opening.amount.minimum': { en: 'Minimum {amount}', zh: '最低 {amount}' },
  'accounts.timeDeposit.opening.amount.belowMinimum': { en: 'Enter at least {amount}', zh: '請輸入最少 {amount}' },
  'accounts.timeDeposit.opening.amount.aboveBalance': {
    en: 'That’s more than the {amount} available',
    zh: '超出可用結餘 {amount}',
  },
  'accounts.timeDeposit.opening.amount.aboveNewFunds': {
    en: 'Your new funds alone, {amount}, earn {rate} p.a.',
    zh: '如只存入新資金 {amount}，年利率為 {rate}',
  },
  'accounts.timeDeposit.opening.autoRenew': { en: 'Renew automatically', zh: '到期自動續期' },
  'accounts.timeDeposit.opening.earning': { en: 'Earn {reward} by {date}', zh: '{date}到期可獲 {reward}' },
  'accounts.timeDeposit.opening.obstacle.aboveBalance': {
    en: 'This account holds only {balance}',
    zh: '此戶口只有 {balance}',
  },
  'accounts.timeDeposit.opening.obstacle.belowMinimum': {
    en: 'Deposits start at {minimum}',
    zh: '存款額 {minimum} 起',
  },
  'accounts.timeDeposit.opening.obstacle.maximumCount': {
    en: 'You already hold {count} deposits',
    zh: '你已持有 {count} 筆定期存款',
  },
  'accounts.timeDeposit.opening.review': { en: 'Review', zh: '核對資料' },

  'accounts.timeDeposit.review.title': { en: 'Review your deposit', zh: '核對存款資料' },
  'accounts.timeDeposit.review.confirm': { en: 'Open deposit', zh: '確認開立' },
  'accounts.timeDeposit.review.info.locked': {
    en: 'Your money is locked until {date}. Withdrawing early costs the reward and a fee of up to {fee}.',
    zh: '款項會鎖定至 {date}。提早提取會失去回報，並須付最多 {fee} 手續費。',
  },
  'accounts.timeDeposit.review.info.renews': {
    en: 'It then renews for the same term, at that day’s rate for existing funds.',
    zh: '到期後會按當日的現有資金利率，以相同存款期續期。',
  },
  'accounts.timeDeposit.review.info.paysMiles': {
    en: 'You then get your miles, and your deposit goes to your main account.',
    zh: '到期後你會獲得里數，本金則存入你的主要戶口。',
  },
  'accounts.timeDeposit.review.info.renewsMiles': {
    en: 'You then get your miles, and it renews for the same term at that day’s offer.',
    zh: '到期後你會獲得里數，存款則按當日優惠以相同存款期續期。',
  },

  'accounts.timeDeposit.opened.title': { en: 'Your deposit is open', zh: '定期存款已開立' },
  'accounts.timeDeposit.opened.description': { en: 'It starts earning today.', zh: '今日起開始賺取回報。' },
  'accounts.timeDeposit.opened.autoRenew': {
    en: 'It renews automatically on {date}.',
    zh: '存款將於 {date}自動續期。',
  },
  'accounts.timeDeposit.opening.processing.title': { en: 'We’re processing your deposit', zh: '正在處理你的定期存款' },
  'accounts.timeDeposit.opening.unanswered.description': {
    en: 'Your deposit may or may not be open. It’s safe to try again here: it will never be opened twice.',
    zh: '存款可能已經開立。你可放心在這裏再試，我們不會重複開立。',
  },
});

/**
 * Declaration merging adds these keys to the shared `Texts` interface, so a text added above is
 * known to the type checker without a second list. The body is empty because the members come from
 * `extends`; a type alias could not be merged this way.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
