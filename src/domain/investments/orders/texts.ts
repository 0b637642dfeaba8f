/*
 * Registers English and Chinese wording for the share-class menu and the confirmation's show more
 * and show less labels, then merges the keys into the shared `Texts` interface, so that the
 * compiler knows them.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'mutualFunds.product.details.shareClass.format': { en: '{currency} · {shareClass}', zh: '{currency} · {shareClass}' },
  'mutualFunds.product.details.shareClass.menu.title': { en: 'Share classes', zh: '股份類別' },
  'mutualFunds.product.details.shareClass.change': { en: 'Change share class', zh: '更改股份類別' },
  'investments.order.confirmation.showMore': { en: 'Show more', zh: '顯示更多' },
  'investments.order.confirmation.showLess': { en: 'Show less', zh: '收起' },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
