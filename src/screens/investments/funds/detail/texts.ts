/*
 * Registers the wording of a fund's detail page in English and Chinese: tab titles, unit value,
 * risk, asset classes, and buying and selling. Its keys join the shared Texts interface at the
 * end, next to those of the other text files.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The top of the risk scale is written into the text and not passed in: a risk of 3 reads "3 of 5"
 * in English and "3 / 5" in Chinese.
 */
const texts = defineTexts({
  'mutualFunds.product.details.tab.performance.title': { en: 'Performance', zh: '表現' },
  'mutualFunds.product.details.tab.breakdown.title': { en: 'Breakdown', zh: '投資分佈' },
  'mutualFunds.product.details.tab.profile.title': { en: 'Profile', zh: '基金資料' },
  'mutualFunds.product.details.nav': { en: 'Unit value on {date}', zh: '單位價格（{date}）' },
  'mutualFunds.product.details.withoutDividends': { en: '{period}, without dividends', zh: '{period}，不計股息' },
  'mutualFunds.product.details.nav.none': { en: 'No unit value yet', zh: '尚未公布單位價格' },
  'mutualFunds.product.details.risk': { en: 'Risk level', zh: '風險水平' },
  'mutualFunds.product.details.risk.value': { en: '{risk} of 5', zh: '{risk} / 5' },
  'mutualFunds.product.details.VaR': { en: 'Value at risk', zh: '風險值' },
  'mutualFunds.product.details.assetClass.EQUITY': { en: 'Equity', zh: '股票' },
  'mutualFunds.product.details.assetClass.FIXED_INCOME': { en: 'Bonds', zh: '債券' },
  'mutualFunds.product.details.assetClass.MULTI_ASSET': { en: 'Mixed assets', zh: '混合資產' },
  'mutualFunds.product.details.assetClass.MONEY_MARKET': { en: 'Money market', zh: '貨幣市場' },
  'mutualFunds.product.details.buy': { en: 'Buy', zh: '買入' },
  'mutualFunds.product.details.sell': { en: 'Sell', zh: '賣出' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
