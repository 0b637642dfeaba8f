/*
 * Holds the investments card's wording in English and Chinese and adds its keys to the shared
 * Texts type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The card's detail builds keys from the parts "offer" and "applied", so each needs both a title
 * and a description. The key that ends in "applied" is the tagline for the same state.
 */
const texts = defineTexts({
  'investments.dashboard.invest.cardName': { en: 'Investments', zh: '投資' },
  'investments.dashboard.invest.profitLoss': { en: 'Unrealised gain', zh: '未變現損益' },
  'investments.dashboard.invest.offer.title': {
    en: 'Stocks, funds and more, in one account',
    zh: '股票、基金等投資，盡在一個戶口',
  },
  'investments.dashboard.invest.offer.description': { en: 'Once, or a little every month', zh: '可一次過或每月投資' },
  'investments.dashboard.invest.applied': { en: 'In review', zh: '審批中' },
  'investments.dashboard.invest.applied.title': {
    en: 'We’re looking at your application',
    zh: '我們正審批你的申請',
  },
  'investments.dashboard.invest.applied.description': { en: 'See how it stands', zh: '查看申請進度' },
  'investments.dashboard.invest.error': { en: 'We couldn’t load your investments', zh: '未能載入你的投資' },
  'investments.dashboard.invest.start': { en: 'Start investing', zh: '開始投資' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
