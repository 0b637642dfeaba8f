import { Decimal } from 'decimal.js';
import { firstActivationOf } from '../../cards/cards.ts';
import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { explainObstacle } from '../../loans/borrowing/wordObstacle.ts';
import { notify } from '../../notifications/notify.ts';
import { applicationsOf, type CreditApplication, isIncomeLow } from '../applications.ts';
import {
  announceCreditChange,
  findCreditAccount,
  findLiveCreditAccount,
  openCreditAccount,
} from '../creditAccounts.ts';
import { LEAST_INCOME, MOST_WITHOUT_PROOF } from '../declaredIncome.ts';
import { tellDocumentsWanted } from '../documents/documentsWanted.ts';
import {
  askForDocuments,
  DAYS_TO_SEND,
  type DocumentJourney,
  type DocumentProcess,
  processOfCase,
} from '../documents/processes.ts';
import { approvedLimitOf, grantLimit } from '../limits/limitRange.ts';
import { planLoanReminder, settleSignUpLoan, waitingLoanOf } from './signUpLoan.ts';

declare module '../applications.ts' {
  interface CreditApplication {
    /** The most that the customer has asked for, whatever their occupation has become since. */
    confirmedLimit?: string;
    /** When the bank decides by itself. */
    decideAt?: string;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CREDIT_APPROVAL: Record<string, never>;
    CREDIT_APPLICATION_DOCUMENTS_NEEDED: Record<string, never>;
    CREDIT_APPLICATION_REJECTED: Record<string, never>;
  }
}

const HIGHEST_LIMIT = 300_000;
const LIMIT_BEFORE_ACTIVATION = 20_000;
const STUDENT_LIMIT = 10_000;

const HISTORY_TYPES = {
  UPLOAD_PENDING: 'UPLOAD_PENDING',
  UPLOAD_DONE: 'UPLOADED',
  REUPLOAD_PENDING: 'REUPLOAD_PENDING',
  REUPLOAD_DONE: 'UPLOADED',
  AV_SCAN_FAILED: 'AV_SCAN_FAILED',
} as const;

const isStudent = (bank: Bank, { customerId }: Pick<CreditApplication, 'customerId'>) =>
  bank.state.customers[customerId]?.occupation?.status === 'STUDENT';

/** None after a refusal for another reason. */
export const neededIncomeOf = (application: CreditApplication) =>
  application.status === 'REJECTED' && !application.barredBy && isIncomeLow(application) ? LEAST_INCOME : null;

function close(bank: Bank, application: CreditApplication, status: 'ACCEPTED' | 'REJECTED') {
  Object.assign(application, { status, decideAt: undefined, decisionTimestamp: bank.clock.now().toISOString() });
  announceCreditChange(bank, application.customerId);
}

/** Without a word to the customer. */
export function reject(bank: Bank, application: CreditApplication) {
  close(bank, application, 'REJECTED');
  settleSignUpLoan(bank, application.customerId, 'REJECTED');
}

/** Without an assessment, so the customer may apply again at once. */
export function withdraw(bank: Bank, application: CreditApplication): void {
  application.isWithdrawn = true;
  close(bank, application, 'REJECTED');
  settleSignUpLoan(bank, application.customerId, 'POSTPONED');
}

function reasonOf(application: CreditApplication): Wording {
  const assessment = isIncomeLow(application)
    ? {
        en: `It needs a monthly income of at least ${printedMoney(LEAST_INCOME, 'HKD')}.`,
        zh: `申請人每月入息須達 ${printedMoney(LEAST_INCOME, 'HKD')}。`,
      }
    : { en: 'It didn’t pass our credit assessment.', zh: '申請未能通過信貸評估。' };
  return explainObstacle(application.barredBy) ?? assessment;
}

export function decline(bank: Bank, application: CreditApplication): void {
  reject(bank, application);
  notify(bank, application.customerId, 'CREDIT_APPLICATION_REJECTED', {
    title: { en: 'We couldn’t approve Kiv Credit', zh: '你的 Kiv 信貸申請未獲批核' },
    body: reasonOf(application),
    data: {},
  });
}

/** Two months' income. */
export const firstLimitOn = (monthlyIncome: Decimal.Value): Decimal =>
  Decimal.min(Decimal.mul(monthlyIncome, 2).toNearest(1000, Decimal.ROUND_DOWN), HIGHEST_LIMIT);

type Applicant = Pick<CreditApplication, 'customerId' | 'monthlyIncome'>;

const needsProof = (bank: Bank, applicant: Applicant): boolean =>
  applicant.monthlyIncome ? new Decimal(applicant.monthlyIncome).gt(MOST_WITHOUT_PROOF) : !isStudent(bank, applicant);

/** Whoever named no income has shown by documents that they have enough of one. */
function limitWithProof(bank: Bank, applicant: Applicant): Decimal {
  const { monthlyIncome } = applicant;
  if (monthlyIncome && !isIncomeLow(applicant)) return firstLimitOn(monthlyIncome);
  return isStudent(bank, applicant) ? new Decimal(STUDENT_LIMIT) : firstLimitOn(LEAST_INCOME);
}

