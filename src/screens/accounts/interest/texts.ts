/*
 * Defines the English and Chinese texts about interest and adds their keys to the app-wide `Texts`
 * type. Placeholders such as {balance} carry the same name in both languages, since one set of
 * parameters has to fill either. The address of the terms is itself a text, so it follows the
 * language like the wording does.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The call runs when the module is first imported. Afterwards the constant serves as the source of
 * the key types below.
 */
const texts = defineTexts({
  'accounts.balanceTierHkd.title': { en: 'How interest works', zh: '利息計算方法' },
  'accounts.balanceTierHkd.description': {
    en: 'You hold **{balance}**. It earns interest every day, paid on the first of each month.',
    zh: '你持有 **{balance}**，每日計息，利息於每月首日存入。',
  },
  'accounts.balanceTierHkd.noInterest': {
    en: 'You hold **{balance}**. This currency earns no interest at present.',
    zh: '你持有 **{balance}**。此貨幣現時不設利息。',
  },
  'accounts.baseRate.none': { en: 'This currency earns no interest at present.', zh: '此貨幣現時不設利息。' },
  'transactions.cashback.drawer.tocButton.label': { en: 'Terms and conditions', zh: '條款及細則' },
  'accounts.balanceTierHkd.termsAndConditions.link': {
    en: 'https://www.kivbank.example/en/terms/savings',
    zh: 'https://www.kivbank.example/zh/terms/savings',
  },
  'accounts.interest.title': { en: 'Your interest', zh: '你的利息' },
  'accounts.interest.seeAll': { en: 'See all my interest', zh: '查看所有利息' },
  'accounts.interest.thisMonth': { en: 'This month so far', zh: '本月至今' },
  'accounts.interest.thisMonth.note': {
    en: 'Main account and goals, before any bonus',
    zh: '主要戶口及目標，未計額外利息',
  },
  'accounts.interest.baseRate': { en: 'Base rate', zh: '基本利率' },
  'accounts.interest.perYear': { en: 'a year', zh: '年利率' },
  'accounts.interest.allTiers': { en: 'Rates by balance', zh: '各級結餘利率' },
  'accounts.interest.fcy.title': { en: 'Foreign-currency rates', zh: '外幣利率' },
  'accounts.interest.fcy.active': { en: 'Your currencies (highest yearly rate)', zh: '你的貨幣（最高年利率）' },
  'accounts.interest.fcy.inactive': { en: 'Other currencies (highest yearly rate)', zh: '其他貨幣（最高年利率）' },
});

/**
 * Interface merging: a key added above joins `Texts` without a second list to maintain. It exists
 * for the type checker and has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
