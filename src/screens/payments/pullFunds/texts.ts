/*
 * Holds the English and Chinese wording for adding money from another bank, from the introduction
 * to linking, transferring, unlinking and rules. Importing the module runs `defineTexts`, which is
 * why the step screens import it without taking a name from it. They then look a text up by its
 * key through `t` and pass values for the placeholders. The declaration at the end adds the same
 * keys to the shared `Texts` type, so the wording and its typing come from one object.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Some keys are put together at run time, so a search for the full key won't find their use: the
 * success screen appends `scheduled`, `addedAndScheduled` or `added` to
 * `payment.pullFunds.success.`. Renaming such a key means changing the code that builds it. A
 * placeholder must have the same name in both languages and in the caller. With `{ goal: 'Japan'
 * }`, the saving rule text reads: Reach “Japan” sooner with a rule that saves for you. Keys with
 * equal wording stay separate where they serve different places, such as `link.cta` on a button
 * and `link.title` as a heading.
 */
const texts = defineTexts({
  'payment.pullFunds.intro.title': { en: 'Add money from your other bank', zh: '從其他銀行存入款項' },
  'payment.pullFunds.intro.subtitle': {
    en: 'Link an account in your own name once, then bring money in without leaving Kiv: now, later or regularly.',
    zh: '只需連結一次你名下的戶口，即可在 Kiv 直接轉入款項，即時、預設或定期皆可。',
  },
  'payment.pullFunds.chooseBank.title': { en: 'Add money from', zh: '從哪個戶口存入？' },
  'payment.pullFunds.chooseBank.subtitle': { en: 'Choose one of your linked accounts.', zh: '請選擇已連結的戶口。' },
  'payment.pullFunds.accountEnding': { en: 'Ending in {last4}', zh: '尾號 {last4}' },
  'payment.pullFunds.noBanks': { en: 'No linked accounts', zh: '沒有已連結的戶口' },
  'payment.pullFunds.link.cta': { en: 'Link a bank account', zh: '連結銀行戶口' },
  'payment.pullFunds.link.title': { en: 'Link a bank account', zh: '連結銀行戶口' },
  'payment.pullFunds.link.subtitle': {
    en: 'It must be in your own name, with the same identity document as at Kiv.',
    zh: '戶口必須屬於你本人，並與 Kiv 使用相同的身份證明文件。',
  },
  'payment.pullFunds.fees.title': { en: 'Before you link', zh: '連結前請留意' },
  'payment.pullFunds.fees.description': {
    en: 'Kiv charges nothing. Your other bank may charge a fee if a transfer fails, for example when the account is short.',
    zh: 'Kiv 不收取任何費用。如轉賬失敗（例如結餘不足），你的另一家銀行或會收費。',
  },
  'payment.pullFunds.fees.checkbox': {
    en: 'I authorise Kiv to debit this account when I ask it to.',
    zh: '我授權 Kiv 按我的指示從此戶口扣款。',
  },
  'payment.pullFunds.fees.cta': { en: 'Link account', zh: '連結戶口' },
  'payment.pullFunds.otherMethods.CHOOSE_BANK': {
    en: 'You can also send money to Kiv from any bank’s app.',
    zh: '你亦可透過任何銀行的應用程式轉賬至 Kiv。',
  },
  'payment.pullFunds.otherMethods.ADD_NEW_BANK': {
    en: 'Not every bank can be linked. You can still send money to Kiv from that bank’s app.',
    zh: '並非所有銀行都可連結，你仍可透過該銀行的應用程式轉賬至 Kiv。',
  },
  'payment.pullFunds.otherMethods.link': { en: 'My details', zh: '戶口資料' },
  'payment.pullFunds.fps.offer': {
    en: 'Can’t link your bank? Register for FPS and send money to your own mobile number.',
    zh: '未能連結你的銀行？登記轉數快，即可轉賬至自己的手機號碼。',
  },
  'payment.pullFunds.fps.cta': { en: 'Register', zh: '登記' },
  'payment.pullFunds.fps.complete.title': { en: 'You’re ready to receive money', zh: '你現在可以收款了' },
  'payment.pullFunds.fps.complete.description': {
    en: 'In your other bank’s app, send money by FPS to {proxyNumber} and choose Kiv Bank.',
    zh: '在其他銀行的應用程式以轉數快轉賬至 {proxyNumber}，並選擇 Kiv Bank。',
  },
  'payment.pullFunds.from': { en: 'From {bank}', zh: '從{bank}轉入' },
  'payment.pullFunds.inputDetails.when': { en: 'When', zh: '日期' },
  'payment.pullFunds.tooMuch': { en: 'You can add up to {max} at a time.', zh: '每次最多可存入 {max}。' },
  'payment.pullFunds.details.title': { en: 'Add money', zh: '存入款項' },
  'payment.pullFunds.review': { en: 'Review', zh: '核對資料' },
  'payment.pullFunds.confirm.title': { en: 'Add this money?', zh: '確認存入款項？' },
  'payment.pullFunds.success.added': { en: 'Money added', zh: '已存入款項' },
  'payment.pullFunds.success.addedAndScheduled': {
    en: 'Money added, and your rule is set',
    zh: '已存入款項並設立指示',
  },
  'payment.pullFunds.success.scheduled': { en: 'Your transfer is scheduled', zh: '已預設轉賬' },
  'payment.pullFunds.success.repeat': { en: 'Repeat this transfer', zh: '重複此轉賬' },
  'payment.pullFunds.success.savingRule': {
    en: 'Reach “{goal}” sooner with a rule that saves for you.',
    zh: '設立自動儲蓄指示，更快達成「{goal}」。',
  },
  'payment.pullFunds.success.savingRule.cta': { en: 'Add a saving rule', zh: '新增儲蓄指示' },
  'payment.pullFunds.edit.cta': { en: 'Manage linked accounts', zh: '管理已連結戶口' },
  'payment.pullFunds.edit.title': { en: 'Linked accounts', zh: '已連結戶口' },
  'payment.pullFunds.edit.description': { en: 'Choose an account to unlink it.', zh: '選擇要解除連結的戶口。' },
  'payment.pullFunds.unlink.title': { en: 'Unlink this account?', zh: '解除連結此戶口？' },
  'payment.pullFunds.unlink.description': {
    en: 'Any scheduled transfers from it will stop too.',
    zh: '由此戶口轉入的預設轉賬亦會一併停止。',
  },
  'payment.pullFunds.unlink.success': { en: 'Account unlinked', zh: '已解除連結' },
  'payment.pullFunds.rule.section': { en: 'From other banks', zh: '從其他銀行轉入' },
  'payment.pullFunds.rule.next': { en: 'Next transfer', zh: '下次轉賬' },
  'payment.pullFunds.rule.note': {
    en: 'To change the amount or the day, remove this rule and set up a new one.',
    zh: '如需更改金額或日期，請移除此指示後重新設立。',
  },
  'payment.pullFunds.rule.remove.description': {
    en: 'No more money will be brought in by it. The account stays linked.',
    zh: '此指示將不再轉入款項，戶口會維持連結。',
  },
  'payment.pullFunds.rule.remove.success': { en: 'Rule removed', zh: '已移除指示' },
  'payment.pullFunds.edda.title': { en: 'Edit direct debit', zh: '更改直接扣賬' },
  'payment.pullFunds.edda.fixed': { en: 'The merchant sets this amount.', zh: '此金額由商戶設定。' },
  'payment.pullFunds.edda.confirm': { en: 'Save these changes?', zh: '儲存更改？' },
  'payment.pullFunds.edda.success': { en: 'Direct debit updated', zh: '已更新直接扣賬' },
  'payment.pullFunds.errors.ERR_PAY_806.title': { en: 'We couldn’t link this account', zh: '未能連結此戶口' },
  'payment.pullFunds.errors.ERR_PAY_806.description': {
    en: 'Your bank didn’t accept it. Check the number, and that the account is in your own name.',
    zh: '你的銀行未有接納申請。請檢查戶口號碼，並確認戶口屬於你本人。',
  },
  'payment.pullFunds.errors.ERR_PAY_808.title': { en: 'Your other bank said no', zh: '你的另一家銀行拒絕了轉賬' },
  'payment.pullFunds.errors.ERR_PAY_808.description': {
    en: 'No money was added. Check that account’s balance and its direct debit limit, then try again.',
    zh: '款項未有存入。請檢查該戶口的結餘及直接扣賬限額後再試。',
  },
  'payment.pullFunds.errors.ERR_PAY_807.title': { en: 'This link isn’t active', zh: '此連結尚未生效' },
  'payment.pullFunds.errors.ERR_PAY_807.description': {
    en: 'Your bank hasn’t confirmed this link, or has suspended it. Please check with them.',
    zh: '你的銀行尚未確認或已暫停此連結，請向該銀行查詢。',
  },
});

/**
 * Declaration merging works on interfaces and not on type aliases, so `Texts` has to be extended
 * in this form. The block exists for the type checker alone and leaves nothing at run time; the
 * entries themselves reach the app through the `defineTexts` call above.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the members come from `TextsOf<typeof texts>`. An entry added to or
  // removed from the object changes the known keys without an edit here.
  interface Texts extends TextsOf<typeof texts> {}
}
