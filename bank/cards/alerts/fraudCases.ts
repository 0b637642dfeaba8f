import { randomUUID } from 'node:crypto';
import { languageOf, type Wording } from '../../content/DomainContent.ts';
import { addressedTo, type Customer, formatPhoneNumber } from '../../customer/customer.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { sendMessage } from '../../frame/inbox.ts';
import type { FraudCaseAnswerInput, FraudCaseInput } from '../../frame/schema.generated.ts';
import { HOUR, later, startOfDay } from '../../frame/time.ts';
import { type Currency, toHkd } from '../../fx/rates.ts';
import { notify } from '../../notifications/notify.ts';
import type { Requirement } from '../../offboarding/DomainClosure.ts';
import { nextBusinessDay } from '../../trading/market/calendar.ts';
import { type Card, type CardLock, ownCard, retireCard } from '../cards.ts';
import { keptPurchases } from '../keptPurchases.ts';
import { notifyReimbursed } from '../notifications.ts';
import { refund, spend, stopPayment } from '../spend.ts';

/** The highest risk first. */
const MESSAGE_CODES = {
  VeryHighRisk: 'FRAUD_TRANSACTION_REVIEW_VHR',
  HighRisk: 'FRAUD_TRANSACTION_REVIEW_HR',
  MedRisk: 'FRAUD_TRANSACTION_REVIEW_MR',
  Fallback: 'FRAUD_TRANSACTION_REVIEW_FALLBACK',
} as const;
type RiskLevel = keyof typeof MESSAGE_CODES;

const CALL_TIME = 10 * HOUR;

type Suspicion = { riskLevel: RiskLevel; tranMerchantName: string; tranAmount: string; currency: Currency | null };

interface FraudCase extends Suspicion {
  readonly caseId: string;
  readonly transactionId: string;
  readonly customerId: string;
  readonly cardId: string;
  readonly last4Acct: string;
  readonly transactionDate: string;
  isFraud: boolean | null;
  /** The customer asked to be called at once. */
  callNow: boolean;
  respondedAt: string | null;
  /** When the fraud team decides on a report. Gone once it has. */
  decidedAt?: string;
}

type ReviewData = Record<'caseId' | 'transactionId' | 'amount' | 'currency' | 'merchant' | 'last4Acct', string>;

declare module '../../frame/domain.ts' {
  interface BankState {
    fraudCases: FraudCase[];
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    FRAUD_TRANSACTION_REVIEW_MR: ReviewData;
    FRAUD_TRANSACTION_REVIEW_HR: ReviewData;
    FRAUD_TRANSACTION_REVIEW_VHR: ReviewData;
    FRAUD_TRANSACTION_REVIEW_FALLBACK: ReviewData;
  }
}

export function unansweredCasesOf(bank: Bank, customerId: string): FraudCase[] {
  const rank = ({ riskLevel }: FraudCase) => Object.keys(MESSAGE_CODES).indexOf(riskLevel);
  return bank.state.fraudCases
    .filter((fraudCase) => fraudCase.customerId === customerId && !fraudCase.respondedAt)
    .sort((a, b) => rank(a) - rank(b));
}

/** At the highest risk the cards stay locked until the customer has answered. */
export const alertLockOf = (bank: Bank, customerId: string): CardLock | undefined =>
  unansweredCasesOf(bank, customerId).some(
    ({ riskLevel, cardId }) => riskLevel === 'VeryHighRisk' && !ownCard(bank, customerId, cardId).isRetired,
  )
    ? 'AlertUnanswered'
    : undefined;

/** At the highest risk the payment is stopped as well. */
export function openFraudCase(bank: Bank, card: Card, suspicion: Suspicion): FraudCase {
  const { riskLevel, tranAmount: amount, tranMerchantName: merchant, currency } = suspicion;
  const pay = riskLevel === 'VeryHighRisk' ? stopPayment : spend;
  const inHkd = currency ? toHkd(amount, currency).toFixed() : amount;
  const { transactionId } = pay(bank, card, { kind: 'online', merchant, amount: inHkd });
  const ids = { caseId: randomUUID(), transactionId, last4Acct: card.last4 };
  const fraudCase: FraudCase = {
    ...suspicion,
    ...ids,
    customerId: card.customerId,
    cardId: card.id,
    transactionDate: bank.clock.now().toISOString(),
    isFraud: null,
    callNow: false,
    respondedAt: null,
  };
  bank.state.fraudCases.push(fraudCase);
  notify(bank, card.customerId, MESSAGE_CODES[riskLevel], {
    title: { en: 'Was this you?', zh: '這是你的交易嗎？' },
    body: { en: `Please check a card payment at ${merchant}.`, zh: `請核實一項在 ${merchant} 的卡交易。` },
    data: { ...ids, amount, merchant, currency: currency ?? '' },
  });
  return fraudCase;
}

