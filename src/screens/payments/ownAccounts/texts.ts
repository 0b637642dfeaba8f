/*
 * Defines the English and Chinese wording for transfers between own accounts, from the choice of
 * accounts to the result. Modules that show these texts import this one for its effect alone:
 * loading it runs defineTexts. The declaration at the end adds the same keys to the Texts type.
 * The fail texts say that the money has stayed where it was, so they suit only a transfer that was
 * certainly refused.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Not every key appears in full where it is used. The input screen joins
 * 'payment.transferMoney.disclaimer.' to the result of getDisclaimer, so renaming one of those
 * five keys means changing that function too. A name in braces is filled from the value that the
 * caller passes under the same name: `balance` as '500 HKD' gives 'You can move up to 500 HKD.'
 * Both languages must keep the same names. The toShared text leaves out the daily limit that the
 * general one mentions, in line with highestLimit, which speaks of a limit on money into shared
 * accounts.
 */
const texts = defineTexts({
  'payment.transferMoney.from.title': { en: 'Move money from', zh: '從哪個戶口轉出？' },
  'payment.transferMoney.to.title': { en: 'Move it to', zh: '轉至哪個戶口？' },
  'payment.transferMoney.section.main': { en: 'Everyday accounts', zh: '日常戶口' },
  'payment.transferMoney.section.goal': { en: 'Savings goals', zh: '儲蓄目標' },
  'payment.transferMoney.section.shared': { en: 'Shared accounts', zh: '共享戶口' },
  'payment.transferMoney.section.bonusInterest': { en: 'Ramplet', zh: 'Ramplet' },
  'payment.transferMoney.section.investment': { en: 'Investment cash', zh: '投資現金' },
  'payment.transferMoney.investmentAccount': { en: '{currency} investment account', zh: '{currency} 投資戶口' },
  'payment.transferMoney.input.title': { en: 'How much?', zh: '轉多少？' },
  'payment.transferMoney.input.amount': { en: 'Amount', zh: '金額' },
  'payment.transferMoney.input.gone.title': { en: 'You no longer have this account', zh: '你已沒有此戶口' },
  'payment.transferMoney.input.gone.description': {
    en: 'Please go back, and choose another one.',
    zh: '請返回並選擇其他戶口。',
  },
  'payment.transferMoney.input.all': { en: 'Move everything', zh: '轉出全部結餘' },
  'payment.transferMoney.input.review': { en: 'Review', zh: '核對' },
  'payment.transferMoney.input.tooMuch': { en: 'You can move up to {balance}.', zh: '最多可轉出 {balance}。' },
  'payment.transferMoney.disclaimer.general': {
    en: 'It’s instant and free, and doesn’t count towards your daily limit.',
    zh: '即時到賬，不收費，亦不計入每日限額。',
  },
  'payment.transferMoney.disclaimer.bonusInterest': {
    en: 'Money that you move out now earns no interest and no bonus for its time in Ramplet.',
    zh: '現在轉出的款項，在 Ramplet 期間的利息及獎賞均不獲發。',
  },
  'payment.transferMoney.disclaimer.fromInvestment': {
    en: 'You can’t move cash that is held for open orders, or money from a sale that hasn’t settled yet.',
    zh: '預留作未完成交易指示的現金，以及未交收的賣出款項，暫時不能轉出。',
  },
  'payment.transferMoney.disclaimer.toInvestment': {
    en: 'Investment cash is ready to invest at once. It earns no interest.',
    zh: '投資現金可即時用作投資，但不會賺取利息。',
  },
  'payment.transferMoney.disclaimer.toShared': {
    en: 'It’s instant and free. All members can use this money, and it earns no interest there.',
    zh: '即時到賬，不收費。所有成員均可動用款項，但不會賺取利息。',
  },
  'payment.transferMoney.confirm.title': { en: 'Move this money?', zh: '確認戶口互轉？' },
  'payment.transferMoney.success.title': { en: 'Money moved', zh: '已完成戶口互轉' },
  'payment.transferMoney.success.date': { en: 'Date', zh: '日期' },
  'payment.transferMoney.fail.title': { en: 'We couldn’t move your money', zh: '未能完成戶口互轉' },
  'payment.transferMoney.fail.general': {
    en: 'It’s still in the account that it was in. Please try again later.',
    zh: '款項仍在原有戶口，請稍後再試。',
  },
  'payment.transferMoney.fail.balance': {
    en: 'The account doesn’t hold enough, so nothing was moved. Try a smaller amount.',
    zh: '戶口結餘不足，款項未有轉出。請嘗試較小金額。',
  },
  'payment.transferMoney.fail.gone': {
    en: 'You no longer have one of these accounts, so nothing was moved.',
    zh: '你已沒有其中一個戶口，款項未有轉出。',
  },
  'payment.transferMoney.fail.limit': {
    en: 'It’s over your daily limit, so nothing was moved. Move less, or raise your limit.',
    zh: '超出你的每日限額，款項未有轉出。請減少金額，或提高限額。',
  },
  'payment.transferMoney.fail.highestLimit': {
    en: 'Nothing was moved. Even with the highest limit, you can move {max} at most into shared accounts today.',
    zh: '款項未有轉出。即使將限額提至最高，今日最多只可轉入共享戶口 {max}。',
  },
  'payment.transferMoney.fail.changeAmount': { en: 'Change amount', zh: '更改金額' },
  'payment.transferMoney.fail.raiseLimit': { en: 'Raise limit', zh: '提高限額' },
  'payment.transferMoney.onlyOneAccountPopup.title': { en: 'Nowhere to move money yet', zh: '暫無其他戶口可轉入' },
  'payment.transferMoney.onlyOneAccountPopup.description': {
    en: 'Create a savings goal to set money aside, and move it back whenever you like.',
    zh: '建立儲蓄目標把錢分開存放，需要時可隨時轉回。',
  },
  'payment.transferMoney.onlyOneAccountPopup.cta': { en: 'Create a goal', zh: '建立儲蓄目標' },
  'payment.transferMoney.noAccountInCurrency.title': {
    en: 'None of your other accounts holds {currency}',
    zh: '你的其他戶口均沒有 {currency}',
  },
  'payment.transferMoney.noAccountInCurrency.description': {
    en: 'You can exchange the money while you move it.',
    zh: '你可在互轉時兌換貨幣。',
  },
  'payment.transferMoney.noAccountInCurrency.cta': { en: 'Exchange money', zh: '兌換外幣' },
  'payment.transferMoney.from.label': { en: 'From', zh: '轉出戶口' },
  'payment.transferMoney.to.label': { en: 'To', zh: '轉入戶口' },
});

/**
 * TypeScript merges this interface with the other declarations of Texts for the same module, so
 * each texts file can add its own keys. It has no effect at run time.
 */
declare module '#/core/texts/defineTexts' {
  // The body is empty because the keys come in through `extends`, derived from the object above; a
  // new text needs no change here.
  interface Texts extends TextsOf<typeof texts> {}
}
