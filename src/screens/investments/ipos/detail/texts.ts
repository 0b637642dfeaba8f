import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.ipo.detail.basicInformation': { en: 'About this offering', zh: '招股資料' },
  'investments.ipo.detail.timeline': { en: 'Timeline', zh: '時間表' },
  'investments.ipo.detail.subscription': { en: 'Your application', zh: '你的申請' },
  'investments.ipo.detail.allotment': { en: 'Your allotment', zh: '你的配發結果' },
  'investments.ipo.detail.readProspectus': { en: 'Read it', zh: '閱讀招股章程' },
  'investments.ipo.detail.noProspectus': { en: 'Not available yet', zh: '暫未提供' },
  'investments.ipo.detail.apply': { en: 'Apply', zh: '申請認購' },
  'investments.ipo.detail.edit': { en: 'Change', zh: '更改' },
  'investments.ipo.detail.processing.title': { en: 'We’re processing your application', zh: '正在處理你的申請' },
  'investments.ipo.detail.processing.description': {
    en: 'It shows up here in a moment.',
    zh: '稍後將會在此顯示。',
  },
  'investments.ipo.detail.risk': {
    en: 'New shares can fall below their issue price on the first day. Read the prospectus before you apply.',
    zh: '新股上市首日可能跌穿招股價。申請前請先閱讀招股章程。',
  },
  'investments.ipo.detail.riskWithoutProspectus': {
    en: 'New shares can fall below their issue price on the first day.',
    zh: '新股上市首日可能跌穿招股價。',
  },
  'investments.ipo.field.label.minimumQuantity': { en: 'Minimum quantity', zh: '最低認購數量' },
  'investments.ipo.field.label.minimumAmount': { en: 'Minimum amount', zh: '最低認購金額' },
  'investments.ipo.field.label.sharesOffered': { en: 'Shares offered', zh: '發售股數' },
  'investments.ipo.field.label.prospectus': { en: 'Prospectus', zh: '招股章程' },
  'investments.ipo.field.label.referenceNumber': { en: 'Reference number', zh: '參考編號' },
  'investments.ipo.field.label.finalPrice': { en: 'Final price', zh: '最終招股價' },
  'investments.ipo.field.label.refundAmount': { en: 'Refund', zh: '退款' },
  'investments.ipo.field.sharesOffered.formatter': {
    en: '{sharesOfferedInMillions} million',
    zh: '{sharesOfferedInMillions}股',
  },
  'investments.ipo.timeline.moment': { en: '{date}, {time}', zh: '{date} {time}' },
  'investments.ipo.timeline.open': { en: 'Applications open', zh: '開始認購' },
  'investments.ipo.timeline.applied': { en: 'Your application', zh: '你的申請' },
  'investments.ipo.timeline.applied.done': { en: 'We’ve got it.', zh: '我們已收到。' },
  'investments.ipo.timeline.applied.processing': { en: 'We’re processing it.', zh: '正在處理。' },
  'investments.ipo.timeline.applied.todo': { en: 'You haven’t applied yet.', zh: '你尚未申請。' },
  'investments.ipo.timeline.closed': { en: 'Applications close (Hong Kong time)', zh: '截止認購（香港時間）' },
  'investments.ipo.timeline.allotment': { en: 'Allotment', zh: '公布配發結果' },
  'investments.ipo.timeline.listing': { en: 'Listing', zh: '上市' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
