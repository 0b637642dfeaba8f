/*
 * Defines the English and Chinese words of the promotion tooltips. Nothing is exported: the
 * tooltip components import the file for its effect alone, so that defineTexts has run before they
 * look up a key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.stockTradingSignals.tooltip.title': { en: 'Trading signals are here', zh: '交易訊號登場' },
  'investments.stockTradingSignals.tooltip.description': {
    en: 'See at a glance which way a stock’s price patterns point.',
    zh: '一眼看清股價走勢的方向。',
  },
  'investments.stockTradingSignals.tooltip.learnMore': { en: 'How they work', zh: '了解運作方式' },
  'investments.ipo.promotionTooltip.title': { en: 'Subscribe to new shares', zh: '認購新股' },
  'investments.ipo.promotionTooltip.description': {
    en: 'Apply for IPOs in the app, from a single lot.',
    zh: '在應用程式內認購新股，一手起即可申請。',
  },
  'investments.ipo.promotionTooltip.learnMore': { en: 'See open IPOs', zh: '查看可認購新股' },
  'investments.assetBasketPromotion.tooltip.title': { en: 'One tap, many stocks', zh: '一按買入多隻股票' },
  'investments.assetBasketPromotion.tooltip.description': {
    en: 'Buy a ready-made basket of US stocks around a theme that you believe in.',
    zh: '按你看好的主題，一次過買入一籃子美股。',
  },
  'investments.assetBasketPromotion.tooltip.learnMore': { en: 'Discover baskets', zh: '探索投資組合' },
});

/**
 * Merges these keys into the shared Texts interface. This exists for the type checker and leaves
 * nothing at run time, so it cannot replace the defineTexts call above.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
