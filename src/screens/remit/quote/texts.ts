/*
 * Supplies the English and Chinese wording around a quote: fees, expiry, arrival times and the
 * comparison with other providers. Components import this module for its side effect, so that the
 * texts are defined before they are asked for. Names in braces are placeholders, filled with
 * strings or numbers by the translation function or with elements by translateWithJsx.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * A placeholder must have the same name in both languages and at the call site. Some keys are put
 * together at run time, such as remit.fee.total from the row name total, so a search for the full
 * key does not find each use. The {count} texts have a plural form only; the delivery estimate
 * keeps its counts at 2 or more for them.
 */
const texts = defineTexts({
  'remit.fee.title': { en: 'What this transfer costs', zh: '匯款費用' },
  'remit.fee.exchange': { en: 'Exchange fee ({rate})', zh: '兌換費（{rate}）' },
  'remit.fee.remittance': { en: 'Transfer fee ({rate})', zh: '匯款費（{rate}）' },
  'remit.fee.recipient': { en: 'Receiving bank’s fee ({rate})', zh: '收款銀行收費（{rate}）' },
  'remit.fee.total': { en: 'Total ({rate})', zh: '總額（{rate}）' },
  'remit.fee.original': { en: 'Before discounts ({rate})', zh: '折扣前（{rate}）' },
  'remit.fee.note': {
    en: 'Fees are part of the amount you send. We add nothing to the exchange rate.',
    zh: '費用已包括在匯出金額內，匯率不設任何加價。',
  },
  'remit.quote.runOut': { en: 'This rate has expired', zh: '匯率已過期' },
  'remit.quote.estimateRunOut': { en: 'This estimate is out of date', zh: '此估算已過時' },
  'remit.quote.failed': { en: 'We couldn’t get a rate right now.', zh: '暫時未能取得匯率。' },
  'remit.quote.sample': { en: 'For example, for {amount}', zh: '以 {amount} 為例' },
  'remit.inputScreen.insightBox.label': { en: 'Should arrive in {time}', zh: '預計 {time}內到賬' },
  'remit.inputScreen.insightBox.eta.description': { en: 'Arrival times are estimates', zh: '到賬時間只供參考' },
  'remit.inputScreen.etaDisclaimer.title': { en: 'About arrival times', zh: '關於到賬時間' },
  'remit.inputScreen.etaDisclaimer.body': {
    en: 'We base this on recent transfers in this currency. Weekends, public holidays abroad and checks by the receiving bank can make it take longer. We’ll tell you when the money arrives.',
    zh: '預計時間按此貨幣近期的匯款紀錄計算。週末、當地假期或收款銀行的審查都可能令到賬時間延長。款項到賬後，我們會通知你。',
  },
  'remit.eta.minute': { en: '{count} minutes', zh: '{count} 分鐘' },
  'remit.eta.hour': { en: '{count} hours', zh: '{count} 小時' },
  'remit.eta.day': { en: '{count} days', zh: '{count} 日' },
  'remit.comparison.title': { en: 'How we compare', zh: '收費比較' },
  'remit.comparison.description': {
    en: 'What the same transfer would cost elsewhere.',
    zh: '同一筆匯款在其他機構的收費。',
  },
  'remit.comparison.dearer': { en: '{amount} more', zh: '多 {amount}' },
  'remit.comparison.cheaper': { en: '{amount} less', zh: '少 {amount}' },
  'remit.comparison.notCheapest': {
    en: '{provider} is cheaper than us for this transfer.',
    zh: '這筆匯款在 {provider} 的收費較我們低。',
  },
  'payment.priceComparison.feeComparison.disclaimer.title': { en: 'How we work this out', zh: '計算方法' },
  'payment.priceComparison.feeComparison.disclaimer.description': {
    en: 'We compare the fees and exchange rates that other providers publish. They change often, and the price you would be offered may differ.',
    zh: '我們以其他機構公布的收費及匯率作比較。有關資料經常變動，實際報價或有不同。',
  },
});

/**
 * Declaration merging adds these keys to the shared interface. The types are taken from the object
 * itself, so a new text needs no second entry here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
