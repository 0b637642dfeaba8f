/*
 * Defines the English and Chinese texts of the plan form, its review sheet and the success screen,
 * and makes their keys known to the type checker.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller and must match in both languages: the title needs
 * stock, the minimum needs minAmount and currency.
 */
const texts = defineTexts({
  'investments.stockRecurringOrder.title': { en: 'Monthly plan for {stock}', zh: '{stock} 月供計劃' },
  'investments.stockRecurringOrder.title.edit': { en: 'Change your plan', zh: '更改計劃' },
  'investments.stockRecurringOrder.belowMinimum': {
    en: 'Plans start at {minAmount} {currency}',
    zh: '計劃最低為 {minAmount} {currency}',
  },
  'investments.stockRecurringOrder.review': { en: 'Review plan', zh: '核對計劃' },
  'investments.stockRecurringOrder.fromMainAccount.title': { en: 'Pay from my main account', zh: '由主要戶口付款' },
  'investments.stockRecurringOrder.fromMainAccount.subtitle': {
    en: 'Instead of your investment cash',
    zh: '不使用投資現金',
  },
  'investments.stockRecurringOrder.paidFrom': { en: 'Paid from', zh: '付款戶口' },
  'investments.stockRecurringOrder.confirm.title': { en: 'Check your plan', zh: '核對計劃' },
  'investments.stockRecurringOrder.confirm.instruction': { en: 'Buy every month', zh: '每月定期買入' },
  'investments.stockRecurringOrder.confirm.amount': { en: 'Amount each time', zh: '每次金額' },
  'investments.stockRecurringOrder.confirm.hint': {
    en: 'Fees depend on the price on the day. If there isn’t enough cash then, we skip that purchase and tell you.',
    zh: '費用按當日價格計算。如當日現金不足，我們會略過該次買入並通知你。',
  },
  'investments.stockRecurringOrder.success.title': { en: 'Your plan is set', zh: '計劃已設定' },
});

/**
 * Merges these keys into the shared Texts type. That holds for the whole program, so the type
 * checker does not notice when a screen forgets to import this module, which is why its users
 * import it for its effect alone.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
