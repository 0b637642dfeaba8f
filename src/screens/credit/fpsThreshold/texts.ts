import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'lending.fps.threshold.unlock.details.navTitle': { en: 'Fee-free transfers', zh: '免費轉賬額' },
  'lending.fps.threshold.unlock.details.locked': { en: 'Locked', zh: '未解鎖' },
  'lending.fps.threshold.unlock.details.unlocked': { en: 'Unlocked', zh: '已解鎖' },
  'lending.fps.threshold.unlock.details.title': {
    en: 'Send money from Kiv Credit for free',
    zh: '以 Kiv 信貸免費轉賬',
  },
  'lending.fps.threshold.unlock.details.progress': { en: '{spent} of {targetSpend}', zh: '{spent} / {targetSpend}' },
  'lending.fps.threshold.unlock.details.remaining': {
    en: '{remaining} to go this month',
    zh: '本月尚需簽賬 {remaining}',
  },
  'lending.fps.threshold.unlock.details.done': {
    en: 'Your monthly allowance is ready to use.',
    zh: '你的每月免費額度已可使用。',
  },
  'lending.fps.threshold.unlock.details.steps.one.title': {
    en: 'Spend {targetSpend} by card',
    zh: '簽賬滿 {targetSpend}',
  },
  'lending.fps.threshold.unlock.details.steps.one.description': {
    en: 'Purchases with Kiv Credit count, within one calendar month. Transfers and loans don’t.',
    zh: '須於同一曆月內以 Kiv 信貸簽賬，轉賬及貸款不計算在內。',
  },
  'lending.fps.threshold.unlock.details.steps.one.iconName': { en: 'creditCard', zh: 'creditCard' },
  'lending.fps.threshold.unlock.details.steps.two.title': { en: 'Transfer without a fee', zh: '免手續費轉賬' },
  'lending.fps.threshold.unlock.details.steps.two.description': {
    en: 'Your allowance unlocks once the purchases have settled, and starts afresh every month.',
    zh: '簽賬入賬後，免費額度即會解鎖，並於每月重新計算。',
  },
  'lending.fps.threshold.unlock.details.steps.two.iconName': { en: 'lockOff', zh: 'lockOff' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
