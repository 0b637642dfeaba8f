import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'common.cta.delete': { en: 'Delete', zh: '刪除' },
  'accounts.fx.rates.title': { en: 'Exchange rates', zh: '匯率' },
  'accounts.fx.rates.currency': { en: 'Currency', zh: '貨幣' },
  'accounts.fx.rates.quotedIn': { en: 'Quoted in', zh: '報價貨幣' },
  'accounts.fx.rates.change': { en: '{change} in 30 days', zh: '30 日內 {change}' },
  'accounts.fx.rates.noHistory': { en: 'We have no past rates for this pair.', zh: '暫無此貨幣組合的過往匯率。' },
  'accounts.fx.rates.midRates': {
    en: 'Mid rates at the end of each day, for reference.',
    zh: '每日收市中間價，僅供參考。',
  },
  'accounts.fx.savedRates.card.title': { en: 'Saved rates', zh: '已儲存匯率' },
  'accounts.fx.savedRates.card.description': {
    en: 'Keep the rates that you follow in one place.',
    zh: '集中查看你關注的匯率。',
  },
  'accounts.fx.savedRates.card.button': { en: 'Add rate', zh: '新增匯率' },
  'accounts.fx.savedRates.card.footer': { en: 'Follow another pair', zh: '關注其他貨幣組合' },
  'accounts.fx.savedRates.saveButton.label': { en: 'Save rate', zh: '儲存匯率' },
  'accounts.fx.savedRates.saved': { en: 'Rate saved', zh: '已儲存匯率' },
  'accounts.fx.savedRates.saved.description': {
    en: 'You’ll find {pair} under saved rates.',
    zh: '你可在「已儲存匯率」查看 {pair}。',
  },
  'accounts.fx.savedRates.error.title': { en: 'We couldn’t save that', zh: '未能儲存' },
  'accounts.fx.savedRates.error.description': {
    en: 'Your saved rates are as they were. Please try again.',
    zh: '已儲存的匯率並無更改，請再試一次。',
  },
  'accounts.fx.savedRates.customization.subtitle': {
    en: 'Drag to change the order, or edit a rate.',
    zh: '拖曳以更改次序，或編輯匯率。',
  },
  'accounts.fx.savedRates.customization.listSection': { en: 'Currency pairs', zh: '貨幣組合' },
  'accounts.fx.savedRates.customization.edit': { en: 'Change {pair}', zh: '更改 {pair}' },
  'accounts.fx.savedRates.customization.remove': { en: 'Remove {pair}', zh: '移除 {pair}' },
  'accounts.fx.savedRates.emptyReordering.title': { en: 'No saved rates', zh: '暫無已儲存匯率' },
  'accounts.fx.savedRates.emptyReordering.subtitle': {
    en: 'Save a rate from its chart, and it will show here.',
    zh: '在匯率走勢頁儲存匯率後，即會在此顯示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
