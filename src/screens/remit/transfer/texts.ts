/*
 * Holds the English and Chinese wording for the remittance input, its amount errors and the new
 * quote in the confirmation. The modules that show these texts import this one for its effect
 * alone, and the type declaration at the end makes the keys known to the compiler.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Callers fill the placeholders by name, so a name in braces must be the same in both languages
 * and in the call. Amounts such as `{left}` and `{minSellAmount}` arrive already formatted with
 * their currency, so the wording must not add one.
 */
const texts = defineTexts({
  'accounts.fx.info.minSellAmount': {
    en: 'The least you can send is {minSellAmount}.',
    zh: '最低匯款金額為 {minSellAmount}。',
  },
  'accounts.fx.info.overLimit': {
    en: 'That’s {amount} over the limit for one transfer.',
    zh: '超出每筆匯款上限 {amount}。',
  },
  'remit.input.title': { en: 'Send money abroad', zh: '海外匯款' },
  'remit.input.balance': { en: 'Available: {balance}', zh: '可用結餘：{balance}' },
  'remit.input.choose': { en: 'Choose', zh: '請選擇' },
  'remit.input.chooseRecipient': { en: 'Who’s it for?', zh: '選擇收款人' },
  'remit.input.noRecipient': {
    en: 'You haven’t saved anybody who receives {currency} yet.',
    zh: '你還未儲存以 {currency} 收款的收款人。',
  },
  'remit.input.needsDetails': {
    en: 'We need a few more details of this payee before you can send.',
    zh: '匯款前，請先補充此收款人的資料。',
  },
  'remit.input.riskNote': {
    en: 'Exchange rates move, and renminbi is subject to exchange controls.',
    zh: '匯率可升可跌，人民幣亦受外匯管制。',
  },
  'remit.input.cheaperByFps': {
    en: 'It usually costs less to buy renminbi first and send it by FPS, under “Mainland China”.',
    zh: '先兌換人民幣，再於「中國內地」經轉數快轉賬，費用一般較低。',
  },
  'remit.input.error.balance': { en: 'That’s more than you have in this account.', zh: '金額超出戶口結餘。' },
  'remit.input.error.maxTransferLimit': {
    en: 'That’s over the highest daily limit. Your own limits leave {left} to send abroad.',
    zh: '金額超出每日最高限額。按你現時的限額尚可匯出 {left}。',
  },
  'remit.input.error.dailyLimit': {
    en: 'That’s more than your daily limit, which leaves {left} to send abroad.',
    zh: '金額超出你的每日限額，尚可匯出 {left}。',
  },
  'remit.input.error.maxLimit': {
    en: 'They can receive up to {amountWithCurrency} per transfer.',
    zh: '每筆匯款最多可收取 {amountWithCurrency}。',
  },
  'remit.confirmation.estimate': { en: 'About {amount}', zh: '約 {amount}' },
  'remit.confirmation.newEstimate': { en: 'Update the estimate', zh: '更新估算' },
  'remit.confirmation.newRate': { en: 'Get a new rate', zh: '更新匯率' },
});

/**
 * Interfaces of the same name merge, which lets each feature add its own keys to `Texts`. This
 * exists for the compiler only and leaves nothing at run time.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
