import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.ipo.hub.title': { en: 'IPOs', zh: '新股認購' },
  'investments.ipo.group.available': { en: 'Open', zh: '可認購' },
  'investments.ipo.group.applied': { en: 'Applied', zh: '已申請' },
  'investments.ipo.group.completed': { en: 'Listed', zh: '已上市' },
  'investments.ipo.empty.available.title': { en: 'No IPOs right now', zh: '暫時未有新股' },
  'investments.ipo.empty.available.description': {
    en: 'New offerings show up here as soon as you can apply.',
    zh: '有新股可供認購時，將會在此顯示。',
  },
  'investments.ipo.empty.applied.title': { en: 'No applications yet', zh: '未有申請' },
  'investments.ipo.empty.applied.description': {
    en: 'Once you apply for an IPO, you can follow it here.',
    zh: '申請新股後，你可在此查看進度。',
  },
  'investments.ipo.empty.completed.title': { en: 'Nothing listed yet', zh: '未有已上市的新股' },
  'investments.ipo.empty.completed.description': {
    en: 'IPOs that you applied for move here on the day they list.',
    zh: '你申請的新股上市後，將會移至此處。',
  },
  'investments.ipo.empty.seeAvailable': { en: 'See open IPOs', zh: '查看可認購新股' },
  'investments.ipo.module.title.available': { en: 'IPOs open now', zh: '可認購新股' },
  'investments.ipo.module.title.applied': { en: 'Your IPO applications', zh: '你的新股申請' },
  'investments.ipo.module.title.completed': { en: 'Newly listed', zh: '新上市' },
  'investments.ipo.module.closes': { en: 'Closes {date}\n{time}', zh: '{date}\n{time} 截止' },
  'investments.ipo.module.lists': { en: 'Lists {date}', zh: '{date}上市' },

  'investments.ipo.field.label.issuePrice': { en: 'Issue price', zh: '招股價' },
  'investments.ipo.field.label.minimumShares': { en: 'Minimum shares', zh: '最低認購股數' },
  'investments.ipo.field.label.deadline': { en: 'Apply by', zh: '截止認購' },
  'investments.ipo.field.label.status': { en: 'Status', zh: '狀態' },
  'investments.ipo.field.label.subscribedQuantity': { en: 'Applied for', zh: '申請數量' },
  'investments.ipo.field.label.subscribedAmount': { en: 'Amount', zh: '申請金額' },
  'investments.ipo.field.label.allotmentDate': { en: 'Allotment', zh: '公布配發結果' },
  'investments.ipo.field.label.totalSharesAllotted': { en: 'Allotted', zh: '獲配發數量' },
  'investments.ipo.field.label.allottedAmount': { en: 'Cost of shares', zh: '配發金額' },
  'investments.ipo.field.issuePriceRange.formatter': { en: '{min} – {max} {currency}', zh: '{min} – {max} {currency}' },
  'investments.ipo.field.issuePriceRange.single': { en: '{price} {currency}', zh: '{price} {currency}' },

  'investments.ipo.status.APPLIED': { en: 'Applied', zh: '已申請' },
  'investments.ipo.status.CLOSED_PROCESSING': { en: 'Being allotted', zh: '配發處理中' },
  'investments.ipo.status.processing': { en: 'Processing', zh: '處理中' },
  'investments.ipo.status.allotted': { en: 'Allotted', zh: '已獲配發' },
  'investments.ipo.status.notAllotted': { en: 'Not allotted', zh: '未獲配發' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
