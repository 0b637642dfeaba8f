/*
 * Defines the English and Chinese texts for the voucher's post and drawer, and adds their keys to
 * the shared Texts interface. The definition runs on import, which is why both components import
 * this module without taking anything from it.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

const texts = defineTexts({
  'discover.kivPlus.voucher.title': { en: 'Your coffee voucher', zh: '你的咖啡券' },
  'discover.kivPlus.voucher.open': { en: 'Show my voucher', zh: '出示咖啡券' },
  'discover.kivPlus.voucher.used': { en: 'See the used voucher', zh: '查看已使用的咖啡券' },
  'discover.kivPlus.voucher.none.title': { en: 'No voucher at the moment', zh: '暫時沒有咖啡券' },
  'discover.kivPlus.voucher.none.description': {
    en: 'Full KivPlus members get a new one on the first of each month.',
    zh: 'KivPlus 正式會員每月首日獲發新咖啡券。',
  },
  'discover.kivPlus.voucher.scan': { en: 'Let the cashier scan this code.', zh: '請讓店員掃描此二維碼。' },
  'discover.kivPlus.voucher.code': { en: 'Code', zh: '券號' },
  'discover.kivPlus.voucher.validUntil': { en: 'Valid until', zh: '有效期至' },
  'discover.kivPlus.voucher.usedOn': { en: 'Used on', zh: '使用日期' },
  'discover.kivPlus.voucher.redeem': { en: 'Mark as used', zh: '標記為已使用' },
  'discover.kivPlus.voucher.terms': {
    en: 'One drink of any size. It can’t be exchanged for money.',
    zh: '可換領任何容量飲品一杯，不可兌換現金。',
  },
  'discover.kivPlus.voucher.failed.title': { en: 'Not marked as used', zh: '未能標記' },
  'discover.kivPlus.voucher.failed.expired': { en: 'Your voucher has expired.', zh: '你的咖啡券已過期。' },
  'discover.kivPlus.voucher.failed.description': { en: 'Your voucher is unchanged.', zh: '你的咖啡券並無改變。' },
});

/**
 * Merges the keys into the interface for type checking only. The keys come from the object above,
 * so a new text needs no second entry here. The types do not run defineTexts: a component that
 * uses these texts still needs the import.
 */
declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
