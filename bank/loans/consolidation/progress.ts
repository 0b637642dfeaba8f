import { tellDocumentsWanted } from '../../credit/documents/documentsWanted.ts';
import {
  askForDocuments,
  isWaitingForFiles,
  missingDocumentsOf,
  processOfCase,
} from '../../credit/documents/processes.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { PersonalLoanApplicationStage } from '../../frame/schema.generated.ts';
import { advertise } from '../../notifications/notify.ts';
import { obstaclesTo } from '../borrowing/mayBorrow.ts';
import { announceUpdate, isLive, type PersonalLoanApplication, terminate, toTerms } from '../personal/applications.ts';
import { KIND } from './drafts.ts';
import { toOfferTerms } from './offers.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    PERSONAL_LOAN_CONTINUE_APPLICATION: { loanType: string };
    PERSONAL_LOAN_DOCUMENT_UPLOAD: { applicationId: string };
  }
}

export const askForProofs = (bank: Bank, { id, customerId }: PersonalLoanApplication) =>
  askForDocuments(bank, { customerId, journey: 'PERSONAL_LOAN', caseId: id }, ['INCOME_PROOF', 'ADDRESS_PROOF']);

export function requestDocuments(bank: Bank, application: PersonalLoanApplication): void {
  application.askForDocumentsAt = undefined;
  const process = askForProofs(bank, application);
  announceUpdate(bank, application);
  tellDocumentsWanted(bank, process);
}

export function remindOfDraft(bank: Bank, draft: PersonalLoanApplication): void {
  draft.remindAt = undefined;
  advertise(bank, draft.customerId, 'PERSONAL_LOAN_CONTINUE_APPLICATION', {
    title: { en: 'Finish your application', zh: '繼續你的申請' },
    body: {
      en: 'Your debt consolidation is saved. It only takes a few minutes.',
      zh: '你的清卡數貸款申請已儲存，只需幾分鐘即可完成。',
    },
    data: { loanType: KIND },
  });
}

/** Something may have come between the customer and the loan since. */
function remindOnTime(bank: Bank, draft: PersonalLoanApplication) {
  if (obstaclesTo(bank, draft.customerId, KIND).length > 0) draft.remindAt = undefined;
  else remindOfDraft(bank, draft);
}

export function stageOf(bank: Bank, application: PersonalLoanApplication): PersonalLoanApplicationStage {
  if (application.offer || application.status === 'COMPLETED') return 'APPROVE';
  const process = processOfCase(bank, application.id);
  if (!process) return 'SUBMITTED';
  return isWaitingForFiles(process) ? 'DOCUMENT_UPLOAD' : 'REVIEW';
}

export function toProgress(bank: Bank, application: PersonalLoanApplication) {
  const progress = stageOf(bank, application);
  const process = processOfCase(bank, application.id);
  return {
    terms: toTerms(application),
    progress,
    isDocumentUploadCaseActive: isLive(application) && progress === 'DOCUMENT_UPLOAD',
    requiredDocuments: process ? missingDocumentsOf(process) : [],
  };
}

export function toDetails(application: PersonalLoanApplication) {
  const { offer, hasPassedPreliminaryCheck = false } = application;
  const balanceConsolidation = {
    hasPassedPreliminaryCheck,
    askForAcceptingOffer: offer !== undefined && isLive(application),
    approvedOffer: offer && toOfferTerms(application, offer),
  };
  return {
    terms: toTerms(application),
    isSubmitted: application.submittedAt !== undefined,
    balanceConsolidation: application.loanType === KIND ? balanceConsolidation : undefined,
  };
}

export function* dueSteps(bank: Bank): Iterable<DueWork> {
  for (const application of bank.state.personalLoanApplications.filter(isLive)) {
    const { status, remindAt, askForDocumentsAt, offer } = application;
    if (remindAt && status === 'DRAFT') yield { at: remindAt, run: () => remindOnTime(bank, application) };
    if (askForDocumentsAt) yield { at: askForDocumentsAt, run: () => requestDocuments(bank, application) };
    if (offer) yield { at: offer.expiresAt, run: () => terminate(bank, application, 'EXPIRED') };
  }
}
