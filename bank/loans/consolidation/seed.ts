import { recordEvent } from '../../credit/documents/processes.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import { daysAgo } from '../../frame/seeding.ts';
import { openApplication, submitApplication } from '../personal/applications.ts';
import { KIND } from './drafts.ts';
import { addLine } from './lines.ts';
import { askForProofs } from './progress.ts';

export function seedLines(bank: Bank, customerId: string): void {
  addLine(bank, { customerId, merchantNo: '9102', accountNumber: '4821', amount: '32400' });
  addLine(bank, { customerId, bankCode: '801', accountNumber: '5307', amount: '21000' });
  addLine(bank, { customerId, bankCode: '803', accountNumber: '0946', amount: '18600.5' });
}

/** As it is left after the preliminary check. */
export const seedDraft = (bank: Bank, customerId: string, principal: string) =>
  openApplication(bank, {
    customerId,
    loanType: KIND,
    principal,
    tenor: 36,
    applicant: { residentialType: 'RENTED' },
    hasPassedPreliminaryCheck: true,
  });

export function seed(bank: Bank): void {
  bank.state.linesToConsolidate = [];
  seedLines(bank, CAST.emily.id);
  daysAgo(bank, 2, () => seedDraft(bank, CAST.emily.id, '100000'));

  seedLines(bank, CAST.daniel.id);
  const process = daysAgo(bank, 4, () => {
    const application = seedDraft(bank, CAST.daniel.id, '90000');
    submitApplication(bank, application);
    const asked = askForProofs(bank, application);
    recordEvent(bank, asked, 'UPLOAD_DONE');
    return asked;
  });
  for (const document of process.requiredDocuments) {
    document.reuploadReasons = [document.documentType === 'INCOME_PROOF' ? 'UNCLEAR' : 'OUTDATED'];
  }
  recordEvent(bank, process, 'REUPLOAD_PENDING');
}
