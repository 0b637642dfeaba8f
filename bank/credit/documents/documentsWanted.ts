import type { Wording } from '../../content/DomainContent.ts';
import { printedDay } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DocumentType } from '../../frame/schema.generated.ts';
import { dayOf } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import {
  DAYS_TO_SEND,
  type DocumentProcess,
  lastMomentFor,
  missingDocumentsOf,
  type RequiredDocument,
} from './processes.ts';

const NAMES: Partial<Record<DocumentType, Wording>> = {
  INCOME_PROOF: { en: 'Proof of income', zh: '入息證明' },
  ADDRESS_PROOF: { en: 'Proof of address', zh: '住址證明' },
};

const REASONS: Record<string, Wording> = {
  UNCLEAR: { en: 'we couldn’t read it clearly', zh: '文件不夠清晰' },
  INCOMPLETE: { en: 'some pages or corners are missing', zh: '文件缺頁或不完整' },
  OUTDATED: { en: 'it’s more than 3 months old', zh: '文件已發出超過 3 個月' },
  WRONG_DOCUMENT: { en: 'it isn’t a document that we can accept', zh: '我們不接受此類文件' },
  INFECTED: { en: 'the file didn’t pass our virus check', zh: '檔案未能通過病毒檢查' },
};

const FIRST = {
  title: { en: 'We need your documents', zh: '請上載證明文件' },
  body: {
    en: `Upload proof of your income and address within ${DAYS_TO_SEND} days to go on with your application.`,
    zh: `請於 ${DAYS_TO_SEND} 日內上載入息及住址證明，以繼續你的申請。`,
  },
};

function refusalOf({ documentType, reuploadReasons }: RequiredDocument): Wording {
  const name = NAMES[documentType] ?? { en: 'Your document', zh: '文件' };
  const reason = REASONS[reuploadReasons[0] ?? ''];
  return reason ? { en: `${name.en}: ${reason.en}.`, zh: `${name.zh}：${reason.zh}。` } : { en: '', zh: '' };
}

function wordingFor(process: DocumentProcess) {
  const refusals = missingDocumentsOf(process)
    .filter(({ reuploadReasons }) => reuploadReasons.length > 0)
    .map(refusalOf);
  const lastMoment = lastMomentFor(process);
  if (refusals.length === 0 || !lastMoment) return FIRST;
  const lastDay = printedDay(dayOf(lastMoment));
  return {
    title: { en: 'We need your documents again', zh: '請重新上載文件' },
    body: {
      en: `${refusals.map(({ en }) => en).join(' ')} Please upload again by ${lastDay.en}.`,
      zh: `${refusals.map(({ zh }) => zh).join('')}請於 ${lastDay.zh}或之前重新上載。`,
    },
  };
}

/** Tells the customer which documents the bank waits for, and what was wrong with those that it had. */
export function tellDocumentsWanted(bank: Bank, process: DocumentProcess): void {
  const { customerId, caseId, journey } = process;
  const wording = wordingFor(process);
  switch (journey) {
    case 'CREDIT_APPLICATION':
      notify(bank, customerId, 'CREDIT_APPLICATION_DOCUMENTS_NEEDED', { ...wording, data: {} });
      break;
    case 'CREDIT_LIMIT_INCREASE':
      notify(bank, customerId, 'CREDIT_SPENT_CLI_ELIGIBLE', { ...wording, data: {} });
      break;
    case 'LOC_APPLICATION':
      notify(bank, customerId, 'LOANONCARD_APPLICATION_UPDATED', { ...wording, data: { locId: caseId } });
      break;
    case 'PERSONAL_LOAN':
      notify(bank, customerId, 'PERSONAL_LOAN_DOCUMENT_UPLOAD', { ...wording, data: { applicationId: caseId } });
  }
}
