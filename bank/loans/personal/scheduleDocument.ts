/*
 * Builds the PDF of a repayment schedule, for simulations and real loans alike. The answer pairs
 * the PDF with a file name for sharing and a time from the bank's clock, read once the PDF has
 * been written.
 */
import { type BankDocument, writePdf } from '../../documents/writePdf.ts';
import type { Bank } from '../../frame/bank.ts';
import { scheduleTable } from '../accounts/agreement.ts';

interface Schedule {
  fileName: string;
  facts: BankDocument['facts'];
  instalments: Parameters<typeof scheduleTable>[0];
  notes?: BankDocument['notes'];
}

export const SIMULATION_NOTES = [
  'This is an illustration for a loan paid out today. It is not an offer.',
  '此表假設貸款於今日發放，只供參考，並非貸款要約。',
];

export const scheduleDocumentOf = async (bank: Bank, { fileName, facts, instalments, notes }: Schedule) => ({
  documentPdfData: await writePdf({
    title: 'Personal loan 私人貸款',
    facts,
    tables: [scheduleTable(instalments)],
    notes,
  }),
  generationTimestamp: bank.clock.now().toISOString(),
  shareFileName: fileName,
});
