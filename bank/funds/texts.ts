/*
 * Holds the texts about funds in English and Chinese, by key. The names of the funds are taken
 * from the catalogue when the module loads, while the titles of documents, the share classes and
 * the notices about single funds are written out. A notice carries the ISIN in its key, so it
 * belongs to one share class and not to its whole group.
 */
import type { ContentTexts } from '../frame/domain.ts';
import { FUNDS } from './catalogue.ts';

/**
 * One key for each share class, such as `mutualFunds.product.name.KVGLBTECHA01`, with the name of
 * its group. Classes of one group therefore read the same, and a fund added to the catalogue gets
 * its name here by itself.
 */
const names = Object.fromEntries(
  FUNDS.map(({ isin, group: { en, zh } }) => [`mutualFunds.product.name.${isin}`, { en, zh }]),
);

/** By document, class, and by fund where one needs a word of its own. */
export const texts: ContentTexts = {
  ...names,
  'mutualFunds.product.document.FACT_SHEET.title': { en: 'Fund fact sheet', zh: '基金單張' },
  'mutualFunds.product.document.FACT_SHEET.listItem.title': { en: 'Fund fact sheet', zh: '基金單張' },
  'mutualFunds.product.document.KEY_FACTS.title': { en: 'Product Key Facts Statement', zh: '產品資料概要' },
  'mutualFunds.product.document.KEY_FACTS.listItem.title': { en: 'Product Key Facts Statement', zh: '產品資料概要' },
  'mutualFunds.product.document.PROSPECTUS.title': { en: 'Prospectus', zh: '基金章程' },
  'mutualFunds.product.document.PROSPECTUS.listItem.title': { en: 'Prospectus', zh: '基金章程' },
  'mutualFunds.product.document.ANNUAL_REPORT.title': { en: 'Annual report', zh: '年報' },
  'mutualFunds.product.document.ANNUAL_REPORT.listItem.title': { en: 'Annual report', zh: '年報' },
  'mutualFunds.product.details.shareClass.ACC': { en: 'Accumulating', zh: '累積' },
  'mutualFunds.product.details.shareClass.DIV': { en: 'Distributing', zh: '派息' },
  'mutualFunds.tooltip.specificFundSuspended.KVCLNENGUA01.title': {
    en: 'This share class has paused trading',
    zh: '此股份類別已暫停買賣',
  },
  'mutualFunds.tooltip.specificFundSuspended.KVCLNENGUA01.description': {
    en: 'Orsano is merging it with the HKD class. Your units are safe, and you’ll be able to trade again once that’s done.',
    zh: '奧薩諾正將其與港元類別合併。你持有的單位不受影響，完成後即可恢復買賣。',
  },
  'mutualFunds.singleFund.page.alert.banner.KVASIHYBHD01.title': {
    en: 'A high yield comes with high risk',
    zh: '高收益亦有高風險',
  },
  'mutualFunds.singleFund.page.alert.banner.KVASIHYBHD01.description': {
    en: 'This fund lends to companies with lower credit ratings. It may pay dividends out of your capital.',
    zh: '此基金投資於信貸評級較低的企業債券，並可能從資本中派息。',
  },
};
