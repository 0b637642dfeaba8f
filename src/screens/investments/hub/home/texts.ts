/*
 * Holds the English and Traditional Chinese wording of the hub's home: portfolio figures,
 * holdings, watchlist, quick actions, empty states and notices. Modules that translate these keys,
 * such as the banner and the cash breakdown, import this one for its effect alone, so the wordings
 * are defined before a component asks for them. The type declaration at the end adds the same keys
 * to the app-wide list of texts. The key prefixes vary, and some keys belong to other areas by
 * name, so a key's prefix doesn't tell which module defines it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Both languages of an entry must keep the same placeholder names, because the caller passes one
 * set of values for either. The cash breakdown passes `currency`, for example, so "USD" gives "USD
 * cash" in English. The order may differ: the amount opens the English line about investment cash
 * and ends the Chinese one. Braces also mark parts of a text, as in "{in HKD}" or the points that
 * start with "{-". There the words inside are translated and the braces stay. The two languages
 * have equal numbers of points, four in the portfolio explanation and three in the service drawer.
 */
const texts = defineTexts({
  'investments.hub.home.portfolio.title': { en: 'My portfolio', zh: '我的投資組合' },
  'investments.hub.home.portfolio.withCash': { en: '{amount} with investment cash', zh: '連投資現金共 {amount}' },
  'investments.hub.home.portfolio.unrealized': { en: 'Unrealised gain', zh: '未變現損益' },
  'investments.hub.home.portfolio.realized': { en: 'Realised gain', zh: '已變現損益' },
  'investments.hub.home.portfolio.total': { en: 'Total gain', zh: '總損益' },
  'investments.hub.home.portfolio.info.title': { en: 'How we count', zh: '計算方式' },
  'investments.hub.home.portfolio.info.description': {
    en: '{- Your portfolio is what your stocks, funds and virtual assets are worth at their latest prices, in HKD.} {- The unrealised gain is what you would make or lose by selling everything now.} {- The realised gain comes from what you have already sold.} {- Fees and dividends are not included.}',
    zh: '{- 投資組合是你的股票、基金及虛擬資產按最新價格計算的港元總值。} {- 未變現損益是現時全部賣出的賺蝕。} {- 已變現損益來自你已賣出的投資。} {- 不包括費用及股息。}',
  },
  'investments.hub.home.cash.title': { en: 'Investment cash', zh: '投資現金' },
  'investments.portfolio.portfolioValue.ICA.currency': { en: '{currency} cash', zh: '{currency} 現金' },

  'investments.hub.home.tab.holdings': { en: 'Holdings', zh: '持倉' },
  'investments.hub.home.tab.watchlist': { en: 'Watchlist', zh: '關注' },
  'investments.hub.home.watchlist.title': { en: 'Watchlists aren’t available yet', zh: '暫未提供關注清單' },
  'investments.hub.home.watchlist.description': {
    en: 'You’ll find the stocks that you looked at last in the search.',
    zh: '你可於搜尋頁找到最近查看的股票。',
  },
  'investments.hub.home.watchlist.cta': { en: 'Search stocks', zh: '搜尋股票' },
  'investments.home.holdings.myHoldings.title': { en: 'My holdings {in HKD}', zh: '我的持倉{（港元）}' },
  'investments.home.holdings.myHoldings.collapseAll': { en: 'Collapse all', zh: '全部收起' },
  'investments.home.holdings.myHoldings.expandAll': { en: 'Expand all', zh: '全部展開' },
  'investments.home.holdings.section.stock': { en: 'Stocks and ETFs', zh: '股票及 ETF' },
  'investments.home.holdings.section.fund': { en: 'Funds', zh: '基金' },
  'investments.home.holdings.section.crypto': { en: 'Virtual assets', zh: '虛擬資產' },
  'investments.home.holdings.empty.stock': { en: 'No stocks yet', zh: '暫未持有股票' },
  'investments.home.holdings.empty.fund': { en: 'No funds yet', zh: '暫未持有基金' },
  'investments.home.holdings.empty.crypto': { en: 'No virtual assets yet', zh: '暫未持有虛擬資產' },
  'investments.home.holdings.viewAll': { en: 'See all {count}', zh: '查看全部 {count} 項' },
  'investments.home.holdings.sortBy': { en: 'Sort by', zh: '排序' },
  'investments.home.holdings.sort.value': { en: 'Value', zh: '市值' },
  'investments.home.holdings.sort.gain': { en: 'Gain', zh: '損益' },
  'investments.home.holdings.sort.name': { en: 'Name', zh: '名稱' },
  'investments.home.holdings.quantity': { en: '{quantity} at {price}', zh: '{quantity} · 現價 {price}' },
  'investments.home.holdings.buy': { en: 'Buy', zh: '買入' },
  'investments.home.holdings.sell': { en: 'Sell', zh: '賣出' },

  'investments.hub.home.action.ipo': { en: 'IPOs', zh: '新股' },
  'investments.hub.home.action.moveMoney': { en: 'Move money', zh: '戶口互轉' },
  'investments.hub.home.action.trade': { en: 'Trade', zh: '交易' },
  'investments.hub.home.action.systematicInvestmentPlan': { en: 'Plans', zh: '月供計劃' },
  'investments.hub.home.action.profile': { en: 'Profile', zh: '投資概況' },
  'investments.hub.home.action.corporateActions': { en: 'Corporate actions', zh: '公司行動' },
  'investments.hub.home.action.documents': { en: 'Documents', zh: '文件' },
  'investments.hub.home.action.more': { en: 'More', zh: '更多' },
  'investments.cashAccountDetails.menu.revokeConsent': { en: 'Withdraw consent', zh: '撤回同意' },
  'investments.cashAccountDetails.menu.offboarding': { en: 'Close investment account', zh: '結束投資戶口' },
  'investments.hub.home.more.title': { en: 'More', zh: '更多' },
  'investments.hub.home.moveMoney.title': { en: 'Which cash account?', zh: '選擇現金戶口' },
  'investments.hub.home.moveMoney.failed': {
    en: 'We couldn’t load your investment cash',
    zh: '未能載入你的投資現金',
  },

  'investments.hub.home.transferOut.none.title': { en: 'Nothing to move right now', zh: '暫無可轉出的股票' },
  'investments.hub.home.transferOut.none.description': {
    en: 'You can move stocks that you hold and that no open order has set aside.',
    zh: '只可轉出你持有而未被指示鎖定的股票。',
  },

  'investments.hub.home.activities.empty.description': { en: 'Your trades will show here', zh: '你的交易會在此顯示' },
  'investments.hub.home.activities.empty.cta': { en: 'Find a stock', zh: '搜尋股票' },

  'investments.hub.home.zephyr.title': { en: 'Earn miles as you invest', zh: '投資賺里數' },
  'investments.hub.home.zephyr.description': { en: 'See the campaigns you can join', zh: '查看你可參加的推廣' },
  'investments.hub.home.zephyr.registered': { en: 'Membership linked', zh: '已連結會籍' },

  'investments.postOnboardHint.serviceLimitation.title': { en: 'Good to know before you trade', zh: '交易前須知' },
  'investments.postOnboardHint.serviceLimitation.description': {
    en: 'A few services of other brokers aren’t available here yet.',
    zh: '部分其他券商提供的服務，我們暫未提供。',
  },
  'investments.postOnboardHint.serviceLimitation.cta': { en: 'See which', zh: '了解詳情' },
  'investments.postOnboardHint.serviceLimitation.drawer': {
    en: '{- You can’t move stocks in from another broker.} {- You can’t sell what you don’t own, or trade on margin.} {- Orders outside market hours wait for the next opening.}',
    zh: '{- 暫不支援從其他券商轉入股票。} {- 不設沽空及孖展交易。} {- 非交易時段的指示會於下次開市時處理。}',
  },
});

/**
 * Declaration merging extends the `Texts` interface of the named module instead of replacing it,
 * so other modules can add their own keys in the same way. It matters to the type checker alone
 * and leaves nothing at run time; the wordings themselves come from the call above.
 */
declare module '#/core/texts/defineTexts' {
  // The body stays empty because the members come from the type of the object above. A key that is
  // added, renamed or removed there changes this interface too, and needs no second entry here.
  interface Texts extends TextsOf<typeof texts> {}
}
