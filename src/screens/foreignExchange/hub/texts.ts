import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'accounts.fx.hub.title': { en: 'Foreign currency', zh: '外幣' },
  'accounts.fx.hub.totalValue': { en: 'Total value', zh: '總值' },
  'accounts.fx.hub.drawer.totalValue': { en: 'Total value', zh: '總值' },
  'accounts.fx.hub.drawer.totalValue.description': {
    en: 'What the foreign currencies in your main account and in Zuzuv Ovuv are worth in Hong Kong dollars, hidden ones included. It uses mid rates, so what you get for them may differ.',
    zh: '你的主要戶口及 Zuzuv Ovuv 內所有外幣（包括已隱藏的）的港元等值。總值按中間價計算，實際兌換所得或有不同。',
  },
  'accounts.fx.hub.action.exchange': { en: 'Exchange', zh: '兌換' },
  'accounts.fx.hub.action.alerts': { en: 'Alerts', zh: '提示' },
  'accounts.fx.hub.action.recurringOrder': { en: 'Recurring', zh: '定期兌換' },
  'accounts.fx.hub.accountList.title': { en: 'Your currencies', zh: '你的外幣' },
  'accounts.fx.hub.accountList.empty': {
    en: 'Currencies that you buy will show here.',
    zh: '你買入的外幣會在此顯示。',
  },
  'accounts.fx.priceAlert.triggers.viewAll': { en: 'See all', zh: '查看全部' },
  'accounts.fx.timedeposit.slug': { en: 'fx-time-deposit', zh: 'fx-time-deposit' },
  'accounts.fx.maintenance.banner.title': { en: 'Exchange is paused', zh: '外幣兌換暫停' },
  'accounts.fx.maintenance.banner.description': {
    en: 'We’re doing some maintenance. Your money isn’t affected.',
    zh: '系統正在維護，你的存款不受影響。',
  },
  'accounts.fx.customization.title': { en: 'Arrange your currencies', zh: '自訂外幣排序' },
  'accounts.fx.customization.hint': {
    en: 'Tick to pin to the top, or drag to move.',
    zh: '剔選以置頂，或拖曳以更改次序。',
  },
  'accounts.fx.customization.order': { en: 'Order:', zh: '排序：' },
  'accounts.fx.customization.order.LARGEST_AMOUNT': { en: 'Largest amount', zh: '金額由大至小' },
  'accounts.fx.customization.order.ALPHABETICAL': { en: 'A to Z', zh: '按字母' },
  'accounts.fx.customization.order.CUSTOMIZED': { en: 'My own', zh: '自訂' },
  'accounts.fx.customization.section.pinned': { en: 'Pinned', zh: '已置頂' },
  'accounts.fx.customization.section.other': { en: 'Currencies', zh: '貨幣' },
  'accounts.fx.customization.section.hidden': { en: 'Hidden', zh: '已隱藏' },
  'accounts.fx.customization.pin': { en: 'Pin {name}', zh: '置頂{name}' },
  'accounts.fx.customization.zeroBalanceInsight.description': {
    en: 'Keep the list tidy: hide just the currencies that have no balance.',
    zh: '只隱藏沒有結餘的貨幣，令列表更簡潔。',
  },
  'accounts.fx.customization.zeroBalanceInsight.button': { en: 'Hide them', zh: '隱藏零結餘' },
  'accounts.fx.customization.zeroBalanceInsight.showButton': { en: 'Show', zh: '顯示' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
