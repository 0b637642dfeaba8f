/*
 * Defines the English and Chinese texts for the goal screens and adds their keys to the app's text
 * type. The screens import this module for its effect alone, ahead of their other imports, so that
 * the texts are defined before anything is rendered.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Placeholders in braces have to match the names passed to the translation call, in both
 * languages. The status keys end in the status values themselves, because the detail screen builds
 * the key from the goal's status; renaming one breaks the pill. The two warning hours are more
 * than wording: they are parsed as numbers and decide when the warning appears, so each must begin
 * with a number and be the same in both languages.
 */
const texts = defineTexts({
  'payment.field.category': { en: 'Category', zh: '類別' },
  'accounts.goal.progress': { en: 'Progress towards the target', zh: '目標進度' },
  'accounts.goal.target': { en: 'Target {amount}', zh: '目標 {amount}' },
  'accounts.goal.moveOut': { en: 'Move out', zh: '轉出' },
  'accounts.goal.addRule': { en: 'Add a rule', zh: '新增指示' },
  'accounts.goal.status.ACCOUNT_STATUS_OPEN': { en: 'Open', zh: '生效中' },
  'accounts.goal.status.ACCOUNT_STATUS_PENDING': { en: 'Opening', zh: '開立中' },
  'accounts.goal.status.ACCOUNT_STATUS_PENDING_CLOSURE': { en: 'Closing', zh: '結束中' },
  'accounts.goal.status.ACCOUNT_STATUS_CLOSE': { en: 'Closed', zh: '已結束' },
  'accounts.edit.title': { en: 'Edit goal', zh: '編輯目標' },
  'accounts.edit.ruleUntil': {
    en: 'Your saving rule will end by itself after {date}.',
    zh: '儲蓄指示將於 {date}後自動結束。',
  },
  'accounts.edit.ruleWithoutEnd': {
    en: 'Your saving rule will go on until you remove it.',
    zh: '儲蓄指示將一直繼續，直至你將其移除。',
  },
  'accounts.edit.save': { en: 'Save', zh: '儲存' },
  'accounts.edit.error.title': { en: 'We couldn’t confirm your changes', zh: '未能確認你的更改' },
  'accounts.edit.error.description': {
    en: 'What you entered is still here. Please try again.',
    zh: '你輸入的資料仍然保留，請再試一次。',
  },
  'accounts.close.title': { en: 'Close goal', zh: '結束目標' },
  'accounts.close.heading': { en: 'Close {name}?', zh: '結束「{name}」？' },
  'accounts.close.keep': { en: 'Keep it', zh: '保留目標' },
  'accounts.close.money': {
    en: 'Its money, and the interest earned so far, go to your main account.',
    zh: '目標內的款項及至今賺取的利息會轉至你的主要戶口。',
  },
  'accounts.close.rules': { en: 'Saving rules into and out of it stop.', zh: '轉入及轉出此目標的儲蓄指示將會停止。' },
  'accounts.close.history': { en: 'Past transfers stay in your activity.', zh: '過往的交易紀錄會保留。' },
  'accounts.close.final': { en: 'A closed goal can’t be opened again.', zh: '目標結束後不能重開。' },
  'accounts.close.pending.title': { en: 'We’re closing your goal', zh: '正在結束你的目標' },
  'accounts.close.pending.description': {
    en: 'Its money will be in your main account in a moment.',
    zh: '款項稍後便會轉至你的主要戶口。',
  },
  'accounts.close.error.title': { en: 'We couldn’t close your goal', zh: '未能結束目標' },
  'accounts.close.error.description': {
    en: 'No money has moved. Please try again later.',
    zh: '款項並未轉出，請稍後再試。',
  },
  'accounts.close.warningPopup.fromHour': { en: '3', zh: '3' },
  'accounts.close.warningPopup.toHour': { en: '4', zh: '4' },
  'accounts.close.warningPopup.title': { en: 'Closing may take longer now', zh: '現在結束目標或需較長時間' },
  'accounts.close.warningPopup.description': {
    en: 'We do our nightly processing from {fromHour}:00 to {toHour}:00 Hong Kong time. Your money may not move until it’s done.',
    zh: '我們於香港時間 {fromHour}:00 至 {toHour}:00 進行日結，款項或要在完成後才會轉出。',
  },
  'payment.transferMoney.success.details.title': {
    en: '{fromAccount} to {toAccount}',
    zh: '由「{fromAccount}」轉至「{toAccount}」',
  },
});

/**
 * Merges these keys into the shared interface, so that a key used with the translation hook can be
 * checked by the compiler.
 */
declare module '#/core/texts/defineTexts' {
  // Derived from the object above, so a new text needs no second entry here. The body stays empty
  // because the inherited keys are all it adds.
  interface Texts extends TextsOf<typeof texts> {}
}
