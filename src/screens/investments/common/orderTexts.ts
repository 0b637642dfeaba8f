/*
 * Defines the English and Chinese names of order directions and fees. `COMMISSION` and
 * `KIV_COMMISSION` share one wording, so a customer sees no difference between the two.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/** The words of an order, for forms, confirmations and activities alike. */
const texts = defineTexts({
  'investments.order.direction.BUY': { en: 'Buy', zh: '買入' },
  'investments.order.direction.SELL': { en: 'Sell', zh: '賣出' },
  'investments.order.fee.COMMISSION': { en: 'Commission', zh: '佣金' },
  'investments.order.fee.KIV_COMMISSION': { en: 'Commission', zh: '佣金' },
  'investments.order.fee.PLATFORM_FEE': { en: 'Platform fee', zh: '平台費' },
  'investments.order.fee.STAMP_DUTY': { en: 'Stamp duty', zh: '印花稅' },
  'investments.order.fee.TRANSACTION_LEVY': { en: 'Transaction levy', zh: '交易徵費' },
  'investments.order.fee.TRADING_FEE': { en: 'Exchange trading fee', zh: '交易所交易費' },
  'investments.order.fee.SETTLEMENT_FEE': { en: 'Settlement fee', zh: '交收費' },
  'investments.order.fee.SEC_FEE': { en: 'US regulatory fee', zh: '美國監管費' },
  'investments.order.fee.TRADING_ACTIVITY_FEE': { en: 'Trading activity fee', zh: '交易活動費' },
});

/**
 * Declaration merging adds these keys to the shared interface, so renaming one above changes the
 * type that its users are checked against. The `const` is there for this `typeof`.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
