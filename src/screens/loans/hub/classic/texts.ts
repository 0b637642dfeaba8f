/*
 * Defines the English and Chinese texts of the hub and makes their keys known to the type system.
 * The definition runs when the module is loaded, which is why the components import it without
 * taking a name from it. The declaration at the end adds the keys to a shared interface.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Several keys are put together at run time from a view, a part of the credit bar or a step of the
 * tracker. A search for the full key won't find those uses, so look for its beginning before
 * renaming or removing one. Each entry needs both languages. The label that opens the first
 * consent drawer is its title as well, and has to read well in both roles.
 */
const texts = defineTexts({
  'loanOnCard.loanHub.view.CREDIT': { en: 'Credit', zh: '信貸額' },
  'loanOnCard.loanHub.view.LOAN': { en: 'Loans', zh: '貸款' },
  'loanOnCard.loanHub.switchView': { en: 'Switch between credit and loans', zh: '切換信貸額及貸款' },
  'loanOnCard.loanHub.header.CREDIT.suffix': { en: 'available credit', zh: '可用信貸額' },
  'loanOnCard.loanHub.header.CREDIT.button': { en: 'View Kiv Credit', zh: '查看 Kiv 信貸' },
  'loanOnCard.loanHub.header.LOAN.suffix': { en: 'the most that you can apply for', zh: '最高可申請金額' },
  'loanOnCard.loanHub.header.LOAN.button': { en: 'Borrow cash', zh: '借取現金' },
  'loanOnCard.loanHub.bar.spent': { en: 'Spent', zh: '已簽賬' },
  'loanOnCard.loanHub.bar.loans': { en: 'Loans', zh: '貸款' },
  'loanOnCard.loanHub.bar.available': { en: 'Available', zh: '可用' },
  'loanOnCard.loanHub.tracker.applied': { en: 'Applied', zh: '已申請' },
  'loanOnCard.loanHub.tracker.documents': { en: 'Documents', zh: '提交文件' },
  'loanOnCard.loanHub.tracker.review': { en: 'Review', zh: '審批' },
  'loanOnCard.loanHub.phoneCallsConsentReminder.title': {
    en: 'Be the first to hear about loan offers',
    zh: '率先接收貸款優惠',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.button': { en: 'Tell me more', zh: '了解更多' },
  'loanOnCard.loanHub.phoneCallsConsentReminder.infoDrawer.description': {
    en: 'With your permission, we’ll call or text you about offers from Kiv Bank. We never ask for your passcode. You can change your mind in Settings at any time.',
    zh: '如你同意，我們會以電話或短訊通知你 Kiv Bank 的優惠。我們絕不會索取你的密碼。你可隨時在設定中更改。',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.title': {
    en: 'Allow calls and SMS?',
    zh: '允許電話及短訊推廣？',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.description': {
    en: 'Your other choices stay as they are.',
    zh: '你的其他選擇將維持不變。',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.marketingSettings': { en: 'Setting', zh: '設定' },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.marketing': {
    en: 'Marketing preferences',
    zh: '推廣訊息偏好',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.mobileNumberChannels': {
    en: 'To your mobile number',
    zh: '發送至你的手機號碼',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.phoneCallsAndSMS': {
    en: 'Phone calls and SMS',
    zh: '電話及短訊',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.confirmationDrawer.confirmButton.label': { en: 'Allow', zh: '允許' },
  'loanOnCard.loanHub.phoneCallsConsentReminder.changeSuccessDrawer.content.title': {
    en: 'You’re on the list',
    zh: '設定已更新',
  },
  'loanOnCard.loanHub.phoneCallsConsentReminder.changeSuccessDrawer.content.description': {
    en: 'We’ll be in touch when there’s an offer for you.',
    zh: '有適合你的優惠時，我們會通知你。',
  },
});

/**
 * Exists for the compiler alone and leaves nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the keys are inherited from the object above, so a new text needs no
  // second entry here. The interface must keep its name, as merging works by name.
  interface Texts extends TextsOf<typeof texts> {}
}
