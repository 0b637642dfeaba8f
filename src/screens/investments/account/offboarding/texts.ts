import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.offboarding.navBar': { en: 'Close investment account', zh: '結束投資戶口' },
  'investments.offboarding.keepOpen': { en: 'Keep my account', zh: '保留戶口' },
  'investments.offboarding.start.subtitle': { en: 'Leaving Invest?', zh: '要離開投資服務嗎？' },
  'investments.offboarding.start.description': {
    en: 'This closes your investment account only. Your bank account, card and savings stay as they are.',
    zh: '這只會結束你的投資戶口。你的銀行戶口、Kiv 卡及儲蓄不受影響。',
  },
  'investments.offboarding.start.primaryButton': { en: 'Continue', zh: '繼續' },
  'investments.offboarding.info.title': { en: 'Before you go', zh: '結束戶口前' },
  'investments.offboarding.info.holdings.title': { en: 'Nothing may be left', zh: '須先清空戶口' },
  'investments.offboarding.info.holdings.description': {
    en: 'Sell or transfer what you hold, and move your investment cash out.',
    zh: '請先賣出或轉出持有的投資，並轉出投資現金。',
  },
  'investments.offboarding.info.permissions.title': {
    en: 'Your plans and permissions end',
    zh: '月供計劃及交易權限會終止',
  },
  'investments.offboarding.info.permissions.description': {
    en: 'Monthly plans stop. US trading, crypto and derivatives have to be enabled again in a new account.',
    zh: '月供計劃會停止。日後重新開戶時，須再次啟用美股、加密貨幣及衍生產品交易。',
  },
  'investments.offboarding.info.documents.title': { en: 'Your documents stay', zh: '文件會予以保留' },
  'investments.offboarding.info.documents.description': {
    en: 'You can read your statements in the app for as long as you bank with us.',
    zh: '只要你仍是本行客戶，便可隨時在應用程式內查閱月結單。',
  },
  'investments.offboarding.info.cta': { en: 'Check my account', zh: '檢查戶口' },
  'investments.offboarding.success.title': { en: 'Your account is ready to close', zh: '現可結束戶口' },
  'investments.offboarding.success.description': {
    en: 'Nothing is held, ordered or on its way.',
    zh: '戶口沒有持倉、未完成的指示或待交收款項。',
  },
  'investments.offboarding.success.cta': { en: 'Close my account', zh: '結束戶口' },
  'investments.offboarding.confirm.title': { en: 'Close your investment account?', zh: '確定結束投資戶口？' },
  'investments.offboarding.confirm.description': {
    en: 'This can’t be undone. To invest again, you’d have to apply for a new account.',
    zh: '結束後將無法復原。如要再次投資，須重新申請戶口。',
  },
  'investments.offboarding.failure.title': { en: 'Almost there', zh: '尚有未完成的事項' },
  'investments.offboarding.failure.description': {
    en: 'Your account can close once this is done:',
    zh: '完成以下事項後，便可結束戶口：',
  },
  'investments.offboarding.failure.holdings.title': { en: 'Sell or transfer your investments', zh: '賣出或轉出投資' },
  'investments.offboarding.failure.holdings.description': {
    en: 'You still hold stocks, funds or virtual assets.',
    zh: '你仍持有股票、基金或虛擬資產。',
  },
  'investments.offboarding.failure.orders.title': { en: 'Cancel open orders', zh: '取消未完成的指示' },
  'investments.offboarding.failure.orders.description': {
    en: 'Or wait until they are filled or expire. Dividends that you are still owed have to arrive first, too.',
    zh: '或等候指示成交或到期。尚未派發的股息亦須先到賬。',
  },
  'investments.offboarding.failure.cash.title': { en: 'Move your cash out', zh: '轉出現金' },
  'investments.offboarding.failure.cash.description': {
    en: 'Money from a sale can be moved once it’s settled, a few trading days later. Top up a foreign balance that is too small to exchange.',
    zh: '賣出投資所得的款項須待數個交易日後交收，方可轉出。外幣結餘太少，未能兌換的，可先補足。',
  },
  'investments.offboarding.failure.cta': { en: 'Check again', zh: '再次檢查' },
  'investments.offboarding.process.title': { en: 'Your investment account is closed', zh: '投資戶口已結束' },
  'investments.offboarding.process.description': {
    en: 'Thank you for investing with us.',
    zh: '多謝你使用我們的投資服務。',
  },
  'investments.offboarding.submitted.title': { en: 'Your investment account is closed', zh: '投資戶口已結束' },
  'investments.offboarding.submitted.description': {
    en: 'Your statements stay here. If you want to invest again, a new account takes a few minutes.',
    zh: '月結單會保留在此。如想再次投資，只需數分鐘便可開立新戶口。',
  },
  'investments.offboarding.submitted.apply': { en: 'Open a new account', zh: '開立新戶口' },
  'investments.offboarding.submitted.documents': { en: 'See my documents', zh: '查看文件' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
