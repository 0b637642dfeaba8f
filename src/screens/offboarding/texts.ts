/*
 * Holds the wording of the account-closing flow in English and Chinese, keyed by dotted names that
 * follow the flow from its start page to the goodbye page. defineTexts runs once when the module
 * is loaded, so code that shows these texts depends on this module having been imported somewhere.
 * The type of the same table is then merged into the shared Texts interface, which makes the keys
 * known to the type checker. The last entries belong to error codes rather than to a page, and
 * come as a title with a description.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A key is part of the code, while its wording is not: renaming a key means changing its users
 * too, but rewording touches only this table. Give both languages together, because an entry
 * carries one string for each. The entries ending in .image have the same value in both languages
 * since they hold a name, not prose, so they must not be translated. The group keys MONEY,
 * PRODUCTS and BEFORE_YOU_GO are in capitals, unlike their neighbours, and must keep that exact
 * spelling. Curly apostrophes, as in “can’t”, also keep the single-quoted strings intact, where a
 * straight one would end the string.
 */
const texts = defineTexts({
  'offboarding.title': { en: 'Close account', zh: '結束戶口' },
  'offboarding.keep': { en: 'Keep my account', zh: '保留戶口' },
  'offboarding.start.title': { en: 'Thinking of leaving?', zh: '打算離開我們？' },
  'offboarding.start.description': {
    en: 'Closing is free and takes a few minutes. First, could one of these help?',
    zh: '結束戶口費用全免，只需數分鐘。不過，以下方法或許幫到你？',
  },
  'offboarding.suggestion.help': { en: 'Something went wrong?', zh: '遇到問題？' },
  'offboarding.suggestion.help.cta': { en: 'Get help', zh: '取得協助' },
  'offboarding.suggestion.marketing': { en: 'Too many messages?', zh: '訊息太多？' },
  'offboarding.suggestion.marketing.cta': { en: 'Choose fewer', zh: '減少訊息' },
  'offboarding.suggestion.security': { en: 'Worried about fraud?', zh: '擔心被騙？' },
  'offboarding.suggestion.security.cta': { en: 'Lock your money', zh: '鎖定資金' },
  'offboarding.missingOut.title': { en: 'What you’ll give up', zh: '你將失去的禮遇' },
  'offboarding.missingOut.description': {
    en: 'Tick each one to show that you understand.',
    zh: '請逐項剔選，表示你已明白。',
  },
  'offboarding.missingOut.zephyr': { en: 'Earning Zephyr miles with Kiv', zh: '透過 Kiv 賺取 Zephyr 里數' },
  'offboarding.missingOut.zephyr.image': { en: 'OffboardingZephyr', zh: 'OffboardingZephyr' },
  'offboarding.missingOut.cashback': { en: 'Cashback when you pay with your card', zh: '以卡簽賬的現金回贈' },
  'offboarding.missingOut.cashback.image': { en: 'OffboardingCashback', zh: 'OffboardingCashback' },
  'offboarding.missingOut.newFunds': {
    en: 'Daily interest and better rates for new funds',
    zh: '每日計息及新資金優惠利率',
  },
  'offboarding.missingOut.newFunds.image': { en: 'OffboardingNewFunds', zh: 'OffboardingNewFunds' },
  'offboarding.reasons.title': { en: 'Why are you leaving?', zh: '為甚麼想結束戶口？' },
  'offboarding.reasons.description': { en: 'Choose all that apply.', zh: '可選多項。' },
  'offboarding.reasons.moreProducts': { en: 'I need more products', zh: '我需要更多產品' },
  'offboarding.reasons.ratesNotCompetitive': { en: 'The rates aren’t competitive', zh: '利率不夠吸引' },
  'offboarding.reasons.poorBankExperience': { en: 'I had a poor experience', zh: '體驗欠佳' },
  'offboarding.reasons.dontNeedKivAnymore': { en: 'I don’t need Kiv any more', zh: '我不再需要 Kiv' },
  'offboarding.reasons.notSafeSecure': { en: 'I don’t feel safe', zh: '我覺得不夠安全' },
  'offboarding.reasons.other': { en: 'Another reason, in English', zh: '其他原因（請以英文填寫）' },
  'offboarding.reasons.note': {
    en: 'You can leave now and carry on later, from your account settings.',
    zh: '你可以先離開，稍後在「戶口設定」繼續辦理。',
  },
  'offboarding.blockCard.title': { en: 'Next, we’ll lock your card', zh: '下一步：鎖定你的卡' },
  'offboarding.blockCard.description': {
    en: 'Then no new payment can get in the way. Subscriptions on this card will stop, so move them first.',
    zh: '這樣便不會有新交易阻礙結束戶口。以此卡繳付的訂閱將會停止，請先更改付款方式。',
  },
  'offboarding.blockCard.note': {
    en: 'We’ll also pay your interest daily from now on, so you can take it with you. If you decide to stay, we’ll unlock your card again.',
    zh: '由即日起，利息會每日存入戶口，方便你一併提走。如你決定保留戶口，我們會為你的卡解鎖。',
  },
  'offboarding.blockCard.cta': { en: 'Lock card and continue', zh: '鎖定卡並繼續' },
  'offboarding.requirements.blocked.title': { en: 'A few things to settle first', zh: '請先處理以下事項' },
  'offboarding.requirements.blocked.description': {
    en: 'Take your time. We’ll keep your place.',
    zh: '不用急，我們會保留你的進度。',
  },
  'offboarding.requirements.clear.title': { en: 'Everything is settled', zh: '所有事項已辦妥' },
  'offboarding.requirements.clear.description': {
    en: 'Nothing stands in the way of closing your account.',
    zh: '你現在可以結束戶口。',
  },
  'offboarding.requirements.MONEY': { en: 'Your money', zh: '你的款項' },
  'offboarding.requirements.PRODUCTS': { en: 'Your products', zh: '你的產品' },
  'offboarding.requirements.BEFORE_YOU_GO': { en: 'Before you go', zh: '離開前請留意' },
  'offboarding.requirements.done': { en: 'Done', zh: '已完成' },
  'offboarding.requirements.open': { en: 'To do', zh: '未完成' },
  'offboarding.cashback.title': { en: 'Some rewards are still on their way', zh: '你仍有未發放的獎賞' },
  'offboarding.cashback.description': {
    en: 'We can’t pay cashback, prizes or bonus interest into a closed account.',
    zh: '戶口結束後，現金回贈、推廣獎賞及額外利息均無法發放。',
  },
  'offboarding.cashback.label': { en: 'Rewards you won’t receive', zh: '將不獲發放的獎賞' },
  'offboarding.cashback.confirm.title': { en: 'Give up your rewards?', zh: '放棄獎賞？' },
  'offboarding.cashback.confirm.description': {
    en: 'Once your account is closed, they can’t be claimed.',
    zh: '戶口結束後，將不能再領取。',
  },
  'offboarding.cashback.confirm.cta': { en: 'Give them up', zh: '確認放棄' },
  'offboarding.submit.title': { en: 'Ready to close your account?', zh: '確定結束戶口？' },
  'offboarding.submit.description': {
    en: 'Before you go, save any statements that you need. You won’t be able to log in afterwards.',
    zh: '請先儲存所需的月結單，之後你將不能再登入。',
  },
  'offboarding.submit.checkbox': { en: 'I understand that this can’t be undone.', zh: '我明白此操作不能復原。' },
  'offboarding.submit.cta': { en: 'Close my account', zh: '結束我的戶口' },
  'offboarding.cancel.title': { en: 'Stay with Kiv?', zh: '繼續使用 Kiv？' },
  'offboarding.cancel.description': {
    en: 'We’ll cancel the closure, and unlock your card if we locked it.',
    zh: '我們會取消結束戶口的申請，並為因此而鎖定的卡解鎖。',
  },
  'offboarding.cancel.cta': { en: 'Yes, stay', zh: '是，繼續使用' },
  'offboarding.successful.title': { en: 'Your account is closed', zh: '你的戶口已結束' },
  'offboarding.successful.description': {
    en: 'Thank you for banking with us. Please cut up your card.',
    zh: '多謝你一直以來的支持。請剪毀你的卡。',
  },
  'offboarding.successful.cta': { en: 'Done', zh: '完成' },
  'offboarding.welcomeBack.title': { en: 'Glad you’re staying', zh: '很高興你留下來' },
  'offboarding.welcomeBack.description': {
    en: 'The closure is cancelled, and your account works as before.',
    zh: '已取消結束戶口，你的戶口一切如常。',
  },
  'offboarding.welcomeBack.cta': { en: 'Back to home', zh: '返回主頁' },
  'offboarding.closed.title': { en: 'Goodbye for now', zh: '後會有期' },
  'offboarding.closed.description': {
    en: 'Your Kiv account is closed. Logging out removes your details from this phone.',
    zh: '你的 Kiv 戶口已結束。登出後，此手機上的資料將被移除。',
  },
  'errors.ERR_CUST_060.title': { en: 'We can’t close your account yet', zh: '暫時未能結束戶口' },
  'errors.ERR_CUST_060.description': {
    en: 'Something has changed since you checked. Please settle it first.',
    zh: '你的戶口剛有變動，請先處理相關事項。',
  },
  'errors.ERR_CUST_061.title': { en: 'Something else still needs this', zh: '仍有其他安排需用到此項' },
  'errors.ERR_CUST_061.description': {
    en: 'Nothing has changed. Please end or move what still uses it, and try again.',
    zh: '一切維持不變。請先終止或更改相關安排，然後再試。',
  },
  'errors.ERR_CUST_062.title': { en: 'You’ve earned more cashback', zh: '你賺取了更多現金回贈' },
  'errors.ERR_CUST_062.description': {
    en: 'Your account is still open. Please check what you’d give up by closing it now.',
    zh: '你的戶口仍未結束。請先查看現在結束戶口將會放棄的金額。',
  },
});

/**
 * Module augmentation: the block adds to the types of defineTexts and leaves no trace at run time.
 * It works as an addition only because the file has an import of its own and is therefore a
 * module. The path must name the same module as that import, otherwise the merged interface would
 * be a different one from the one that the rest of the app reads.
 */
declare module '#/core/texts/defineTexts' {
  // The interface is empty on purpose, as its members come from the table through typeof texts. A
  // new entry above is therefore typed at once, with nothing to repeat here. For example, adding
  // 'offboarding.start.note' to the table would be enough to bring that key into Texts. Interfaces
  // with the same name merge, so several text files can each add their own keys. An extends clause
  // also needs this form, since a type alias can't be merged.
  interface Texts extends TextsOf<typeof texts> {}
}
