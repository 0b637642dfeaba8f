import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.replacement.title': { en: 'Replace card', zh: '補發新卡' },
  'cards.replacement.free': { en: 'Free', zh: '免費' },
  'cards.replacement.reason.title': { en: 'Why do you need a new card?', zh: '為何需要補發新卡？' },
  'cards.replacement.reason.LOST': { en: 'I lost my card', zh: '我遺失了卡' },
  'cards.replacement.reason.STOLEN': { en: 'It was stolen or misused', zh: '卡被盜或被盜用' },
  'cards.replacement.reason.DAMAGED': { en: 'It’s damaged', zh: '卡已損壞' },
  'cards.replacement.reason.NOT_RECEIVED': { en: 'It never arrived', zh: '我沒有收到卡' },
  'cards.replacement.reason.CARD_RENEWAL': { en: 'It expires soon', zh: '卡即將到期' },
  'cards.replacement.reason.OTHER': { en: 'Another reason', zh: '其他原因' },
  'cards.replacement.cardType.title': { en: 'Choose your card', zh: '選擇你的卡' },
  'cards.replacement.cardType.plastic': { en: 'Plastic card', zh: '膠卡' },
  'cards.replacement.cardType.metal': { en: 'Metal card', zh: '金屬卡' },
  'cards.replacement.name.title': { en: 'How should we print your name?', zh: '你想如何在卡上印上姓名？' },
  'cards.replacement.name.SURNAME_FIRST': { en: 'Surname first', zh: '姓氏在前' },
  'cards.replacement.name.GIVEN_NAME_FIRST': { en: 'Given name first', zh: '名字在前' },
  'cards.replacement.costInfo.title': { en: 'There’s a fee for this card', zh: '補發此卡需要收費' },
  'cards.replacement.costInfo.description': {
    en: 'We’ll take {replacementFee} HKD from your main account when you confirm.',
    zh: '確認後，我們會從你的主要戶口扣除 {replacementFee} HKD。',
  },
  'cards.replacement.replaceFeeWaived.title': { en: 'This one’s on us', zh: '今次費用全免' },
  'cards.replacement.replaceFeeWaived.description': {
    en: 'We’ve waived the fee of {replacementFee} HKD.',
    zh: '我們已為你豁免 {replacementFee} HKD 的費用。',
  },
  'cards.replacement.metalCard.title': { en: 'Your new card will be plastic', zh: '你的新卡將會是膠卡' },
  'cards.replacement.metalCard.description': {
    en: 'We’ll replace your metal card with a plastic one, free of charge.',
    zh: '我們會免費以膠卡取代你的金屬卡。',
  },
  'cards.replacement.insufficientBalance.title': { en: 'Not enough money for the fee', zh: '結餘不足以支付費用' },
  'cards.replacement.insufficientBalance.description': {
    en: 'You need {replacementFee} HKD in your main account to order this card.',
    zh: '主要戶口須有 {replacementFee} HKD 才可申請此卡。',
  },
  'cards.replacement.insufficientBalance.addMoney': { en: 'Add money', zh: '存入款項' },
  'cards.replacement.address.title': { en: 'We’ll send it to this address', zh: '我們會將新卡寄往此地址' },
  'cards.replacement.address.update': { en: 'Update address', zh: '更新地址' },
  'cards.replacement.wallet.title': { en: 'Before you order', zh: '申請前請留意' },
  'cards.replacement.wallet.oldCardStops': {
    en: 'Your current card stops working as soon as you confirm.',
    zh: '確認後，你現有的卡會即時失效。',
  },
  'cards.replacement.wallet.oldCardStopped': {
    en: 'Your current card no longer works.',
    zh: '你現有的卡已停用。',
  },
  'cards.replacement.wallet.oldCardsStop': {
    en: 'Your current card and the one on its way to you stop working as soon as you confirm.',
    zh: '確認後，你現有的卡及正在寄送的卡會即時失效。',
  },
  'cards.replacement.wallet.sentCardStops': {
    en: 'The card we sent you before won’t work any more, even if it still arrives.',
    zh: '我們之前寄出的卡將會失效，即使其後送達亦無法使用。',
  },
  'cards.replacement.wallet.oldCardStays': {
    en: 'Your current card works until you activate the new one.',
    zh: '啟動新卡前，你仍可使用現有的卡。',
  },
  'cards.replacement.wallet.addAgain': {
    en: 'Once you’ve activated the new card, add it to your phone’s wallet.',
    zh: '啟動新卡後，請將其重新加入手機錢包。',
  },
  'cards.replacement.wallet.merchants': {
    en: 'Give the new number to merchants who bill you regularly.',
    zh: '請向定期收費的商戶提供新卡號碼。',
  },
  'cards.replacement.wallet.review': { en: 'Review order', zh: '核對申請' },
  'cards.replacement.confirm.title': { en: 'Order your new card?', zh: '確認申請新卡？' },
  'cards.replacement.field.card': { en: 'Card', zh: '卡類別' },
  'cards.replacement.field.name': { en: 'Name on card', zh: '卡上姓名' },
  'cards.replacement.field.address': { en: 'Send to', zh: '郵寄地址' },
  'cards.replacement.field.fee': { en: 'Fee', zh: '手續費' },
  'cards.replacement.field.expiry': { en: 'Expires', zh: '到期日' },
  'cards.replacement.success.title': { en: 'Your new card is ordered', zh: '已申請新卡' },
  'cards.replacement.success.description': {
    en: 'Activate it in the app when it arrives.',
    zh: '收到新卡後，請在應用程式內啟動。',
  },
  'cards.replacement.limitWarning.title': { en: 'A new card is already on its way', zh: '新卡已在處理中' },
  'cards.replacement.limitWarning.description': {
    en: 'You can order one card a day. If you need another, come back tomorrow.',
    zh: '每日只可申請一張卡。如有需要，請明日再試。',
  },
  'cards.replacement.interruption.title': { en: 'We’re finishing your order', zh: '我們正在完成你的申請' },
  'cards.replacement.interruption.description': {
    en: 'It’s taking longer than usual. There’s no need to order again: we’ll keep you posted.',
    zh: '處理時間比平常長。你毋須再次申請，我們會通知你最新進度。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
