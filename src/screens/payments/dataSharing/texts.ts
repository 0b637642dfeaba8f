/*
 * Holds the English and Chinese wording for account data sharing in both directions: another party
 * asking to read accounts held here, and the customer linking another bank so that its accounts
 * can be read here. The `defineTexts` call runs when the module is first imported, and the type of
 * its result feeds the declaration at the end, so one object supplies both the wording and its
 * keys. Nothing is exported, so code that needs these texts imports the module for its effect
 * alone.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Each entry pairs `en` with `zh`, and a placeholder is spelled the same in both, so one set of
 * values fits either language: with `days` at 90, `consumerScreen.days` reads "90 days" or "90 日".
 * The `decline` dialog refuses another party's request, while `doNotShare` leaves the linking of a
 * bank. Keep the outcomes apart when rewording: `timeOut` states that nothing was shared, but
 * `authorizeScreen.failed` sends the customer to look at what is shared. `failedMax` has a
 * description and a chat label but no title. The typographic apostrophes need no escaping in
 * single quotes.
 */
const texts = defineTexts({
  'common.iads.investmentCashAccount': { en: 'Investment cash account', zh: '投資現金戶口' },
  'common.iads.permissions.asked': { en: 'What they’ll be able to read', zh: '對方可讀取的資料' },
  'common.iads.permissions.shared': { en: 'What is shared', zh: '分享的資料' },
  'common.iads.successScreen.title': { en: 'You’re sharing your accounts', zh: '已分享戶口資料' },
  'common.iads.successScreen.description': {
    en: 'You can stop at any time under Account data sharing.',
    zh: '你可隨時在「戶口資料分享」停止分享。',
  },
  'common.iads.consumerSuccessScreen.title': { en: 'Your bank is linked', zh: '已連結銀行' },
  'common.iads.consumerSuccessScreen.description': {
    en: 'You’ll find its accounts under Account data sharing.',
    zh: '你可在「戶口資料分享」查看該銀行的戶口。',
  },
  'common.iads.picsScreen.cta.confirm': { en: 'Agree and continue', zh: '同意並繼續' },
  'common.iads.permission.ReadAccountAvailability.title': { en: 'Account list', zh: '戶口列表' },
  'common.iads.permission.ReadAccountAvailability.description': { en: 'Which accounts you have', zh: '你持有的戶口' },
  'common.iads.permission.ReadAccountBalance.title': { en: 'Balances', zh: '戶口結餘' },
  'common.iads.permission.ReadAccountBalance.description': { en: 'How much is in each account', zh: '每個戶口的結餘' },
  'common.iads.permission.ReadAccountStatus.title': { en: 'Account status', zh: '戶口狀態' },
  'common.iads.permission.ReadAccountStatus.description': {
    en: 'Whether each account is in use',
    zh: '每個戶口是否正常使用',
  },
  'common.iads.permission.ReadAccountTransaction.title': { en: 'Transactions', zh: '交易紀錄' },
  'common.iads.permission.ReadAccountTransaction.description': {
    en: 'Money in and out, with dates and amounts',
    zh: '收支的日期及金額',
  },
  'common.iads.authorizeScreen.title': {
    en: '{client} asks to read your accounts',
    zh: '{client}要求讀取你的戶口資料',
  },
  'common.iads.authorizeScreen.description': {
    en: 'They can only look, never move your money. Go on only if you asked {client} for this yourself.',
    zh: '對方只可查看資料，不能調動你的資金。如非你親自向{client}提出要求，請勿繼續。',
  },
  'common.iads.authorizeScreen.renew.title': { en: 'Keep sharing with {client}?', zh: '繼續與{client}分享？' },
  'common.iads.authorizeScreen.renew.description': {
    en: 'What you choose here replaces your earlier consent.',
    zh: '你在此的選擇會取代之前的授權。',
  },
  'common.iads.authorizeScreen.accounts': { en: 'Choose the accounts to share', zh: '選擇要分享的戶口' },
  'common.iads.authorizeScreen.permission.date.end': { en: 'Sharing ends on', zh: '分享結束日期' },
  'common.iads.authorizeScreen.permission.new.date.end': { en: 'Sharing will now end on', zh: '新的分享結束日期' },
  'common.iads.authorizeScreen.permission.date.renewal': { en: 'Renewal', zh: '續期' },
  'common.iads.authorizeScreen.permission.new.date.renewal': { en: 'Next renewal', zh: '下次續期' },
  'common.iads.authorizeScreen.permission.date.renewal.value': {
    en: 'From {days} days before it ends',
    zh: '可於結束前 {days} 日起續期',
  },
  'common.iads.authorizeScreen.cta.confirm': { en: 'Share', zh: '同意分享' },
  'common.iads.authorizeScreen.cta.renew.confirm': { en: 'Renew', zh: '確認續期' },
  'common.iads.authorizeScreen.cta.cancel': { en: 'Don’t share', zh: '不分享' },
  'common.iads.authorizeScreen.cta.remark': {
    en: 'We’ll take you back to {client} afterwards.',
    zh: '完成後，我們會帶你返回{client}。',
  },
  'common.iads.authorizeScreen.failed.title': { en: 'We couldn’t finish', zh: '未能完成' },
  'common.iads.authorizeScreen.failed.description': {
    en: 'We couldn’t take you back to {client}. Try again, or see under Account data sharing what is shared.',
    zh: '我們未能帶你返回{client}。請再試一次，或在「戶口資料分享」查看已分享的資料。',
  },
  'common.iads.consumerScreen.title': { en: 'Link a bank', zh: '連結銀行' },
  'common.iads.consumerScreen.renew.title': { en: 'Renew link', zh: '為連結續期' },
  'common.iads.consumerScreen.bank': { en: 'Which bank?', zh: '選擇銀行' },
  'common.iads.consumerScreen.alreadyLinked': { en: 'Linked already. This renews it.', zh: '已連結，繼續即會續期。' },
  'common.iads.consumerScreen.permissions': { en: 'What Kiv may read', zh: 'Kiv 可讀取的資料' },
  'common.iads.consumerScreen.period': { en: 'For how long?', zh: '分享期限' },
  'common.iads.consumerScreen.days': { en: '{days} days', zh: '{days} 日' },
  'common.iads.consumerScreen.permission.title': { en: 'How we use this information', zh: '我們如何使用這些資料' },
  'common.iads.consumerScreen.permission.content': {
    en: 'We read it to show you your accounts in one place. We can’t move money at the other bank, and never see the password that you use there.',
    zh: '我們讀取這些資料，讓你在一處查看所有戶口。我們不能調動你在該銀行的資金，亦不會看到你在該銀行的密碼。',
  },
  'common.iads.consumerScreen.cta.confirm': { en: 'Continue to your bank', zh: '前往該銀行' },
  'common.iads.dialog.sharing.title': { en: 'Taking you to {client}', zh: '正在前往{client}' },
  'common.iads.dialog.sharing.description': { en: 'This only takes a moment.', zh: '請稍候片刻。' },
  'common.iads.dialog.decline.title': { en: 'Decline this request?', zh: '拒絕此要求？' },
  'common.iads.dialog.decline.description': {
    en: 'We’ll tell {client} that you said no.',
    zh: '我們會通知{client}你已拒絕。',
  },
  'common.iads.dialog.decline.ok': { en: 'Decline', zh: '拒絕' },
  'common.iads.dialog.doNotShare.title': { en: 'Leave without linking?', zh: '未連結便離開？' },
  'common.iads.dialog.doNotShare.description': {
    en: 'Nothing changes. You can come back whenever you like.',
    zh: '一切維持不變，你可隨時再來連結。',
  },
  'common.iads.dialog.doNotShare.ok': { en: 'Leave', zh: '離開' },
  'common.iads.dialog.revoke.title': { en: 'Stop sharing with {client}?', zh: '停止與{client}分享？' },
  'common.iads.dialog.revoke.description': {
    en: 'Access ends at once. To share again, you’ll need to give a new consent.',
    zh: '讀取權限會即時終止。如要再次分享，你需要重新授權。',
  },
  'common.iads.dialog.revoke.ok': { en: 'Stop sharing', zh: '停止分享' },
  'common.iads.dialog.removed.title': { en: 'Sharing has stopped', zh: '已停止分享' },
  'common.iads.dialog.removed.description': {
    en: 'No more account information passes between Kiv and {client}.',
    zh: 'Kiv 與{client}之間不會再傳送戶口資料。',
  },
  'common.iads.dialog.timeOut.title': { en: 'That took too long', zh: '等候時間過長' },
  'common.iads.dialog.timeOut.description': {
    en: 'We couldn’t reach {client} in time. Nothing was shared. Please try again.',
    zh: '我們未能及時連接{client}，沒有分享任何資料。請再試一次。',
  },
  'common.iads.dialog.failed.title': { en: 'We couldn’t open {client}', zh: '未能開啟{client}' },
  'common.iads.dialog.failed.description': {
    en: 'Check that its app is installed and that you’re online.',
    zh: '請檢查是否已安裝該銀行的應用程式及連接網絡。',
  },
  'common.iads.dialog.failedMax.description': {
    en: 'It still isn’t working. Try later, or ask us for help.',
    zh: '仍然未能開啟。請稍後再試，或聯絡我們。',
  },
  'common.iads.dialog.failedMax.chat': { en: 'Chat with us', zh: '與我們對話' },
});

/**
 * Adds to the module that declares `Texts` instead of defining a separate type, so that the keys
 * of several texts modules can add up in one interface. This works because the file has an import
 * and is therefore a module itself: in a plain script the same block would declare the other
 * module afresh. It concerns types alone and leaves nothing behind at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because `extends` brings in the members. It has to be an interface:
  // declarations of one interface merge, whereas a type alias can't be declared a second time.
  // Since the members come from `typeof texts`, an entry added above becomes a known key without a
  // second list to maintain, and renaming one shows up as a type error wherever the old key is
  // still checked against `Texts`.
  interface Texts extends TextsOf<typeof texts> {}
}
