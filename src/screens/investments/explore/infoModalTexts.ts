import { defineTexts } from '#/core/texts/defineTexts';

/** By the section of the market and its module. */
defineTexts({
  'investments.explore.stocks.infoModal.highlights.title': { en: 'Most traded today', zh: '今日成交最多' },
  'investments.explore.stocks.infoModal.highlights.description': {
    en: 'The stocks for which most money has changed hands today. A high turnover shows interest, not that a price will rise.',
    zh: '今日成交金額最高的股票。成交額高代表市場關注，但不代表股價會上升。',
  },
  'investments.explore.stocks.infoModal.gainers.title': { en: 'Top gainers', zh: '升幅最大' },
  'investments.explore.stocks.infoModal.gainers.description': {
    en: 'Stocks that have risen most since the last close. Sharp moves often turn around just as fast.',
    zh: '與上一交易日收市價相比，升幅最大的股票。急升的股價亦可能迅速回落。',
  },
  'investments.explore.stocks.infoModal.largest.title': { en: 'Largest companies', zh: '市值最高' },
  'investments.explore.stocks.infoModal.largest.description': {
    en: 'Companies by what all their shares together are worth.',
    zh: '按公司全部股份的總市值排列。',
  },
  'investments.explore.stocks.infoModal.dividends.title': { en: 'Highest dividends', zh: '股息率最高' },
  'investments.explore.stocks.infoModal.dividends.description': {
    en: 'Last year’s dividends, measured against today’s price. A company can cut its dividend at any time, and US tax comes off those of US stocks before you’re paid.',
    zh: '以去年股息除以現價計算。公司可隨時削減派息，而美股股息須先扣除美國稅款才派發。',
  },
  'investments.explore.stocks.infoModal.sectors.title': { en: 'Sectors', zh: '行業' },
  'investments.explore.stocks.infoModal.sectors.description': {
    en: 'How the stocks of each sector have moved on average since the last close.',
    zh: '各行業股票自上一交易日收市以來的平均升跌幅。',
  },
  'investments.explore.etfs.infoModal.highlights.title': { en: 'Most traded today', zh: '今日成交最多' },
  'investments.explore.etfs.infoModal.highlights.description': {
    en: 'The ETFs for which most money has changed hands today. They are usually easy to buy and to sell again.',
    zh: '今日成交金額最高的 ETF，通常較容易買入及賣出。',
  },
  'investments.explore.etfs.infoModal.year.title': { en: 'Best over a year', zh: '一年回報最高' },
  'investments.explore.etfs.infoModal.year.description': {
    en: 'ETFs by how their price has changed in twelve months. Past performance says little about the future.',
    zh: '按過去十二個月的價格變動排列。過往表現並非未來表現的指標。',
  },
  'investments.explore.etfs.infoModal.dividends.title': { en: 'Highest dividends', zh: '股息率最高' },
  'investments.explore.etfs.infoModal.dividends.description': {
    en: 'What an ETF paid out last year, measured against today’s price. Payments can change or stop, and US tax comes off those of US ETFs before you’re paid.',
    zh: '以 ETF 去年的派息除以現價計算。派息可能調整或停止，而美國 ETF 的派息須先扣除美國稅款才派發。',
  },
});