/** Who has had a line before gets no more on their word alone than was approved then. */
function limitOnWord(bank: Bank, applicant: Applicant): Decimal {
  const limit = limitWithProof(bank, applicant);
  const earlier = findCreditAccount(bank, applicant.customerId);
  if (!earlier) return limit;
  const granted = applicationsOf(bank, applicant.customerId).findLast(({ status }) => status === 'ACCEPTED');
  return Decimal.min(limit, Decimal.max(approvedLimitOf(earlier), granted?.approvedMaxCreditLimit ?? 0));
}

/** The most that an application can bring. */
export const highestLimitFor = (bank: Bank, applicant: Applicant): Decimal =>
  (needsProof(bank, applicant) ? limitWithProof : limitOnWord)(bank, applicant);

/** Part of the limit may wait for a card that is not activated yet, unless a loan needs it. */
export function grantCredit(bank: Bank, application: CreditApplication, { waitsForCard = true } = {}): void {
  const { customerId } = application;
  const assessed = (processOfCase(bank, application.id) ? limitWithProof : limitOnWord)(bank, application);
  const granted = Decimal.min(assessed, application.confirmedLimit ?? assessed);
  const isWhole = !waitsForCard || waitingLoanOf(bank, customerId) || firstActivationOf(bank, customerId);
  const limit = isWhole ? granted : Decimal.min(granted, LIMIT_BEFORE_ACTIVATION);
  if (!findLiveCreditAccount(bank, customerId)) openCreditAccount(bank, customerId, limit.toFixed());
  application.approvedMaxCreditLimit = granted.toFixed();
  application.showApprovedMaxCreditLimit = limit.lt(granted);
  close(bank, application, 'ACCEPTED');
  planLoanReminder(bank, customerId);
}

export function approve(bank: Bank, application: CreditApplication): void {
  const { customerId } = application;
  grantCredit(bank, application);
  notify(bank, customerId, 'CREDIT_APPROVAL', {
    title: { en: 'Kiv Credit is approved', zh: 'Kiv 信貸已獲批' },
    body: { en: 'Your Kiv Credit is ready to use.', zh: '你的 Kiv 信貸已可使用。' },
    data: {},
  });
}

const applicationOf = (bank: Bank, { caseId }: DocumentProcess) =>
  bank.state.creditApplications.find(({ id }) => id === caseId);

function copyHistory(bank: Bank, process: DocumentProcess) {
  const application = applicationOf(bank, process);
  if (!application) return;
  application.history = process.history.map(({ type, createdAt, documents }) => ({
    type: HISTORY_TYPES[type],
    at: createdAt,
    documents: documents.map(({ reuploadReasons, ...document }) => ({
      ...document,
      reuploadReason: reuploadReasons[0],
    })),
  }));
  announceCreditChange(bank, process.customerId);
}

export function askForProof(bank: Bank, application: CreditApplication): void {
  Object.assign(application, { status: 'VERIFY', decideAt: undefined });
  const about = { customerId: application.customerId, caseId: application.id, journey: 'CREDIT_APPLICATION' } as const;
  const process = askForDocuments(bank, about, ['INCOME_PROOF', 'ADDRESS_PROOF']);
  copyHistory(bank, process);
  tellDocumentsWanted(bank, process);
}

export const applicationJourney: DocumentJourney = {
  isOpen: (bank, process) => applicationOf(bank, process)?.status === 'VERIFY',
  onSubmitted: copyHistory,
  onRefused: copyHistory,
  onAccepted(bank, process) {
    const application = applicationOf(bank, process);
    if (!application) return;
    const { customerId, applicationTimestamp: appliedAt } = application;
    // What has come between the customer and the line while the documents were awaited.
    [application.barredBy] = obstaclesTo(bank, customerId, 'CREDIT_LINE', { appliedAt });
    (application.barredBy ? decline : approve)(bank, application);
  },
  onLapsed(bank, process) {
    const application = applicationOf(bank, process);
    if (!application) return;
    withdraw(bank, application);
    notify(bank, application.customerId, 'CREDIT_APPLICATION_REJECTED', {
      title: { en: 'Your Kiv Credit application has ended', zh: '你的 Kiv 信貸申請已結束' },
      body: {
        en: `We didn’t get your documents within ${DAYS_TO_SEND} days. You can apply again at any time.`,
        zh: `我們未有於 ${DAYS_TO_SEND} 日內收到所需文件。你可隨時重新申請。`,
      },
      data: {},
    });
  },
};

export function decide(bank: Bank, application: CreditApplication, grant = approve): void {
  const { monthlyIncome } = application;
  const isLow = isIncomeLow(application);
  if (isStudent(bank, application) && (isLow || !monthlyIncome)) grant(bank, application);
  else if (isLow) decline(bank, application);
  else if (needsProof(bank, application)) askForProof(bank, application);
  else grant(bank, application);
}

function grantRest(bank: Bank, application: CreditApplication) {
  application.showApprovedMaxCreditLimit = false;
  const account = findLiveCreditAccount(bank, application.customerId);
  if (account) grantLimit(bank, account, application.approvedMaxCreditLimit ?? 0);
}

export function* dueDecisions(bank: Bank): Iterable<DueWork> {
  for (const application of bank.state.creditApplications) {
    if (application.decideAt) yield { at: application.decideAt, run: () => decide(bank, application) };
    const activatedAt = application.showApprovedMaxCreditLimit && firstActivationOf(bank, application.customerId);
    if (activatedAt) yield { at: activatedAt, run: () => grantRest(bank, application) };
  }
}
