import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'insurance.common.paymentOption.credit': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  'insurance.common.paymentOption.cash': { en: 'Main account', zh: '主要戶口' },
  'insurance.changePayment.failed': {
    en: 'We couldn’t confirm the change. Please try again.',
    zh: '未能確認更改，請再試一次。',
  },
  'insurance.cta.selectPaymentMethod': { en: 'Pay premiums from', zh: '選擇付款方式' },
  'insurance.purchase.payFrom': { en: 'Pay from', zh: '付款方式' },
  'insurance.purchase.confirm': { en: 'Confirm and apply', zh: '確認投保' },
  'insurance.purchase.success.title': { en: 'You’re covered', zh: '投保成功' },
  'insurance.purchase.success.upcoming': { en: 'You’re covered from {date}', zh: '{date}起受保' },
  'insurance.purchase.success.description': {
    en: 'Your policy and its documents are in your insurance overview.',
    zh: '你可在「保險總覽」查看保單及相關文件。',
  },
  'insurance.purchase.inReview.title': { en: 'Application received', zh: '已收到你的申請' },
  'insurance.purchase.inReview.description': {
    en: 'Ostrel is reviewing it. You pay nothing unless it is accepted.',
    zh: 'Ostrel 正在審核你的申請，批核前不會收取保費。',
  },
  'insurance.purchase.number': { en: 'Policy number', zh: '保單編號' },
  'insurance.purchase.starts': { en: 'Cover starts', zh: '保障生效日' },

  'insurance.refusal.title': { en: 'We can’t take this application', zh: '未能接受此申請' },
  'insurance.refusal.AGE': { en: 'This cover isn’t offered at your age.', zh: '你的年齡不在此計劃的投保範圍內。' },
  'insurance.refusal.IDENTITY_DOCUMENT': {
    en: 'This cover is for holders of a Hong Kong identity card.',
    zh: '此計劃只供香港身份證持有人投保。',
  },
  'insurance.refusal.OCCUPATION': {
    en: 'Ostrel doesn’t cover the occupation that we have on record. If it has changed, update it and try again.',
    zh: 'Ostrel 不承保你現時登記的職業。如職業已有變更，請更新後再試。',
  },
  'insurance.refusal.ALREADY_COVERED': {
    en: 'You already have this cover, or have applied for it. You can apply again once it has ended.',
    zh: '你已持有或已申請此保障，待其終止後便可再次投保。',
  },
  'insurance.refusal.HOME_COVERED': {
    en: 'This home is already covered on some of those days, and nothing was charged. The new cover can start the day after the present one ends.',
    zh: '此住所於部分日期已有保障，我們並未扣款。新保障可於現有保障完結翌日開始。',
  },
  'insurance.refusal.MAINTENANCE': {
    en: 'Ostrel is updating its systems. Nothing was charged. Please try again later.',
    zh: 'Ostrel 正進行系統維護，我們未有收取任何費用，請稍後再試。',
  },
  'insurance.refusal.INSUFFICIENT_FUNDS': {
    en: 'There isn’t enough to pay the premium. Add money or choose another way to pay.',
    zh: '可用金額不足以繳付保費。請存入款項或選擇其他付款方式。',
  },
  'insurance.refusal.CREDIT_ON_HOLD': {
    en: 'Kiv Credit is on hold until you’ve paid what is overdue, and nothing was charged. Choose another way to pay.',
    zh: 'Kiv 信貸因逾期還款而暫停使用，清還後即可恢復。我們並未扣款，請選擇其他付款方式。',
  },
  'insurance.refusal.PRICE_CHANGED': {
    en: 'The price has changed, and nothing was charged. Check it and confirm again.',
    zh: '保費已有變動，我們未有收取任何費用。請核對後再次確認。',
  },
  'insurance.refusal.PAYMENT_METHOD_NOT_OFFERED': {
    en: 'Kiv Credit can’t pay the premium any more, and nothing was charged. Check what pays now and confirm again.',
    zh: 'Kiv 信貸已不能繳付保費，我們未有收取任何費用。請核對付款方式後再次確認。',
  },
  'insurance.refusal.REJECTED': {
    en: 'Ostrel can’t offer you this cover at the moment. Nothing was charged.',
    zh: 'Ostrel 暫時未能為你提供此保障，我們未有收取任何費用。',
  },
  'insurance.refusal.COVER_DATES': {
    en: 'Cover can’t start on that day. Nothing was charged. Go back and pick the dates again.',
    zh: '保障未能在該日生效，我們並未扣款。請返回重新選擇日期。',
  },
  'insurance.refusal.ADDRESS': {
    en: 'Ostrel can’t use one of the addresses. Nothing was charged. Go back and check them.',
    zh: 'Ostrel 未能接受所填的地址，我們並未扣款。請返回核對。',
  },
  'insurance.refusal.traveller': {
    en: 'Nothing was charged. Check each traveller’s name, date of birth and document number.',
    zh: '我們並未扣款。請核對每位旅客的姓名、出生日期及證件號碼。',
  },
  'insurance.refusal.other': {
    en: 'Nothing was charged. Check your details, or try again later.',
    zh: '我們未有收取任何費用。請核對資料，或稍後再試。',
  },
  'insurance.cannotApply.title': { en: 'You can’t apply right now', zh: '暫時未能投保' },
  'insurance.cannotApply.unchecked': {
    en: 'We couldn’t check whether this cover is open to you. Please try again in a moment.',
    zh: '未能核實你的投保資格，請稍後再試。',
  },
  'insurance.cannotApply.editOccupation': { en: 'Update occupation', zh: '更新職業' },

  'insurance.common.disclaimer': {
    en: 'Underwritten by Ostrel. Read the disclaimer',
    zh: '由 Ostrel 承保，請參閱免責聲明',
  },
  'insurance.legal.read': {
    en: 'Please read the {declarations} and the {wording}.',
    zh: '請細閱{declarations}及{wording}。',
  },
  'insurance.legal.declarations': { en: 'declarations', zh: '投保聲明' },
  'insurance.legal.wording': { en: 'policy wording', zh: '保單條款' },
  'insurance.legal.accept': {
    en: 'I accept both, and agree that Kiv shares my details with Ostrel for this policy.',
    zh: '我接受以上內容，並同意 Kiv 就此保單向 Ostrel 提供我的資料。',
  },
  'insurance.planDocuments.title': { en: 'Good to know', zh: '計劃資料' },
  'insurance.planDocuments.benefits': { en: 'Schedule of benefits', zh: '保障範圍表' },
  'insurance.planDocuments.wording': { en: 'Policy wording', zh: '保單條款' },
  'insurance.planDocuments.promotion': { en: 'Campaign terms', zh: '推廣條款' },
  'insurance.planDocuments.faq': { en: 'FAQs', zh: '常見問題' },

  'insurance.productDetail.continue': { en: 'Continue', zh: '繼續' },
  'insurance.productDetail.highlights': { en: 'Highlight {page} of {count}', zh: '計劃特點 {page}／{count}' },
  'insurance.productDetail.specialOffer': { en: 'Welcome offer', zh: '迎新優惠' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
