/*
 * Holds the English and Chinese wording of the stock transfer flow and makes its keys known to the
 * type of the translation function. Nothing is exported: the files that show these texts import
 * this module for its effect alone, then ask useTranslation for a text by its key. The title of
 * the flow is kept in titleTexts, so that a menu can show it without loading all of this. Keys
 * under common, such as the label of the next button, are defined elsewhere.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Names in braces are filled in by the caller and must be spelled the same in both languages and
 * in the call: useSharesText passes quantity and unit, so 1500 comes out as "1500" followed by its
 * unit. Some wording states a rule that code enforces, and the two have to change together. The
 * tip about setting shares to 0 relies on isChosen, which leaves such a stock out. The 256
 * characters of invalidLength are the limit of the field check, where 256 pass and 257 fail. Whole
 * board lots are what getTransferableQuantity rounds down to.
 */
const texts = defineTexts({
  'investments.stockTransferFlow.update': { en: 'Update', zh: '更新' },
  'investments.stockTransferFlow.intro.title': { en: 'Move your stocks to another broker', zh: '將股票轉至其他券商' },
  'investments.stockTransferFlow.intro.description': {
    en: 'Tell us which stocks should go where. We take care of the rest, free of charge.',
    zh: '告訴我們要轉出的股票和目的地，其餘由我們處理，費用全免。',
  },
  'investments.stockTransferFlow.intro.start': { en: 'Let’s start', zh: '開始' },
  'investments.stockTransferFlow.details.title': { en: 'Good to know', zh: '注意事項' },
  'investments.stockTransferFlow.details.time': {
    en: 'It takes about three trading days. You can’t sell the stocks in the meantime.',
    zh: '需時約三個交易日，期間不可賣出有關股票。',
  },
  'investments.stockTransferFlow.details.sameName': {
    en: 'The account at the other broker has to be in your own name.',
    zh: '其他券商的戶口須以你本人的名義開立。',
  },
  'investments.stockTransferFlow.details.market': {
    en: 'Each transfer covers one market, Hong Kong or the US.',
    zh: '每次只可轉出一個市場的股票（香港或美國）。',
  },
  'investments.stockTransferFlow.details.broker': {
    en: 'Ask your other broker to expect the stocks.',
    zh: '請通知對方券商準備接收股票。',
  },
  'investments.stockTransferFlow.destinationBroker.title': { en: 'For your other broker', zh: '提供予對方券商' },
  'investments.stockTransferFlow.destinationBroker.description': {
    en: 'Your other broker may ask who delivers the stocks.',
    zh: '對方券商可能會查詢交付股票的一方。',
  },
  'investments.stockTransferFlow.destinationBroker.name': { en: 'Delivering party', zh: '交付方' },
  'investments.stockTransferFlow.destinationBroker.name.value': { en: 'Kiv Bank Limited', zh: 'Kiv Bank Limited' },
  'investments.stockTransferFlow.destinationBroker.hk': { en: 'Hong Kong participant', zh: '香港參與者編號' },
  'investments.stockTransferFlow.destinationBroker.us': { en: 'US participant', zh: '美國參與者編號' },
  'investments.stockTransferFlow.destinationBroker.copy': { en: 'Copy {field}', zh: '複製{field}' },
  'investments.stockTransferFlow.country.title': { en: 'Which stocks?', zh: '轉出哪個市場的股票？' },
  'investments.stockTransferFlow.country.HK': { en: 'Hong Kong stocks', zh: '香港股票' },
  'investments.stockTransferFlow.country.US': { en: 'US stocks', zh: '美國股票' },
  'investments.stockTransferFlow.country.count': { en: '{count} to transfer', zh: '{count} 隻可轉出' },
  'investments.stockTransferFlow.country.none': { en: 'None to transfer', zh: '沒有可轉出的股票' },
  'investments.stockTransferFlow.country.oddLots': {
    en: 'Only whole board lots can be transferred',
    zh: '只可轉出完整手數',
  },
  'investments.stockTransferFlow.noStocksAvailable.title': { en: 'No stocks to transfer', zh: '沒有可轉出的股票' },
  'investments.stockTransferFlow.noStocksAvailable.description': {
    en: 'Once you hold stocks that no open order needs, you can transfer them here.',
    zh: '當你持有未被買賣指示預留的股票，便可在此轉出。',
  },
  'investments.stockTransferFlow.stockSelection.title': { en: 'Check the stocks and shares', zh: '核對股票及股數' },
  'investments.stockTransferFlow.stockSelection.deselectTip': {
    en: 'To keep a stock here, set its shares to 0.',
    zh: '如不想轉出某隻股票，請將股數設為 0。',
  },
  'investments.stockTransferFlow.stockSelection.option.usStocks': { en: 'US stocks', zh: '美國股票' },
  'investments.stockTransferFlow.stockSelection.option.hkStocks': { en: 'Hong Kong stocks', zh: '香港股票' },
  'investments.stockTransferFlow.stockSelection.stock.totalAmount': { en: 'To transfer:', zh: '轉出：' },
  'investments.stockTransferFlow.stockSelection.stock.totalAmount.quantity': {
    en: '{quantity} {unit}',
    zh: '{quantity} {unit}',
  },
  'investments.stockTransferFlow.stockEdit.title': { en: 'Shares to transfer', zh: '轉出股數' },
  'investments.stockTransferFlow.stockEdit.held': {
    en: 'You can transfer up to {amount}.',
    zh: '最多可轉出 {amount}。',
  },
  'investments.stockTransferFlow.stockEdit.quantityInput.label': { en: 'Number of shares', zh: '股數' },
  'investments.stockTransferFlow.stockEdit.quantityInput.error': {
    en: 'That’s more than you can transfer.',
    zh: '超出可轉出的股數。',
  },
  'investments.stockTransferFlow.stockEdit.quantityInput.lotSizeDivisible': {
    en: 'Enter whole board lots.',
    zh: '請輸入完整手數。',
  },
  'investments.stockTransferFlow.transferOutDetailsModal.title': { en: 'Stocks to transfer', zh: '轉出的股票' },
  'investments.stockTransferFlow.brokerageDetailsModal.title': { en: 'Your other broker', zh: '接收券商' },
  'investments.stockTransferFlow.brokerInputDetails.title': { en: 'Where should they go?', zh: '轉至哪個券商？' },
  'investments.stockTransferFlow.brokerInputDetails.broker': { en: 'Broker', zh: '券商' },
  'investments.stockTransferFlow.brokerInputDetails.accountName': { en: 'Account name', zh: '戶口名稱' },
  'investments.stockTransferFlow.brokerInputDetails.accountNumber': { en: 'Account number', zh: '戶口號碼' },
  'investments.stockTransferFlow.brokerInputDetails.contact': {
    en: 'Contact at the broker (optional)',
    zh: '券商聯絡人（選填）',
  },
  'investments.stockTransferFlow.brokerInputDetails.contactPersonName': { en: 'Name', zh: '姓名' },
  'investments.stockTransferFlow.brokerInputDetails.contactPersonPhone': { en: 'Phone', zh: '電話' },
  'investments.stockTransferFlow.brokerInputDetails.contactPersonEmail': { en: 'Email', zh: '電郵地址' },
  'investments.stockTransferFlow.brokerInputDetails.validation.invalidEmail': {
    en: 'Enter a valid email address.',
    zh: '請輸入有效的電郵地址。',
  },
  'investments.stockTransferFlow.brokerInputDetails.validation.invalidPhoneNumber': {
    en: 'Use only digits and - + # *.',
    zh: '只可輸入數字及 - + # *。',
  },
  'investments.stockTransferFlow.brokerInputDetails.validation.invalidLength': {
    en: 'Use up to 256 characters.',
    zh: '最多可輸入 256 個字元。',
  },
  'investments.stockTransferFlow.brokerInputDetails.validation.invalidCharacters': {
    en: 'Use only letters, digits, spaces and - + # *.',
    zh: '只可輸入中英文字、數字、空格及 - + # *。',
  },
  'investments.stockTransferFlow.confirmation.title': { en: 'Check your transfer', zh: '核對轉出資料' },
  'investments.stockTransferFlow.confirmation.section.stockList.usSection': { en: 'US stocks', zh: '美國股票' },
  'investments.stockTransferFlow.confirmation.section.stockList.hkSection': { en: 'Hong Kong stocks', zh: '香港股票' },
  'investments.stockTransferFlow.confirmation.section.broker': { en: 'To', zh: '轉至' },
  'investments.stockTransferFlow.confirmation.section.personal': { en: 'Your details', zh: '你的資料' },
  'investments.stockTransferFlow.confirmation.fullName': { en: 'Name', zh: '英文姓名' },
  'investments.stockTransferFlow.confirmation.chineseName': { en: 'Chinese name', zh: '中文姓名' },
  'investments.stockTransferFlow.confirmation.accountNumber': { en: 'Kiv account', zh: 'Kiv 戶口號碼' },
  'investments.stockTransferFlow.confirmation.idCardNumber': { en: 'Identity card', zh: '身份證號碼' },
  'investments.stockTransferFlow.confirmation.dateOfBirth': { en: 'Date of birth', zh: '出生日期' },
  'investments.stockTransferFlow.confirmation.terms': {
    en: 'These details are right, the account at the other broker is mine, and Kiv may pass my details on to that broker.',
    zh: '以上資料正確，對方券商的戶口屬本人所有，本人並同意 Kiv 將本人的資料提供予該券商。',
  },
  'investments.stockTransferFlow.confirmation.send': { en: 'Transfer', zh: '轉出' },
  'investments.stockTransferFlow.confirmationModal.title': { en: 'Transfer these stocks?', zh: '確認轉出股票？' },
  'investments.stockTransferFlow.confirmationModal.description': {
    en: 'They go to {broker}. Once sent, a transfer can’t be stopped.',
    zh: '股票將轉至 {broker}。提交後不能取消。',
  },
  'investments.stockTransferFlow.success.title': { en: 'Your stocks are on their way', zh: '正在轉出股票' },
  'investments.stockTransferFlow.success.description': {
    en: 'It takes about three trading days. We’ll tell you when they’ve arrived.',
    zh: '需時約三個交易日，完成後我們會通知你。',
  },
});

/**
 * Adds the keys above to the Texts interface of defineTexts. The types are taken from the object
 * itself, so a new entry needs no second list, and a key that is renamed above has to be renamed
 * where it is used. Two uses deserve care: the keys under brokerInputDetails.validation are stored
 * as field errors and are put together from a prefix in the tests, and the two quantityInput
 * errors are compared there by their English wording, curly apostrophe included.
 */
declare module '#/core/texts/defineTexts' {
  // This must be an interface, as declarations of the same interface merge while a type alias
  // can't be declared twice. That is how titleTexts adds its own key to the same Texts. The body
  // stays empty because the members come from extends. Several texts repeat each other under
  // separate keys and have to be edited one by one: the market names appear under country,
  // stockSelection.option and confirmation.section.stockList, and the three trading days under
  // both details.time and success.description.
  interface Texts extends TextsOf<typeof texts> {}
}
