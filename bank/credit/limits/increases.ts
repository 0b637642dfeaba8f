import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import type { Wording } from '../../content/DomainContent.ts';
import { printedMoney } from '../../documents/printed.ts';
import { BankError, forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { AnswerPortfolioReviewInput } from '../../frame/schema.generated.ts';
import { addDays, dayOf, endOfDay, startOfDay } from '../../frame/time.ts';
import { mayRaiseLimit, obstaclesTo } from '../../loans/borrowing/mayBorrow.ts';
import { wordObstacle } from '../../loans/borrowing/wordObstacle.ts';
import { advertise, notify } from '../../notifications/notify.ts';
import { announceCreditChange, type CreditAccount, findLiveCreditAccount } from '../creditAccounts.ts';
import { askForDocuments, DAYS_TO_SEND, type DocumentJourney, type DocumentProcess } from '../documents/processes.ts';
import { approvedLimitOf, type ConfirmLimit, grantLimit, isWholeStep, limitRefused, setLimit } from './limitRange.ts';

interface IncreaseApplication {
  readonly id: string;
  readonly createdAt: string;
  /** What the customer has confirmed, however the limit changes while their documents are awaited. */
  readonly limit: string;
  status: 'VERIFY' | 'APPROVED' | 'REJECTED';
  /** It has ended without an assessment, and a new one may follow at once. */
  hasLapsed?: boolean;
}

declare module '../creditAccounts.ts' {
  interface CreditAccount {
    /** Oldest first. */
    increaseApplications?: IncreaseApplication[];
    portfolioReview?: { id: string; recommendation: 'INCREASE'; recommendedLimit: string; expiresAt: string };
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CREDIT_LIMIT_INCREASE: Record<string, never>;
    CREDIT_SPENT_CLI_ELIGIBLE: Record<string, never>;
  }
}

const DAYS_BETWEEN_APPLICATIONS = 90;
const DAYS_OF_A_REVIEW = 30;

const cannotIncrease = () => new BankError('ERR_LEND_LIMIT_002', 'The limit cannot be increased now.');

const raised = (account: CreditAccount) => approvedLimitOf(account).times(1.5).toNearest(1000, Decimal.ROUND_DOWN);

/** When a customer who has asked for more may ask again, while that lies ahead. */
export function nextIncreaseAt(bank: Bank, account: CreditAccount): string | undefined {
  const latest = account.increaseApplications?.findLast(({ hasLapsed }) => !hasLapsed);
  const next = latest && startOfDay(addDays(dayOf(latest.createdAt), DAYS_BETWEEN_APPLICATIONS));
  return next && next > bank.clock.now().toISOString() ? next : undefined;
}

export function mayApplyForIncrease(bank: Bank, account: CreditAccount): boolean {
  const isUnderWay = account.increaseApplications?.at(-1)?.status === 'VERIFY';
  return mayRaiseLimit(bank, account.customerId) && !isUnderWay && !nextIncreaseAt(bank, account);
}

export function applyForIncrease(bank: Bank, account: CreditAccount, confirm: ConfirmLimit) {
  if (!mayApplyForIncrease(bank, account)) throw cannotIncrease();
  const limit = raised(account);
  confirm(limit);
  const createdAt = bank.clock.now().toISOString();
  const application: IncreaseApplication = { id: randomUUID(), status: 'VERIFY', createdAt, limit: limit.toFixed() };
  account.increaseApplications = [...(account.increaseApplications ?? []), application];
  const about = { customerId: account.customerId, caseId: application.id, journey: 'CREDIT_LIMIT_INCREASE' } as const;
  askForDocuments(bank, about, ['INCOME_PROOF']);
  return application;
}

const ASSESSMENT: Wording = {
  en: 'your application didn’t pass our credit assessment',
  zh: '申請未能通過信貸評估',
};

function caseOf(bank: Bank, { customerId, caseId }: DocumentProcess) {
  const account = findLiveCreditAccount(bank, customerId);
  return { account, application: account?.increaseApplications?.find(({ id }) => id === caseId) };
}

export const increaseJourney: DocumentJourney = {
  isOpen: (bank, process) => caseOf(bank, process).application?.status === 'VERIFY',
  onRefused: (bank, { customerId }) => announceCreditChange(bank, customerId),
  onLapsed(bank, process) {
    const { account, application } = caseOf(bank, process);
    if (!account || !application) return;
    Object.assign(application, { status: 'REJECTED', hasLapsed: true });
    announceCreditChange(bank, account.customerId);
    notify(bank, account.customerId, 'CREDIT_SPENT_CLI_ELIGIBLE', {
      title: { en: 'Your credit limit stays as it is', zh: '你的信貸額維持不變' },
      body: {
        en: `We didn’t get your proof of income within ${DAYS_TO_SEND} days, so your application has ended. You can ask again at any time.`,
        zh: `我們未有於 ${DAYS_TO_SEND} 日內收到你的入息證明，申請已結束。你可隨時重新申請。`,
      },
      data: {},
    });
  },
  onAccepted(bank, process) {
    const { account, application } = caseOf(bank, process);
    if (!account || !application) return;
    const [obstacle] = obstaclesTo(bank, account.customerId, 'HIGHER_LIMIT');
    application.status = obstacle ? 'REJECTED' : 'APPROVED';
    if (obstacle) {
      const passing = wordObstacle(obstacle);
      const reason = passing ?? ASSESSMENT;
      application.hasLapsed = passing !== undefined;
      announceCreditChange(bank, account.customerId);
      notify(bank, account.customerId, 'CREDIT_SPENT_CLI_ELIGIBLE', {
        title: { en: 'Your credit limit stays as it is', zh: '你的信貸額維持不變' },
        body: {
          en: `We couldn’t raise it, because ${reason.en}.`,
          zh: `由於${reason.zh}，我們未能提升信貸額。`,
        },
        data: {},
      });
      return;
    }
    const highest = Decimal.max(approvedLimitOf(account), application.limit);
    grantLimit(bank, account, highest);
    const isRaised = highest.eq(account.creditLimit);
    const limit = printedMoney(highest, 'HKD');
    notify(bank, account.customerId, 'CREDIT_LIMIT_INCREASE', {
      title: isRaised
        ? { en: 'Your credit limit is higher', zh: '你的信貸額已提升' }
        : { en: 'You can have a higher limit', zh: '你可提升信貸額' },
      body: isRaised
        ? { en: `Your new limit of ${limit} is ready to use.`, zh: `你的新信貸額 ${limit} 已可使用。` }
        : {
            en: `You can now set your credit limit up to ${limit}.`,
            zh: `你現可將信貸額調高至最多 ${limit}。`,
          },
      data: {},
    });
  },
};

export function openReview(bank: Bank, account: CreditAccount): void {
  account.portfolioReview = {
    id: randomUUID(),
    recommendation: 'INCREASE',
    recommendedLimit: raised(account).toFixed(),
    expiresAt: endOfDay(addDays(bank.clock.today(), DAYS_OF_A_REVIEW)),
  };
}

export function announceReview(bank: Bank, { customerId }: CreditAccount): void {
  announceCreditChange(bank, customerId);
  advertise(bank, customerId, 'CREDIT_LIMIT_INCREASE', {
    title: { en: 'You can have a higher limit', zh: '你可提升信貸額' },
    body: { en: 'We’ve reviewed your Kiv Credit. See our offer.', zh: '我們已檢視你的 Kiv 信貸，立即查看。' },
    data: {},
  });
}

export function openReviewOf(bank: Bank, account: CreditAccount | undefined) {
  const review = account?.portfolioReview;
  if (!review || !mayRaiseLimit(bank, account.customerId) || review.expiresAt <= bank.clock.now().toISOString())
    return undefined;
  return Decimal.sub(review.recommendedLimit, account.creditLimit).gt(0) ? review : undefined;
}

export function answerReview(
  bank: Bank,
  account: CreditAccount,
  { reviewId, creditLimit }: AnswerPortfolioReviewInput,
  confirm: ConfirmLimit,
) {
  const review = openReviewOf(bank, account);
  if (review?.id !== reviewId) throw forbidden('review');
  if (creditLimit) {
    const isOffered = creditLimit.gt(account.creditLimit) && creditLimit.lte(review.recommendedLimit);
    if (!isOffered || !isWholeStep(creditLimit)) throw limitRefused();
    confirm(creditLimit);
    // Whoever takes only part of it for now can have the rest later.
    account.approvedLimit = Decimal.max(approvedLimitOf(account), review.recommendedLimit).toFixed();
    setLimit(bank, account, creditLimit);
  }
  account.portfolioReview = undefined;
}
