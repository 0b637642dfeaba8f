import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.cashAccountDetails.title': { en: 'Investment cash ({currency})', zh: '投資現金（{currency}）' },
  'investments.cashAccountDetails.buyingPower': { en: 'Buying power', zh: '購買力' },
  'investments.cashAccountDetails.cashValue': { en: 'Cash value', zh: '現金總值' },
  'investments.cashAccountDetails.unsettledCash': { en: 'Unsettled cash', zh: '待交收現金' },
  'investments.cashAccountDetails.cashOnHold': { en: 'On hold', zh: '已凍結' },
  'investments.cashAccountDetails.cashOnHoldFromUnsettledCash': { en: 'On hold, unsettled', zh: '待交收及已凍結' },
  'investments.cashAccountDetails.cta.in': { en: 'Money in', zh: '存入' },
  'investments.cashAccountDetails.cta.out': { en: 'Money out', zh: '轉出' },
  'investments.cashAccountDetails.cta.explain': { en: 'Explain', zh: '說明' },
  'investments.cashAccountDetails.menu.moveFromHkd': {
    en: 'Move HKD in from another account',
    zh: '由其他戶口存入港元',
  },
  'investments.cashAccountDetails.menu.moveToHkd': { en: 'Move HKD out to another account', zh: '將港元轉至其他戶口' },
  'investments.cashAccountDetails.menu.moveFromUsd': {
    en: 'Move USD in from another account',
    zh: '由其他戶口存入美元',
  },
  'investments.cashAccountDetails.menu.moveToUsd': { en: 'Move USD out to another account', zh: '將美元轉至其他戶口' },
  'investments.cashAccountDetails.menu.exchangeFromHkd': {
    en: 'Exchange another currency into HKD',
    zh: '將其他貨幣兌換為港元',
  },
  'investments.cashAccountDetails.menu.exchangeToHkd': {
    en: 'Exchange HKD into another currency',
    zh: '將港元兌換為其他貨幣',
  },
  'investments.cashAccountDetails.menu.exchangeFromUsd': {
    en: 'Exchange another currency into USD',
    zh: '將其他貨幣兌換為美元',
  },
  'investments.cashAccountDetails.menu.exchangeToUsd': {
    en: 'Exchange USD into another currency',
    zh: '將美元兌換為其他貨幣',
  },
  'investments.cashAccountDetails.blocked.title': { en: 'You can’t add money now', zh: '暫時不能存入款項' },
  'investments.cashAccountDetails.blocked': {
    en: 'Your investment account can’t take money at the moment. You can still move money out.',
    zh: '你的投資戶口暫時不能存入款項，但仍可轉出。',
  },
  'investments.cashAccountDetails.definitions.title': { en: 'Your cash, explained', zh: '現金說明' },
  'investments.cashAccountDetails.definitions.buyingPower': {
    en: 'What you can spend on investments now. The filled part of the bar can also be moved out.',
    zh: '你現在可用作投資的金額。進度條已填滿的部分亦可轉出。',
  },
  'investments.cashAccountDetails.definitions.cashValue': {
    en: 'All your cash in this currency, with what is on hold or on its way.',
    zh: '此貨幣的全部現金，包括已凍結及待交收的款項。',
  },
  'investments.cashAccountDetails.definitions.unsettledCash': {
    en: 'Money from sales that has not been paid out yet. Money from shares can be invested at once, money from funds once it has settled. After that you can move either out.',
    zh: '賣出投資後尚待交收的款項。賣出股票所得可即時用來買入，贖回基金所得則須待交收後。交收後均可轉出。',
  },
  'investments.cashAccountDetails.definitions.onHold': {
    en: 'Set aside for your open orders and applications. What is left over comes back to you.',
    zh: '為未完成的指示及認購預留的款項。餘額會退還給你。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
