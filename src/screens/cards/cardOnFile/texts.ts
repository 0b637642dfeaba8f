import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'cards.cardOnFile.title': { en: 'Switch bills', zh: '轉移賬單' },
  'cards.cardOnFile.serviceCode.SKYLARK_MOBILE': { en: 'Skylark Mobile', zh: '雲雀流動通訊' },
  'cards.cardOnFile.serviceCode.HARBOUR_BROADBAND': { en: 'Harbour Broadband', zh: '海港寬頻' },
  'cards.cardOnFile.accountTypeError.title': {
    en: 'Your card needs to spend from Kiv Credit',
    zh: '你的卡須以 Kiv 信貸消費',
  },
  'cards.cardOnFile.accountTypeError.body': {
    en: 'Let it spend from Kiv Credit first, then switch your bills.',
    zh: '請先將卡轉用 Kiv 信貸，再轉移賬單。',
  },
  'cards.cardOnFile.accountTypeError.body.noCredit': {
    en: 'You don’t have Kiv Credit at the moment. Apply for it first, then switch your bills.',
    zh: '你目前沒有 Kiv 信貸。請先申請，再轉移賬單。',
  },
  'cards.cardOnFile.accountTypeError.cta.apply': { en: 'Apply for Kiv Credit', zh: '申請 Kiv 信貸' },
  'cards.cardOnFile.accountTypeError.cta.linkToCredit': { en: 'Switch to Kiv Credit', zh: '轉用 Kiv 信貸' },
  'cards.cardOnFile.introService.title': { en: 'Move your bills to your Kiv card', zh: '將賬單轉至 Kiv 卡' },
  'cards.cardOnFile.introService.item1': {
    en: 'Switch several bills in one go.',
    zh: '一次過轉移多項定期賬單。',
  },
  'cards.cardOnFile.introService.item2': {
    en: 'It takes a minute, with no calls or forms.',
    zh: '只需一分鐘，毋須致電或填表。',
  },
  'cards.cardOnFile.introService.item3': {
    en: 'Future bills are charged to your card automatically.',
    zh: '日後的賬單會自動從你的卡扣賬。',
  },
  'cards.cardOnFile.introService.note': { en: 'Available with our partner merchants.', zh: '只適用於合作商戶。' },
  'cards.cardOnFile.consent.title': { en: 'We need your permission', zh: '我們需要你的同意' },
  'cards.cardOnFile.consent.find': {
    en: 'We’ll share your name and phone number with our partners to find your accounts.',
    zh: '我們會向合作商戶提供你的姓名及電話號碼，以查找你的賬戶。',
  },
  'cards.cardOnFile.consent.share': {
    en: 'Only the merchants you choose get your card’s details.',
    zh: '只有你選擇的商戶會取得你的卡資料。',
  },
  'cards.cardOnFile.consent.note': {
    en: 'You can change how you pay with the merchant at any time.',
    zh: '你可隨時向商戶更改付款方式。',
  },
  'cards.cardOnFile.consent.agree': { en: 'I agree', zh: '我同意' },
  'cards.cardOnFile.billSelection.title': { en: 'Which bills should we switch?', zh: '你想轉移哪些賬單？' },
  'cards.cardOnFile.billSelection.all': { en: 'Select all', zh: '全選' },
  'cards.cardOnFile.billSelection.clear': { en: 'Clear all', zh: '全部取消' },
  'cards.cardOnFile.billSelection.none.title': { en: 'No bills to switch', zh: '沒有可轉移的賬單' },
  'cards.cardOnFile.billSelection.none.description': {
    en: 'We found no account with our partners that isn’t on your card already.',
    zh: '在合作商戶中，找不到尚未轉至此卡的賬戶。',
  },
  'cards.cardOnFile.billSelection.confirmation.title': { en: 'Switch these bills?', zh: '確認轉移這些賬單？' },
  'cards.cardOnFile.billSelection.confirmation.subscription': { en: 'Subscription', zh: '服務' },
  'cards.cardOnFile.billSelection.confirmation.accountNo': { en: 'Account number', zh: '賬戶號碼' },
  'cards.cardOnFile.cardNotReady.title': {
    en: 'Your card can’t take over bills yet',
    zh: '你的卡暫時未能用於自動付款',
  },
  'cards.cardOnFile.cardNotReady': {
    en: 'Your card must be activated and unlocked, and spend from Kiv Credit.',
    zh: '你的卡須已啟動、未被鎖定，並以 Kiv 信貸消費。',
  },
  'cards.cardOnFile.success.title': { en: 'Your bills are switched', zh: '已轉移賬單' },
  'cards.cardOnFile.success.description': {
    en: 'The next ones are charged to your card. Pay any that you’ve already received as before.',
    zh: '下一期起會從你的卡扣賬。已收到的賬單，請照舊繳付。',
  },
  'cards.cardOnFile.success.details': { en: 'Details', zh: '詳情' },
  'cards.cardOnFile.systemDown.title': { en: 'This service is unavailable', zh: '服務暫時未能使用' },
  'cards.cardOnFile.systemDown.body': {
    en: 'Your bills haven’t changed. Please try again later.',
    zh: '你的賬單並無更改，請稍後再試。',
  },
  'cards.cardOnFile.systemDown.button.backToDashboard': { en: 'Back to home', zh: '返回主頁' },
  'cards.cardOnFile.systemDown.button.chatToSupport': { en: 'Chat with us', zh: '與我們對話' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