export function ownFraudCase(bank: Bank, customerId: string, { caseId, transactionId }: FraudCaseInput): FraudCase {
  const found = bank.state.fraudCases.find((each) => each.caseId === caseId && each.transactionId === transactionId);
  if (found?.customerId !== customerId) throw forbidden('case');
  return found;
}

type Answer = Pick<FraudCaseAnswerInput, 'isFraud' | 'callNow'>;

export function answerFraudCase(bank: Bank, fraudCase: FraudCase, { isFraud, callNow }: Answer): boolean {
  if (fraudCase.isFraud === isFraud) return true;
  if (fraudCase.isFraud) return false;
  fraudCase.isFraud = isFraud;
  fraudCase.callNow = callNow;
  fraudCase.respondedAt = bank.clock.now().toISOString();
  if (isFraud) {
    retireCard(ownCard(bank, fraudCase.customerId, fraudCase.cardId));
    fraudCase.decidedAt = later(startOfDay(nextBusinessDay(bank.clock.today(), 1)), CALL_TIME);
  }
  return true;
}

const paymentOf = (bank: Bank, { customerId, transactionId }: FraudCase) =>
  keptPurchases(bank, customerId).find(({ purchase }) => purchase.originalId === transactionId);

/** Whoever left before the decision would never get their money back. */
export const reportsInTheWay = (bank: Bank, customerId: string): Requirement[] =>
  bank.state.fraudCases
    .filter((each) => each.customerId === customerId && each.decidedAt && paymentOf(bank, each)?.kept.gt(0))
    .map(({ caseId, tranMerchantName: merchant }) => ({
      key: `fraudReport-${caseId}`,
      section: 'MONEY',
      title: { en: `Wait for our decision on ${merchant}`, zh: `等候我們就 ${merchant} 交易作出決定` },
      advice: {
        en: 'You’ve reported this payment. We decide within one working day, and can only pay into an open account.',
        zh: '你已舉報此交易。我們會於一個工作天內作出決定，而退款只能存入未結束的戶口。',
      },
      destination: 'ACCOUNTS',
      isDone: false,
    }));

const GIVEN_BACK = { en: 'you get your money back', zh: '款項會退回給你' };
const REFUNDED = { en: 'the merchant has refunded you already', zh: '商戶已向你退款' };
const NOTHING_PAID = { en: 'no money has left your account', zh: '你的戶口並無扣款' };

/** By e-mail while their number is in doubt: it may be somebody else's by now. */
function tellOutcome(bank: Bank, customer: Customer, merchant: string, outcome: Wording) {
  const { id: customerId, phoneNumber, phoneNumberInvalid, email, emailVerified, emailInvalid } = customer;
  const text = {
    en: `Kiv’s fraud team, about the payment at ${merchant}: ${outcome.en}.`,
    zh: `Kiv 防詐騙團隊就 ${merchant} 的交易通知你：${outcome.zh}。`,
  }[languageOf(customer.preferences.locale)];
  if (phoneNumber && !phoneNumberInvalid) {
    sendMessage(bank, { channel: 'call', to: formatPhoneNumber(phoneNumber), customerId, text });
  } else if (emailVerified && !emailInvalid) {
    sendMessage(bank, { channel: 'email', to: email, customerId, text: addressedTo(bank, customer, text) });
  }
}

/** Who has not talked to the team yet is called. A payment that went through is given back. */
function closeReport(bank: Bank, fraudCase: FraudCase) {
  const { customerId, cardId, callNow, tranMerchantName: merchant } = fraudCase;
  fraudCase.decidedAt = undefined;
  const paid = paymentOf(bank, fraudCase);
  const isGivenBack = paid?.kept.gt(0) ?? false;
  const leftAsItIs = paid ? REFUNDED : NOTHING_PAID;
  const outcome = isGivenBack ? GIVEN_BACK : leftAsItIs;
  const customer = bank.state.customers[customerId];
  if (!callNow && customer) tellOutcome(bank, customer, merchant, outcome);
  if (paid && isGivenBack) {
    refund(bank, ownCard(bank, customerId, cardId), paid.purchase, paid.kept.toFixed(), notifyReimbursed);
  }
}

export function* dueReports(bank: Bank): Iterable<DueWork> {
  for (const fraudCase of bank.state.fraudCases) {
    if (fraudCase.decidedAt) yield { at: fraudCase.decidedAt, run: () => closeReport(bank, fraudCase) };
  }
}
