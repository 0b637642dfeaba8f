/*
 * Defines the English and Chinese wording for checking, placing and changing an order, with its
 * hints and the Zephyr panel. Components import the module without a binding: loading it runs
 * defineTexts, and the interface at the end adds the keys to the shared type.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * Keys ending in .edit speak of a change to an open order and stand beside the wording for a new
 * one, so the two need to be kept in step. The {price} placeholder must keep its name in both
 * languages, since the value is filled in by that name.
 */
const texts = defineTexts({
  'investments.order.confirmation.title': { en: 'Check your order', zh: '核對指示' },
  'investments.order.confirmation.title.edit': { en: 'Check your change', zh: '核對更改' },
  'investments.order.confirmation.fields.stock': { en: 'Stock', zh: '股票' },
  'investments.order.confirmation.fields.timeInForce': { en: 'Valid', zh: '有效期' },
  'investments.order.confirmation.marketPrice': { en: 'About {price}', zh: '約 {price}' },
  'investments.order.confirmation.hint.quantity': {
    en: 'The market may fill your order in parts, or at a slightly different price.',
    zh: '市場或會分批成交，成交價亦可能與估計略有不同。',
  },
  'investments.order.confirmation.hint.closed': {
    en: 'The market is closed. Your order waits until it next opens.',
    zh: '現已收市，你的指示將於下次開市時處理。',
  },
  'investments.order.confirmation.hint.crypto': {
    en: 'This fund follows crypto assets. Its price can swing sharply, and you may lose all that you invest.',
    zh: '此基金追蹤加密資產，價格可大幅波動，你可能損失全部投資。',
  },
  'investments.order.success.title': { en: 'Your order is with the market', zh: '指示已傳送至市場' },
  'investments.order.success.title.edit': { en: 'Your order is changed', zh: '指示已更改' },
  'investments.order.success.description.market': {
    en: 'It’s usually filled within seconds, or once the market opens. You’ll find it under Activity.',
    zh: '通常於數秒內成交；如已收市，將於下次開市時處理。可於交易紀錄查看。',
  },
  'investments.order.success.description.limit': {
    en: 'It’s filled once the market reaches your price. You’ll find it under Activity.',
    zh: '市價達到你的限價時將會成交，可於交易紀錄查看。',
  },
  'investments.order.success.viewOrder': { en: 'View order', zh: '查看指示' },
  'investments.order.fail.title': { en: 'Your order wasn’t placed', zh: '未能提交指示' },
  'investments.order.fail.description': {
    en: 'The market didn’t take it, and nothing has been charged. You can try again.',
    zh: '市場未有接納指示，並無扣款。你可再試一次。',
  },
  'investments.order.fail.title.edit': { en: 'Your order wasn’t changed', zh: '未能更改指示' },
  'investments.order.fail.description.edit': {
    en: 'Your order stays as it was. You can try again.',
    zh: '原有指示維持不變，你可再試一次。',
  },
  'investments.order.fail.retry': { en: 'Back to the order', zh: '返回指示' },
  'investments.order.zephyr.description': {
    en: 'Buying stocks can earn Zephyr miles.',
    zh: '買入股票可賺取 Zephyr 里數。',
  },
  'investments.order.zephyr.cta': { en: 'See how', zh: '了解詳情' },
});

/**
 * The shared Texts interface takes its keys from the object above, so a new entry there needs no
 * second listing here.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
