/*
 * Defines the English and Chinese wording of the breakdown tab and adds its keys to the app-wide
 * Texts type. The tab and the allocation helpers import this module without taking a name from it,
 * so loading it is what runs the definition. Some keys are written out in the code that uses them,
 * while those of the categories are put together at run time from the keys of the fund data.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The last part of a category key must equal the key in the data, letter for letter. A category
 * without an entry is shown by its raw key, which is how ratings such as AAA appear. OTHERS must
 * stay equal to BREAKDOWN_OTHER_CATEGORY_KEY, the name given to merged entries. The names in
 * braces have to match the values passed by the holdings module, in both languages; the total
 * arrives already formatted and without its percent sign. The total legends are read after a
 * number, as in "3 ratings".
 */
const texts = defineTexts({
  'mutualFunds.product.details.breakdown.asset.chart.tab.title': { en: 'Assets', zh: '資產' },
  'mutualFunds.product.details.breakdown.rating.chart.tab.title': { en: 'Ratings', zh: '評級' },
  'mutualFunds.product.details.breakdown.region.chart.tab.title': { en: 'Regions', zh: '地區' },
  'mutualFunds.product.details.breakdown.sector.chart.tab.title': { en: 'Sectors', zh: '行業' },
  'mutualFunds.product.details.breakdown.asset.chart.title': { en: 'What it invests in', zh: '資產類別分佈' },
  'mutualFunds.product.details.breakdown.rating.chart.title': { en: 'Credit ratings', zh: '信貸評級分佈' },
  'mutualFunds.product.details.breakdown.region.chart.title': { en: 'Where it invests', zh: '地區分佈' },
  'mutualFunds.product.details.breakdown.sector.chart.title': { en: 'Industries', zh: '行業分佈' },
  'mutualFunds.product.details.breakdown.assets.chart.total.legend': { en: 'asset types', zh: '種資產' },
  'mutualFunds.product.details.breakdown.rating.chart.total.legend': { en: 'ratings', zh: '個評級' },
  'mutualFunds.product.details.breakdown.region.chart.total.legend': { en: 'regions', zh: '個地區' },
  'mutualFunds.product.details.breakdown.sector.chart.total.legend': { en: 'sectors', zh: '個行業' },
  'mutualFunds.product.details.breakdown.common.chart.disclaimer.noData.title': {
    en: 'No figures yet',
    zh: '暫無資料',
  },
  'mutualFunds.product.details.breakdown.common.chart.disclaimer.noData.description': {
    en: 'The fund house hasn’t published this breakdown.',
    zh: '基金公司尚未公布此項分佈。',
  },
  'mutualFunds.product.details.breakdown.topHoldings.title': { en: 'Top 10 holdings', zh: '十大持倉' },
  'mutualFunds.product.details.breakdown.topHoldings.total': {
    en: 'Together {total}% of the fund',
    zh: '合共佔基金 {total}%',
  },
  'mutualFunds.product.details.breakdown.topHoldings.lastUpdated': {
    en: 'As of {date}. The fund may hold other investments by now.',
    zh: '截至 {date}。基金現時的持倉可能已有變動。',
  },
  'mutualFunds.product.details.breakdown.category.EQUITY': { en: 'Shares', zh: '股票' },
  'mutualFunds.product.details.breakdown.category.BONDS': { en: 'Bonds', zh: '債券' },
  'mutualFunds.product.details.breakdown.category.CASH': { en: 'Cash', zh: '現金' },
  'mutualFunds.product.details.breakdown.category.CONVERTIBLES': { en: 'Convertible bonds', zh: '可換股債券' },
  'mutualFunds.product.details.breakdown.category.COMMODITIES': { en: 'Commodities', zh: '商品' },
  'mutualFunds.product.details.breakdown.category.NORTH_AMERICA': { en: 'North America', zh: '北美' },
  'mutualFunds.product.details.breakdown.category.ASIA_PACIFIC': { en: 'Asia Pacific', zh: '亞太區' },
  'mutualFunds.product.details.breakdown.category.EUROPE': { en: 'Europe', zh: '歐洲' },
  'mutualFunds.product.details.breakdown.category.CHINA': { en: 'China', zh: '中國' },
  'mutualFunds.product.details.breakdown.category.JAPAN': { en: 'Japan', zh: '日本' },
  'mutualFunds.product.details.breakdown.category.EMERGING_MARKETS': { en: 'Emerging markets', zh: '新興市場' },
  'mutualFunds.product.details.breakdown.category.TECHNOLOGY': { en: 'Technology', zh: '科技' },
  'mutualFunds.product.details.breakdown.category.FINANCIALS': { en: 'Financials', zh: '金融' },
  'mutualFunds.product.details.breakdown.category.CONSUMER': { en: 'Consumer goods', zh: '消費品' },
  'mutualFunds.product.details.breakdown.category.HEALTH_CARE': { en: 'Healthcare', zh: '醫療保健' },
  'mutualFunds.product.details.breakdown.category.INDUSTRIALS': { en: 'Industrials', zh: '工業' },
  'mutualFunds.product.details.breakdown.category.COMMUNICATION': { en: 'Communication', zh: '通訊' },
  'mutualFunds.product.details.breakdown.category.ENERGY': { en: 'Energy', zh: '能源' },
  'mutualFunds.product.details.breakdown.category.UTILITIES': { en: 'Utilities', zh: '公用事業' },
  'mutualFunds.product.details.breakdown.category.REAL_ESTATE': { en: 'Real estate', zh: '地產' },
  'mutualFunds.product.details.breakdown.category.MATERIALS': { en: 'Materials', zh: '原材料' },
  'mutualFunds.product.details.breakdown.category.GOVERNMENT': { en: 'Governments', zh: '政府' },
  'mutualFunds.product.details.breakdown.category.OTHERS': { en: 'Others', zh: '其他' },
});

/**
 * Merges into the interface of that module at compile time only. The keys are derived from the
 * object above, so a new text needs no second edit here.
 */
declare module '#/core/texts/defineTexts' {
  // Has to be an interface, as a type alias can't be merged with an existing declaration.
  interface Texts extends TextsOf<typeof texts> {}
}
