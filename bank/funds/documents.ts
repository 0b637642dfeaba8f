/*
 * Lists the documents that a fund has and writes one of them as a PDF in two languages. The keys
 * of TITLES serve both halves: they are the types that documentsOf offers and the ones that
 * writeFundDocument accepts.
 */
import { writePdf } from '../documents/writePdf.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import { firstOfMonth } from '../frame/time.ts';
import type { Fund } from './catalogue.ts';
import { OBJECTIVES } from './objectives.ts';

const TITLES = {
  FACT_SHEET: 'Fund fact sheet 基金單張',
  KEY_FACTS: 'Product Key Facts Statement 產品資料概要',
  PROSPECTUS: 'Prospectus 基金章程',
  ANNUAL_REPORT: 'Annual report 年報',
} as const;

type DocumentType = keyof typeof TITLES;

/**
 * Object.hasOwn leaves out inherited names, so `toString` is no document type.
 */
const isDocumentType = (type: string): type is DocumentType => Object.hasOwn(TITLES, type);

export function documentsOf(bank: Bank) {
  const thisMonth = firstOfMonth(bank.clock.today());
  // On 2027-04-09 the fact sheet is dated 2027-04-01 and the other types 2027-01-01.
  const thisYear = `${thisMonth.slice(0, 4)}-01-01`;
  return Object.keys(TITLES).map((type) => ({ type, date: type === 'FACT_SHEET' ? thisMonth : thisYear }));
}

/**
 * Read at group.risk - 1, so a risk of 3 gives Medium; one outside 1 to 5 leaves the fact blank.
 */
const RISKS = ['Low 低', 'Low to medium 低至中', 'Medium 中', 'Medium to high 中至高', 'High 高'];

export function writeFundDocument(fund: Fund, type: string): Promise<string> {
  // Thrown at once, not as a rejected promise, since the function isn't async.
  if (!isDocumentType(type)) throw invalidInput(`There is no fund document ${type}.`);
  const { group, isin, currency } = fund;
  const objective = OBJECTIVES[group.id];
  return writePdf({
    title: TITLES[type],
    facts: [
      ['Fund 基金', `${group.en} ${group.zh}`],
      ['ISIN', isin],
      ['Currency 貨幣', currency],
      ['Share class 股份類別', fund.shareClass === 'DIV' ? 'Distributing 派息' : 'Accumulating 累積'],
      ['Risk 風險', RISKS[group.risk - 1] ?? ''],
    ],
    notes: [
      ...(objective ? [objective.en, objective.zh] : []),
      'The value of a fund can go down as well as up, and you may get back less than you put in. Past performance says nothing about the future.',
      '基金價格可升可跌，你取回的款項可能少於投資金額。過往表現並不代表將來表現。',
    ],
  });
}
