import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'investments.recurringRule.detail.title': { en: 'Monthly plan', zh: '月供計劃' },
  'investments.recurringRule.detail.title.oneTime': { en: 'Order for one purchase', zh: '單次買入指示' },
  'investments.recurringRule.detail.edit': { en: 'Change', zh: '更改' },
  'investments.recurringRule.detail.cancel': { en: 'End plan', zh: '終止計劃' },
  'investments.recurringRule.detail.cancel.oneTime': { en: 'Cancel order', zh: '取消指示' },
  'investments.recurringRule.detail.nextRun': { en: 'Next purchase', zh: '下次買入' },
  'investments.recurringRule.detail.nextRun.oneTime': { en: 'Day of purchase', zh: '買入日期' },
  'investments.recurringRule.detail.days': { en: 'Schedule', zh: '安排' },
  'investments.recurringRule.detail.status': { en: 'Status', zh: '狀態' },
  'investments.recurringRule.detail.product': { en: 'Investment', zh: '投資產品' },
  'investments.recurringRule.detail.amount': { en: 'Each purchase', zh: '每次買入金額' },
  'investments.recurringRule.detail.amount.oneTime': { en: 'Amount', zh: '買入金額' },
  'investments.recurringRule.detail.allocation': { en: 'What’s in the basket', zh: '組合內容' },
  'investments.recurringRule.detail.noActivities': { en: 'No purchases yet', zh: '未有買入紀錄' },
  'investments.recurringRule.detail.notFound': { en: 'We can’t find this plan', zh: '找不到此計劃' },
  'investments.recurringRule.cancelModal.title': { en: 'End this plan?', zh: '終止此計劃？' },
  'investments.recurringRule.cancelModal.note': {
    en: 'What you’ve bought so far stays yours. An order that’s already placed isn’t cancelled with the plan.',
    zh: '已買入的投資仍屬你所有，已發出的指示亦不會隨計劃取消。',
  },
  'investments.recurringRule.cancelModal.title.oneTime': { en: 'Cancel this order?', zh: '取消此指示？' },
  'investments.recurringRule.cancelModal.note.oneTime': {
    en: 'Nothing is bought, and the money set aside for it is yours to use again.',
    zh: '我們不會買入，為此預留的款項將可再次使用。',
  },
  'investments.recurringRule.disabledActions.link': { en: 'Why can’t I change it?', zh: '為何未能更改？' },
  'investments.recurringRule.disabledActions.title': { en: 'Changing this plan', zh: '更改計劃' },
  'investments.recurringRule.disabledActions.header': {
    en: 'You can’t buy more of this right now',
    zh: '暫時未能買入此產品',
  },
  'investments.recurringRule.disabledActions.description': {
    en: 'So its plan can’t be changed either. You can still end it.',
    zh: '因此亦未能更改其計劃，但你仍可終止計劃。',
  },
  'investments.recurringRule.disabledActions.title.oneTime': { en: 'Changing this order', zh: '更改指示' },
  'investments.recurringRule.disabledActions.description.oneTime': {
    en: 'So this order can’t be changed either. You can still cancel it.',
    zh: '因此亦未能更改此指示，但你仍可取消指示。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
