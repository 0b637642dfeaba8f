import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.errors.ERR_INVEST_OMS_078.title': { en: 'Too little would be left', zh: '餘下數量過少' },
  'investments.errors.ERR_INVEST_OMS_078.description': {
    en: 'Less than {minOrderQuantity} can’t be sold later. Sell everything, or leave at least that much.',
    zh: '少於 {minOrderQuantity} 將無法再賣出。請全部賣出，或保留至少該數量。',
  },
  'investments.errors.ERR_INVEST_OMS_078.general.description': {
    en: 'What is left couldn’t be sold later. Sell everything, or leave more.',
    zh: '餘下部分將無法再賣出。請全部賣出，或保留更多。',
  },
  'investments.errors.ERR_INVEST_OMS_101.title': { en: 'Check the quantity', zh: '請檢查數量' },
  'investments.errors.ERR_INVEST_OMS_101.description': {
    en: 'This amount doesn’t make a whole order. Try another one.',
    zh: '此金額未能組成完整指示，請輸入其他金額。',
  },
  'investments.errors.ERR_INVEST_OMS_102.title': {
    en: 'The market doesn’t take this quantity',
    zh: '市場不接受此數量',
  },
  'investments.errors.ERR_INVEST_OMS_102.description': {
    en: 'Try another one. Hong Kong shares trade in whole board lots.',
    zh: '請輸入其他數量。港股須以完整手數買賣。',
  },
  'investments.errors.ERR_INVEST_OMS_103.title': { en: 'Check the price', zh: '請檢查價格' },
  'investments.errors.ERR_INVEST_OMS_103.description': {
    en: 'The market doesn’t trade at this price. Choose one of its price steps.',
    zh: '市場沒有此價位，請按價格級數輸入。',
  },
  'investments.errors.ERR_INVEST_OMS_104.title': { en: 'Not enough cash', zh: '現金不足' },
  'investments.errors.ERR_INVEST_OMS_104.description': {
    en: 'Add money to your investment account, or buy less. Fees come on top.',
    zh: '請先存入款項至投資戶口，或減少買入。費用須另計。',
  },
  'investments.errors.ERR_INVEST_OMS_105.title': { en: 'Not enough to sell', zh: '可賣出數量不足' },
  'investments.errors.ERR_INVEST_OMS_105.description': {
    en: 'You hold less than this, or open orders have set some of it aside.',
    zh: '你的持倉少於此數量，或部分已被未完成的指示預留。',
  },
  'investments.errors.ERR_INVEST_OMS_106.title': { en: 'Order type not available', zh: '不支援此指示類別' },
  'investments.errors.ERR_INVEST_OMS_106.description': {
    en: 'Choose another type for this product.',
    zh: '請為此產品選擇其他指示類別。',
  },
  'investments.errors.ERR_INVEST_OMS_107.title': { en: 'Trading is suspended', zh: '暫停買賣' },
  'investments.errors.ERR_INVEST_OMS_107.description': {
    en: 'The exchange has halted trading. Try again once it resumes.',
    zh: '交易所已暫停其買賣，請於恢復買賣後再試。',
  },
  'investments.errors.ERR_INVEST_OMS_108.title': { en: 'This order has ended', zh: '此指示已完結' },
  'investments.errors.ERR_INVEST_OMS_108.description': {
    en: 'It can’t be changed or cancelled any more.',
    zh: '指示已不能更改或取消。',
  },
  'investments.errors.ERR_INVEST_OMS_109.title': { en: 'The price has moved on', zh: '報價已過時' },
  'investments.errors.ERR_INVEST_OMS_109.description': {
    en: 'Nothing was ordered. Review the order again for a new price.',
    zh: '指示未有發出。請再次核對指示，以取得最新報價。',
  },
  'investments.errors.ERR_INVEST_OMS_110.title': { en: 'Choose another date', zh: '請選擇其他日期' },
  'investments.errors.ERR_INVEST_OMS_110.description': {
    en: 'The market is closed on that day, or it’s too far ahead.',
    zh: '市場當日休市，或日期過遠。',
  },
  'investments.errors.ERR_INVEST_OMS_111.title': { en: 'Order declined', zh: '指示被拒絕' },
  'investments.errors.ERR_INVEST_OMS_111.description': {
    en: 'The market didn’t take this order. Nothing was bought or sold.',
    zh: '市場未有接納此指示，並無任何買賣。',
  },
  'investments.errors.ERR_INVEST_OMS_112.title': { en: 'US trading is off', zh: '尚未啟用美股交易' },
  'investments.errors.ERR_INVEST_OMS_112.description': {
    en: 'Activate US trading first, then place your order.',
    zh: '請先啟用美股交易，然後再發出指示。',
  },
  'investments.errors.ERR_INVEST_OMS_113.title': { en: 'The amount is too small', zh: '金額過低' },
  'investments.errors.ERR_INVEST_OMS_113.description': {
    en: 'It’s below the minimum for one of the investments. Enter a higher amount.',
    zh: '金額低於其中一項投資的最低要求，請輸入較高金額。',
  },
  'investments.errors.ERR_INVEST_OMS_114.title': { en: 'Not listed yet', zh: '尚未上市' },
  'investments.errors.ERR_INVEST_OMS_114.description': {
    en: 'These shares can be bought and sold from the day of their listing.',
    zh: '此股票由上市當日起方可買賣。',
  },
  'investments.errors.ERR_INVEST_OMS_115.title': { en: 'The trading day is over', zh: '交易日已結束' },
  'investments.errors.ERR_INVEST_OMS_115.description': {
    en: 'Nothing was ordered. Review the order again to place it for the next trading day.',
    zh: '指示未有發出。如要在下一個交易日買賣，請重新檢視指示。',
  },
  'investments.errors.ERR_INVEST_OMS_116.title': { en: 'Your fees have changed', zh: '你的收費已更改' },
  'investments.errors.ERR_INVEST_OMS_116.description': {
    en: 'Nothing was ordered. Review the order again to see what it costs now.',
    zh: '指示未有發出，請重新檢視以查看最新費用。',
  },
  'investments.errors.ERR_INVEST_OMS_117.title': { en: 'This order has changed since', zh: '指示已有變動' },
  'investments.errors.ERR_INVEST_OMS_117.description': {
    en: 'Part of it has traded, or another phone has changed it. It stays as it is now. Open the order again to change it.',
    zh: '指示已部分成交，或已在另一部手機更改。指示現維持不變，如要更改，請重新開啟。',
  },
  'investments.errors.ERR_INVEST_OMS_118.title': { en: 'This plan has ended', zh: '此計劃已終止' },
  'investments.errors.ERR_INVEST_OMS_118.description': {
    en: 'It can’t be changed any more, but you can start a new one.',
    zh: '計劃已不能更改，你可開始新計劃。',
  },
  'investments.errors.ERR_INVEST_OMS_121.title': { en: 'Check your order', zh: '請檢查指示' },
  'investments.errors.ERR_INVEST_OMS_121.description': {
    en: 'The quantity, amount or price is outside what this asset allows.',
    zh: '數量、金額或價格超出此資產的可接受範圍。',
  },
  'investments.errors.ERR_INVEST_OMS_122.title': { en: 'Not available to you', zh: '未能為你提供此產品' },
  'investments.errors.ERR_INVEST_OMS_122.description': {
    en: 'This asset doesn’t suit your investment profile, or can’t be bought from where you are. You can still sell what you hold.',
    zh: '此資產不符合你的投資概況，或不能在你目前所在地買入。你仍可賣出現有持倉。',
  },
  'investments.errors.ERR_INVEST_OMS_123.title': { en: 'Over your limit', zh: '超出你的上限' },
  'investments.errors.ERR_INVEST_OMS_123.description': {
    en: 'This would take your virtual assets over the limit that you set. Buy less, or raise the limit.',
    zh: '此指示會令你的虛擬資產超出已設定的上限，請減少買入或調高上限。',
  },
  'investments.errors.ERR_INVEST_OMS_124.title': { en: 'Choose another limit', zh: '請選擇其他上限' },
  'investments.errors.ERR_INVEST_OMS_124.description': {
    en: 'The range has changed with the value of your virtual assets or your investment profile.',
    zh: '可選範圍已隨你的虛擬資產價值或投資概況而變動。',
  },
  'investments.errors.ERR_IAMS_098.title': { en: 'Not today', zh: '今日未能更改' },
  'investments.errors.ERR_IAMS_098.description': {
    en: 'Your plan buys today, so it can’t be changed. Try again tomorrow.',
    zh: '計劃今日會進行買入，因此未能更改，請於明日再試。',
  },
  'investments.errors.ERR_IAMS_098.VA.description': {
    en: 'Your plan buys virtual assets today, so it can’t be changed. Try again tomorrow.',
    zh: '計劃今日會買入虛擬資產，因此未能更改，請於明日再試。',
  },
  'investments.errors.ERR_IAMS_099.title': { en: 'You already have this plan', zh: '你已有此計劃' },
  'investments.errors.ERR_IAMS_099.description': {
    en: 'There can be one monthly plan for each virtual asset or fund. Change the one that you have.',
    zh: '每項虛擬資產或基金只可設定一個月供計劃，請更改現有計劃。',
  },
  'investments.errors.ERR_IAMS_140.title': { en: 'No investment account', zh: '沒有投資戶口' },
  'investments.errors.ERR_IAMS_140.description': {
    en: 'Open an investment account first.',
    zh: '請先開立投資戶口。',
  },
  'investments.errors.ERR_IAMS_141.title': { en: 'US trading is off', zh: '尚未啟用美股交易' },
  'investments.errors.ERR_IAMS_141.description': {
    en: 'Activate US trading first, then place your order.',
    zh: '請先啟用美股交易，然後再發出指示。',
  },
  'investments.errors.ERR_IAMS_142.title': { en: 'You’ve withdrawn your consent', zh: '你已撤回同意' },
  'investments.errors.ERR_IAMS_142.description': {
    en: 'You can sell what you hold. To buy again, close this account and open a new one.',
    zh: '你可賣出持有的投資。如要再次買入，請先結束此戶口，再開立新戶口。',
  },
  'investments.errors.ERR_IAMS_143.title': { en: 'Not enabled yet', zh: '尚未啟用' },
  'investments.errors.ERR_IAMS_143.description': {
    en: 'Enable this kind of product before you buy it.',
    zh: '請先啟用此類產品，然後再買入。',
  },
  'investments.errors.ERR_IAMS_144.title': { en: 'Verify your email', zh: '請驗證電郵地址' },
  'investments.errors.ERR_IAMS_144.description': {
    en: 'We need a verified email address before you can trade.',
    zh: '你須先驗證電郵地址，方可進行買賣。',
  },
  'investments.errors.ERR_IAMS_145.title': { en: 'Only for Hong Kong residents', zh: '只限香港居民' },
  'investments.errors.ERR_IAMS_145.description': {
    en: 'This product isn’t available with a home address outside Hong Kong.',
    zh: '如住址位於香港以外，將不能買入此產品。',
  },
  'investments.errors.ERR_IAMS_146.title': { en: 'Not available to you', zh: '未能為你提供此產品' },
  'investments.errors.ERR_IAMS_146.description': {
    en: 'This product is more complex than your investment profile allows.',
    zh: '此產品的複雜程度超出你投資概況所容許的範圍。',
  },
  'investments.errors.ERR_IAMS_147.title': { en: 'Doesn’t match your objective', zh: '與你的投資目標不符' },
  'investments.errors.ERR_IAMS_147.description': {
    en: 'You told us that you don’t accept any loss. Every investment can lose value.',
    zh: '你曾表示不接受任何虧損，但所有投資均有可能虧損。',
  },
  'investments.errors.ERR_IAMS_148.title': { en: 'Your account isn’t empty yet', zh: '戶口尚有結餘' },
  'investments.errors.ERR_IAMS_148.description': {
    en: 'Sell what you hold, let open orders end and move your cash out. Then close the account.',
    zh: '請先賣出持倉、待未完成指示完結並轉出現金，然後再結束戶口。',
  },
  'investments.errors.ERR_IAMS_150.title': { en: 'You can no longer buy investments', zh: '你不能再買入投資產品' },
  'investments.errors.ERR_IAMS_150.description': {
    en: 'You’ve told us that you’re a US taxpayer, and we can’t sell investments to US taxpayers. You can sell what you hold at any time.',
    zh: '你已申報為美國納稅人，我們不能向美國納稅人出售投資產品。你可隨時賣出持有的投資。',
  },
  'investments.errors.ERR_IAMS_149.title': { en: 'Too early for a change', zh: '暫時未能更改' },
  'investments.errors.ERR_IAMS_149.description': {
    en: 'Your education and trading experience can be changed 30 days after the last change. Until then, keep the answer that you gave before.',
    zh: '學歷及買賣經驗須於上次更改 30 日後方可再更改。在此之前，請保留原來的答案。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
