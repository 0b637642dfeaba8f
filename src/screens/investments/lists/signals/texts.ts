/*
 * Defines the English and Chinese texts of the trading signals and adds their keys to the app's
 * text type. Components import this module for its effect alone, so that it has run before they
 * render.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The {term} placeholder takes an already translated title, so a rising short term is spoken as
 * "Short: signals point up".
 */
const texts = defineTexts({
  'investments.tradingSignalSimplified.shortTerm': { en: 'Short', zh: '短期' },
  'investments.tradingSignalSimplified.mediumTerm': { en: 'Medium', zh: '中期' },
  'investments.tradingSignalSimplified.longTerm': { en: 'Long', zh: '長期' },
  'investments.tradingSignalSimplified.noSignal': { en: 'No signal', zh: '沒有訊號' },
  'investments.tradingSignalSimplified.rising': { en: '{term}: signals point up', zh: '{term}：訊號看升' },
  'investments.tradingSignalSimplified.falling': { en: '{term}: signals point down', zh: '{term}：訊號看跌' },
  'investments.tradingSignalSimplified.none': { en: '{term}: no signal', zh: '{term}：沒有訊號' },
  'investments.tradingSignalSimplified.summary': { en: 'Trading signals', zh: '交易訊號' },
  'investments.tradingSignalSimplified.bullish': { en: 'Pointing up', zh: '看升' },
  'investments.tradingSignalSimplified.bearish': { en: 'Pointing down', zh: '看跌' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
