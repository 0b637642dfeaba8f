/*
 * Supplies the bilingual wording for investment activity: trade and stock orders, order changes,
 * baskets, share offer applications, cash movements and outgoing stock transfers. One object
 * literal is passed to defineTexts, and its type is then merged into the shared Texts interface,
 * so an entry is written once and is known to both the running code and the compiler. The lookup
 * tables in tradingStatuses refer to these entries by key and import this module for its effect
 * alone. Some kinds of activity have both a label and a sentence here, while others, such as
 * baskets and refunds, have only a sentence.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys follow two patterns. Sentences normally sit under activityDetail with a statusDescription
 * segment, but those for investmentStockOrder sit under activityStatus and end in .description, so
 * "open" is the label and "open.description" its sentence. Trade orders and stock orders repeat
 * some sentences word for word under separate keys, so a change of wording has to be made in both.
 * The cancelling sentences say the order can still be filled, because a request to cancel isn't
 * yet a cancellation. English strings use the curly apostrophe, since a straight one would end the
 * single-quoted literal.
 */
const texts = defineTexts({
  'transactions.activityStatus.investmentTradeOrder.open': { en: 'Open', zh: '未成交' },
  'transactions.activityStatus.investmentTradeOrder.rejected': { en: 'Rejected', zh: '已拒絕' },
  'transactions.activityStatus.investmentTradeOrder.cancellationPending': { en: 'Cancelling', zh: '取消中' },
  'transactions.activityStatus.investmentTradeOrder.cancelled': { en: 'Cancelled', zh: '已取消' },
  'transactions.activityDetail.investmentTradeOrder.statusDescription.open': {
    en: 'Your order hasn’t been filled yet. It’s waiting for the market to open, or to reach your price.',
    zh: '你的指示尚未成交，正等待開市或市價達到你的限價。',
  },
  'transactions.activityDetail.investmentTradeOrder.statusDescription.completed': {
    en: 'Your order has been filled in full.',
    zh: '你的指示已全部成交。',
  },
  'transactions.activityDetail.investmentTradeOrder.statusDescription.rejected': {
    en: 'Your order was rejected. Whatever was set aside for it is available again.',
    zh: '你的指示已被拒絕，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityDetail.investmentTradeOrder.statusDescription.cancellationPending': {
    en: 'We’ve asked to cancel your order. It can still be filled until that’s confirmed.',
    zh: '我們已要求取消你的指示。在確認取消前，指示仍有可能成交。',
  },
  'transactions.activityDetail.investmentTradeOrder.statusDescription.cancelled': {
    en: 'Your order was cancelled. Whatever was set aside for it is available again.',
    zh: '你的指示已取消，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityStatus.investmentModifyOrder.status.accepted': { en: 'Change received', zh: '已收到更改' },
  'transactions.activityStatus.investmentModifyOrder.status.rejected': { en: 'Change rejected', zh: '更改被拒絕' },
  'transactions.activityStatus.investmentModifyOrder.status.confirmed': { en: 'Change confirmed', zh: '更改已確認' },
  'transactions.activityStatus.investmentStockOrder.open': { en: 'Open', zh: '未成交' },
  'transactions.activityStatus.investmentStockOrder.partiallyCompleted': { en: 'Partly filled', zh: '部分成交' },
  'transactions.activityStatus.investmentStockOrder.completed': { en: 'Filled', zh: '已成交' },
  'transactions.activityStatus.investmentStockOrder.cancelling': { en: 'Cancelling', zh: '取消中' },
  'transactions.activityStatus.investmentStockOrder.cancelled': { en: 'Cancelled', zh: '已取消' },
  'transactions.activityStatus.investmentStockOrder.expired': { en: 'Expired', zh: '已過期' },
  'transactions.activityStatus.investmentStockOrder.rejected': { en: 'Rejected', zh: '已拒絕' },
  'transactions.activityStatus.investmentStockOrder.open.description': {
    en: 'Your order hasn’t been filled yet. It’s waiting for the market to open, or to reach your price.',
    zh: '你的指示尚未成交，正等待開市或市價達到你的限價。',
  },
  'transactions.activityStatus.investmentStockOrder.partiallyCompleted.description': {
    en: 'Part of your order has been filled.',
    zh: '你的指示已部分成交。',
  },
  'transactions.activityStatus.investmentStockOrder.endedInPart.description': {
    en: 'Part of your order was filled, and the rest has ended. What was set aside for it is available again.',
    zh: '你的指示已部分成交，其餘部分已失效，為其預留的款項或持倉已可再次使用。',
  },
  'transactions.activityStatus.investmentStockOrder.completed.description': {
    en: 'Your order has been filled in full.',
    zh: '你的指示已全部成交。',
  },
  'transactions.activityStatus.investmentStockOrder.cancelling.description': {
    en: 'We’ve asked to cancel your order. It can still be filled until that’s confirmed.',
    zh: '我們已要求取消你的指示。在確認取消前，指示仍有可能成交。',
  },
  'transactions.activityStatus.investmentStockOrder.cancelled.description': {
    en: 'Your order was cancelled. Whatever was set aside for it is available again.',
    zh: '你的指示已取消，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityStatus.investmentStockOrder.expired.description': {
    en: 'Your order expired before it was filled.',
    zh: '你的指示在成交前已過期。',
  },
  'transactions.activityStatus.investmentStockOrder.rejected.description': {
    en: 'Your order was rejected. Whatever was set aside for it is available again.',
    zh: '你的指示已被拒絕，預留的款項或持倉已可再次使用。',
  },
  'transactions.activityDetail.investmentCashPatching.statusDescription.completed': {
    en: 'We’ve adjusted the cash in your investment account.',
    zh: '我們已調整你投資戶口的現金結餘。',
  },
  'transactions.activityDetail.investmentCashDistribution.statusDescription.completed': {
    en: 'The distribution has been paid into your investment account.',
    zh: '派發的款項已存入你的投資戶口。',
  },
  'transactions.activityDetail.investmentBasketOrder.statusDescription.pending': {
    en: 'None of the orders in your basket has been filled yet.',
    zh: '組合內的指示尚未成交。',
  },
  'transactions.activityDetail.investmentBasketOrder.statusDescription.partiallyExecuted': {
    en: 'Some of the orders in your basket have been filled or have ended.',
    zh: '組合內部分指示已成交或已結束。',
  },
  'transactions.activityDetail.investmentBasketOrder.statusDescription.completed': {
    en: 'All the orders in your basket have been processed.',
    zh: '組合內所有指示已處理完畢。',
  },
  'transactions.activityDetail.investmentBasketOrder.statusDescription.cancelled': {
    en: 'None of the orders in your basket were carried out, and no money was taken.',
    zh: '組合內的指示均未執行，並無扣款。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.pending': {
    en: 'We’re submitting your application.',
    zh: '我們正在提交你的認購申請。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.received': {
    en: 'We have your application. Its money is set aside until the allotment.',
    zh: '我們已收到你的申請，款項將預留至公布配發結果。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.rejected': {
    en: 'Your application was rejected, and your money is back in your investment account.',
    zh: '你的申請已被拒絕，款項已退回你的投資戶口。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.completed': {
    en: 'The allotment result is out.',
    zh: '配發結果已經公布。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.cancelled': {
    en: 'This application was cancelled or changed. The money set aside for it has been released.',
    zh: '此申請已取消或更改，為其預留的款項已解除預留。',
  },
  'transactions.activityDetail.investmentIPOSubscription.statusDescription.processing': {
    en: 'The offer has closed. We’re waiting for the allotment result.',
    zh: '認購已截止，我們正等待配發結果。',
  },
  'transactions.activityDetail.investmentIPORefund.statusDescription.completed': {
    en: 'We’ve returned what was left of your payment after the cost of your shares.',
    zh: '扣除獲配發股份的費用後，餘款已經退回。',
  },
  'transactions.activityStatus.investmentStockTransferOutGroup.pending': { en: 'Transferring', zh: '轉出中' },
  'transactions.activityStatus.investmentStockTransferOutGroup.rejected': { en: 'Rejected', zh: '已拒絕' },
  'transactions.activityStatus.investmentStockTransferOutGroup.completed': { en: 'Transferred', zh: '已轉出' },
  'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.pending': {
    en: 'We’re arranging the transfer of your stocks with your broker.',
    zh: '我們正與你的券商安排轉出你的股票。',
  },
  'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.rejected': {
    en: 'We couldn’t transfer your stocks. Your holdings haven’t changed.',
    zh: '未能轉出你的股票，你的持倉沒有改變。',
  },
  'transactions.activityDetail.investmentStockTransferOutGroup.statusDescription.completed': {
    en: 'Your broker has received your stocks.',
    zh: '你的券商已收到你的股票。',
  },
  'transactions.activityStatus.investmentStockTransferOutItem.pending': { en: 'Transferring', zh: '轉出中' },
  'transactions.activityStatus.investmentStockTransferOutItem.rejected': { en: 'Rejected', zh: '已拒絕' },
  'transactions.activityStatus.investmentStockTransferOutItem.completed': { en: 'Transferred', zh: '已轉出' },
  'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.pending': {
    en: 'We’re arranging the transfer of this stock with your broker.',
    zh: '我們正與你的券商安排轉出此股票。',
  },
  'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.rejected': {
    en: 'We couldn’t transfer this stock. Your holdings haven’t changed.',
    zh: '未能轉出此股票，你的持倉沒有改變。',
  },
  'transactions.activityDetail.investmentStockTransferOutItem.statusDescription.completed': {
    en: 'Your broker has received this stock.',
    zh: '你的券商已收到此股票。',
  },
});

/**
 * This adds to the existing defineTexts module instead of declaring a new one, because the import
 * at the top makes this file a module itself. The path has to resolve to the same module as that
 * import, or the keys would land in the wrong place. The block exists only for the compiler and
 * vanishes from the running code. Its types apply wherever this file is part of the compilation,
 * even in code that never imports it, so a forgotten runtime import of these texts wouldn't show
 * up as a type error.
 */
declare module '#/core/texts/defineTexts' {
  // Interfaces of the same name merge, so this clause adds its entries to those that the other
  // text files contribute in the same way. Taking them from typeof texts means that adding,
  // renaming or removing an entry in the literal changes Texts at once, with no second list to
  // maintain. The constant is needed for this line as well as for the call that creates it: typeof
  // can only query a named value, so the result of defineTexts can't simply be dropped.
  interface Texts extends TextsOf<typeof texts> {}
}
