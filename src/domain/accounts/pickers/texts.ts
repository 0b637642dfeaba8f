/*
 * Holds the English and Chinese wording of account rows and of the account chooser, and hands it
 * to `defineTexts` when the module loads. A component such as the Zuzuv Ovuv row imports it for
 * that effect alone, then asks for a text by its key.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A name in braces must be the same in both languages, as one set of values fills either. English
 * needs a text of its own for a single day, while the Chinese one reads just as for several.
 */
const texts = defineTexts({
  'accounts.payingAccount.name': { en: 'From {name}', zh: '由「{name}」扣款' },
  'accounts.payingAccount.none': { en: 'No account to pay from', zh: '沒有可用戶口' },
  'accounts.payingAccount.available': { en: '{amount} available', zh: '可用結餘 {amount}' },
  'accounts.payingAccount.change': { en: 'Change', zh: '更改' },
  'accounts.pendingToOpen.pill': { en: 'Opening', zh: '開立中' },
  'accounts.pendingToClose.pill': { en: 'Closing', zh: '結束中' },
  'accounts.drawer.ofGoal.label': { en: 'of {amount}', zh: '目標 {amount}' },
  'accounts.drawer.title': { en: 'Choose an account', zh: '選擇戶口' },
  'accounts.accountItem.zuzuvOvuv': { en: 'Zuzuv Ovuv', zh: 'Zuzuv Ovuv' },
  'accounts.accountItem.credit': { en: 'Kiv Credit', zh: 'Kiv 信貸' },
  'accounts.accountItem.availableCredit': { en: 'Available credit', zh: '可用信貸額' },
  'accounts.accountItem.goalDatePassed': { en: 'Date passed', zh: '已過目標日期' },
  'accounts.accountItem.goalHoursLeft': { en: '{hours} h left', zh: '尚餘 {hours} 小時' },
  'accounts.accountItem.goalDaysLeft': { en: '{days} days left', zh: '尚餘 {days} 日' },
  'accounts.accountItem.goalDayLeft': { en: '1 day left', zh: '尚餘 1 日' },
  'payment.payment.selectAccountDrawer.insufficientBalance': { en: 'Not enough money', zh: '結餘不足' },
});

/**
 * The keys are derived from the object above, so a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
