import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'mutualFunds.errors.UnhandledGeneric.title': { en: 'This fund can’t be traded right now', zh: '暫時無法買賣此基金' },
  'mutualFunds.errors.UnhandledGeneric.description': {
    en: 'Please try again later, or have a look at other funds.',
    zh: '請稍後再試，或瀏覽其他基金。',
  },
  'mutualFunds.errors.TradingClosed.title': { en: 'Fund trading is closed', zh: '基金買賣服務暫停' },
  'mutualFunds.errors.TradingClosed.description': {
    en: 'No order has been placed. Please try again once trading is open.',
    zh: '指示未有發出。請於服務恢復後再試。',
  },
  'mutualFunds.errors.SideBlocked.title': { en: 'This order isn’t possible right now', zh: '暫時無法作出此指示' },
  'mutualFunds.errors.SideBlocked.description': {
    en: 'You can’t place this kind of fund order at the moment. Chat with us and we’ll tell you more.',
    zh: '你的基金戶口暫時不能進行此類交易。請與我們對話，了解詳情。',
  },
  'mutualFunds.errors.SpecificFundSuspendedBuy.title': {
    en: 'You can’t buy this fund right now',
    zh: '暫時無法買入此基金',
  },
  'mutualFunds.errors.SpecificFundSuspendedBuy.description': {
    en: 'The fund house has paused new purchases. Please check again later.',
    zh: '基金公司已暫停接受認購，請稍後再查看。',
  },
  'mutualFunds.errors.SpecificFundSuspendedSell.title': {
    en: 'You can’t sell this fund right now',
    zh: '暫時無法賣出此基金',
  },
  'mutualFunds.errors.SpecificFundSuspendedSell.description': {
    en: 'The fund house has paused redemptions. You keep all your units.',
    zh: '基金公司已暫停接受贖回，你持有的單位不受影響。',
  },
  'mutualFunds.errors.InvestmentHorizonMismatched.title': {
    en: 'This fund doesn’t fit your plans',
    zh: '此基金與你的投資年期不符',
  },
  'mutualFunds.errors.InvestmentHorizonMismatched.description': {
    en: 'It’s meant to be held for longer than you told us you want to invest.',
    zh: '此基金適合的持有年期，比你在投資概況中選擇的年期長。',
  },
  'mutualFunds.errors.InvestmentHorizonMismatched.cta': { en: 'Update profile', zh: '更新投資概況' },
  'mutualFunds.errors.ProductIneligibleForThisAccount.title': {
    en: 'You can’t buy funds right now',
    zh: '你暫時未能買入基金',
  },
  'mutualFunds.errors.ProductIneligibleForThisAccount.description': {
    en: 'Your investment profile doesn’t allow them at the moment.',
    zh: '根據你目前的投資概況，你未能投資此類產品。',
  },
  'mutualFunds.errors.ProductIneligibleForThisAccount.SINGLE_FUNDS.title': {
    en: 'Funds don’t suit your profile',
    zh: '基金不符合你的投資概況',
  },
  'mutualFunds.errors.ProductIneligibleForThisAccount.SINGLE_FUNDS.description': {
    en: 'If your situation has changed, update your investment profile.',
    zh: '如你的情況有變，請更新投資概況。',
  },
  'mutualFunds.errors.ProductIneligibleForThisAccount.cta': { en: 'Update profile', zh: '更新投資概況' },
  'mutualFunds.errors.AmountOutOfRange.title': { en: 'Please check the amount', zh: '請檢查金額' },
  'mutualFunds.errors.AmountOutOfRange.description': {
    en: 'It’s outside what this fund accepts. No order has been placed.',
    zh: '金額超出此基金可接受的範圍。指示未有發出。',
  },
  'mutualFunds.errors.InsufficientCash.title': { en: 'Not enough cash to invest', zh: '投資現金不足' },
  'mutualFunds.errors.InsufficientCash.description': {
    en: 'Move money to your investment account, or choose a smaller amount.',
    zh: '請先將款項轉入投資戶口，或減少投資金額。',
  },
  'mutualFunds.errors.UnitsOutOfRange.title': { en: 'Please check the units', zh: '請檢查單位數目' },
  'mutualFunds.errors.UnitsOutOfRange.description': {
    en: 'You can only sell units that aren’t part of another order.',
    zh: '你最多可賣出未被其他指示佔用的單位。',
  },
  'mutualFunds.errors.Declined.title': { en: 'The order wasn’t accepted', zh: '指示未獲接納' },
  'mutualFunds.errors.Declined.description': {
    en: 'The fund house declined it, and nothing has changed in your account.',
    zh: '基金公司拒絕了此指示，你的戶口沒有任何變動。',
  },
  'mutualFunds.errors.TooLateToCancel.title': { en: 'It’s too late to cancel', zh: '已過取消時限' },
  'mutualFunds.errors.TooLateToCancel.description': {
    en: 'The order is already with the fund house.',
    zh: '指示已交由基金公司處理。',
  },
  'mutualFunds.errors.FeeRose.title': { en: 'Your fee has changed', zh: '你的收費已更改' },
  'mutualFunds.errors.FeeRose.description': {
    en: 'Nothing was ordered. Review the order again to see what it costs now.',
    zh: '指示未有發出，請重新檢視以查看最新費用。',
  },
  'mutualFunds.errors.CutOffPassed.title': { en: 'The cut-off has passed', zh: '已過截止時間' },
  'mutualFunds.errors.CutOffPassed.description': {
    en: 'Nothing was ordered. Review the order again to place it for the next dealing day.',
    zh: '指示未有發出。如要在下一個交易日處理，請重新檢視指示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
