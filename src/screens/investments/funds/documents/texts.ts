/*
 * Supplies the English and Chinese wording for document lists, the PDF screen's fallback title and
 * the agreement screen.
 */
import { defineTexts, type TextsOf } from '#/core/texts/defineTexts';

/**
 * The two fallbacks differ: in a list a number tells the documents apart, while a document on its
 * own needs none.
 */
const texts = defineTexts({
  'mutualFunds.product.document.title': { en: 'Documents', zh: '文件' },
  'mutualFunds.product.document.fallback.title': { en: 'Fund document', zh: '基金文件' },
  'mutualFunds.product.document.fallback.listItem.title': { en: 'Document {number}', zh: '文件 {number}' },
  'mutualFunds.agreement.title': { en: 'Investment agreement', zh: '投資協議' },
  'mutualFunds.agreement.accepted': { en: 'Accepted on {date}', zh: '於 {date}同意' },
  'mutualFunds.agreement.empty.title': { en: 'Nothing agreed yet', zh: '尚未有協議' },
  'mutualFunds.agreement.empty.description': {
    en: 'You’ll find your agreement here once you’ve bought your first fund.',
    zh: '買入第一隻基金後，你可在此查看投資協議。',
  },
});

declare module '#/core/texts/defineTexts' {
  interface Texts extends TextsOf<typeof texts> {}
}
