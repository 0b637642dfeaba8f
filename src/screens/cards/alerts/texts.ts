import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'login.moreMenu.changeLanguage': { en: '繁體中文', zh: 'English' },
  'fraud.transactionReview.title': { en: 'Check this payment', zh: '核實交易' },
  'fraud.transactionReview.card': { en: 'Card ending {last4}', zh: '尾號 {last4} 的卡' },
  'fraud.transactionReview.description': {
    en: 'This payment looks unusual for your card, so we’d like to check it with you.',
    zh: '這項交易與你平日的用卡習慣不同，因此想向你核實。',
  },
  'fraud.transactionReview.vhr.boldText': {
    en: 'We locked your card to keep it safe.',
    zh: '為保障安全，我們已鎖定你的卡。',
  },
  'fraud.transactionReview.vhr.description': {
    en: 'If you made this payment, tell us and we’ll unlock it.',
    zh: '如交易由你本人進行，確認後我們便會解鎖。',
  },
  'fraud.transactionReview.ctaHeading': { en: 'Did you make this payment?', zh: '這項交易是否由你本人進行？' },
  'fraud.transactionReview.footerTitle.isFraud': {
    en: 'You reported this payment on {respondedAt}.',
    zh: '你已於 {respondedAt} 舉報這項交易。',
  },
  'fraud.transactionReview.footerTitle.isNotFraud': {
    en: 'You confirmed this payment on {respondedAt}.',
    zh: '你已於 {respondedAt} 確認這項交易。',
  },
  'fraud.transactionReview.approved.title': { en: 'Thanks for confirming', zh: '多謝你的確認' },
  'fraud.transactionReview.approved.description': {
    en: 'There’s nothing more to do about this payment.',
    zh: '你毋須再處理這項交易。',
  },
  'fraud.transactionReview.approved.unlocked': {
    en: 'Your card is unlocked. If the payment was declined, please make it again.',
    zh: '你的卡已解鎖。如交易曾被拒絕，請重新付款。',
  },
  'fraud.transactionReview.approved.next': { en: 'Check the next payment', zh: '核實下一項交易' },
  'fraud.transactionReview.rejected.title': { en: 'Let’s keep your money safe', zh: '讓我們保障你的存款' },
  'fraud.transactionReview.rejected.description': {
    en: 'We’ll block this card for good, and our fraud team will go through your payments with you.',
    zh: '我們會永久停用此卡，防詐騙團隊會與你一同核對交易。',
  },
  'fraud.transactionReview.rejected.callNow': { en: 'Report and talk now', zh: '舉報並立即通話' },
  'fraud.transactionReview.rejected.callLater': { en: 'Report and call me later', zh: '舉報並稍後致電給我' },
  'fraud.transactionReview.rejected.previously': { en: 'I’ve already reported it', zh: '我早前已舉報' },
  'fraud.transactionReview.reported.title': { en: 'Your card is blocked', zh: '你的卡已停用' },
  'fraud.transactionReview.reported.description': {
    en: 'We have your report. You can order a new card now.',
    zh: '我們已收到你的舉報。你現在可以申請新卡。',
  },
  'fraud.transactionReview.reported.hasNewCard': {
    en: 'We have your report. Your new card has been made already: activate it as soon as it arrives.',
    zh: '我們已收到你的舉報。你的新卡已經製作，收到後請立即啟動。',
  },
  'fraud.transactionReview.reported.earlierCard': {
    en: 'Thanks for reporting it',
    zh: '多謝你的舉報',
  },
  'fraud.transactionReview.reported.hasWorkingCard': {
    en: 'That payment was made with an earlier card, which is blocked for good. The card you use now isn’t affected.',
    zh: '該交易以你之前的卡進行，該卡已永久停用。你現時使用的卡不受影響。',
  },
  'fraud.transactionReview.reported.later': {
    en: 'Our fraud team will call you within one working day. We never ask for your PIN or passcode.',
    zh: '防詐騙團隊會在一個工作天內致電給你。我們絕不會索取你的卡密碼或登入密碼。',
  },
  'fraud.transactionReview.reported.replace': { en: 'Order a new card', zh: '申請新卡' },
  'fraud.transactionReview.callNow.title': { en: 'Talk to our fraud team', zh: '聯絡防詐騙團隊' },
  'fraud.transactionReview.callNow.description': {
    en: 'They have your report, and answer day and night on {hotline}.',
    zh: '團隊已收到你的舉報，你可 24 小時致電 {hotline}。',
  },
  'fraud.transactionReview.callNow.call': { en: 'Call now', zh: '立即致電' },
  'cards.rdx.oobVerification.prompt.title': { en: 'Online purchase', zh: '網上交易' },
  'cards.rdx.oobVerification.prompt.description': {
    en: 'Approve only if you’re making this purchase yourself, right now.',
    zh: '只有在你本人正在進行這項交易時，才可確認。',
  },
  'cards.rdx.oobVerification.prompt.expiringIn': { en: 'Time left', zh: '剩餘時間' },
  'cards.rdx.oobVerification.prompt.approve': { en: 'Approve', zh: '確認交易' },
  'cards.rdx.oobVerification.prompt.reject': { en: 'Reject', zh: '拒絕交易' },
  'cards.rdx.oobVerification.approved.title': { en: 'Purchase approved', zh: '已確認交易' },
  'cards.rdx.oobVerification.approved.description': {
    en: 'Go back to {merchantName} to finish.',
    zh: '請返回 {merchantName} 完成交易。',
  },
  'cards.rdx.oobVerification.declined.title': { en: 'Your card was declined', zh: '交易被拒' },
  'cards.rdx.oobVerification.declined.description': {
    en: 'We have your approval, but nothing was paid to {merchantName}. Check that your card is unlocked, and that your balance and daily limits cover the purchase.',
    zh: '我們已收到你的確認，但沒有向 {merchantName} 支付任何款項。請檢查卡是否已鎖定，以及結餘和每日限額是否足夠。',
  },
  'cards.rdx.oobVerification.rejected.title': { en: 'Purchase rejected', zh: '已拒絕交易' },
  'cards.rdx.oobVerification.rejected.description': {
    en: 'Nothing was paid to {merchantName}. If somebody else has your card’s details, lock the card.',
    zh: '沒有向 {merchantName} 支付任何款項。如懷疑卡資料外洩，請鎖定你的卡。',
  },
  'cards.rdx.oobVerification.expired.title': { en: 'Time ran out', zh: '已超過時限' },
  'cards.rdx.oobVerification.expired.description': {
    en: 'Nothing was paid to {merchantName}. To go ahead, start the purchase again.',
    zh: '沒有向 {merchantName} 支付任何款項。如要繼續，請重新付款。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
