import { randomUUID } from 'node:crypto';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { RdxOobStatus } from '../../frame/schema.generated.ts';
import { later, MINUTE } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import type { Card } from '../cards.ts';
import { ownCard } from '../cards.ts';
import { spend } from '../spend.ts';

/** What the event, the push and the list say of a request. */
type Announcement = Record<
  | 'stepUpRequestId'
  | 'customerId'
  | 'transactionId'
  | 'merchantName'
  | 'merchantCategoryCode'
  | 'panLast4'
  | 'parsedTransactionAmount'
  | 'transactionCurrency'
  | 'transactionTimestamp'
  | 'validUntil',
  string
>;

type Verification = Announcement & {
  readonly cardId: string;
  answer: 'APPROVED' | 'REJECTED' | null;
  isDeclined: boolean;
};

declare module '../../frame/domain.ts' {
  interface BankState {
    cardVerifications: Verification[];
  }
}

declare module '../../frame/events.ts' {
  interface EventPayloads {
    InitiateActionVerificationEvent: Announcement;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    RDX_VERIFICATION: Announcement;
  }
}

const TIME_TO_ANSWER = 2 * MINUTE;
const ELECTRONICS_SHOPS = '5732';

export function requestVerification(bank: Bank, card: Card, merchantName: string, amount: string): string {
  const now = bank.clock.now();
  const data: Announcement = {
    stepUpRequestId: randomUUID(),
    customerId: card.customerId,
    transactionId: randomUUID(),
    merchantName,
    merchantCategoryCode: ELECTRONICS_SHOPS,
    panLast4: card.last4,
    parsedTransactionAmount: amount,
    transactionCurrency: 'HKD',
    transactionTimestamp: now.toISOString(),
    validUntil: later(now, TIME_TO_ANSWER),
  };
  bank.state.cardVerifications.push({ ...data, cardId: card.id, answer: null, isDeclined: false });
  bank.publish(card.customerId, 'InitiateActionVerificationEvent', data);
  notify(bank, card.customerId, 'RDX_VERIFICATION', {
    title: { en: 'Approve your online purchase', zh: '請確認網上交易' },
    body: { en: `${merchantName} is waiting for your answer.`, zh: `${merchantName} 正等待你確認。` },
    data,
  });
  return data.stepUpRequestId;
}

export function describeVerification(bank: Bank, verification: Verification) {
  const millisecondsLeft = Math.max(0, Date.parse(verification.validUntil) - bank.clock.now().getTime());
  const status: RdxOobStatus = verification.answer ?? (millisecondsLeft > 0 ? 'PENDING' : 'EXPIRED');
  return { ...verification, millisecondsLeft, status };
}

export const pendingVerificationsOf = (bank: Bank, customerId: string) =>
  bank.state.cardVerifications
    .map((verification) => describeVerification(bank, verification))
    .filter((request) => request.customerId === customerId && request.status === 'PENDING');

export function ownVerification(bank: Bank, customerId: string, id: string): Verification {
  const found = bank.state.cardVerifications.find(({ stepUpRequestId }) => stepUpRequestId === id);
  if (found?.customerId !== customerId) throw forbidden('verification');
  return found;
}

export function answerVerification(bank: Bank, verification: Verification, approve: boolean) {
  if (describeVerification(bank, verification).status === 'PENDING') {
    verification.answer = approve ? 'APPROVED' : 'REJECTED';
    const { customerId, cardId, merchantName: merchant, parsedTransactionAmount: amount } = verification;
    const outcome = approve
      ? spend(bank, ownCard(bank, customerId, cardId), { kind: 'online', merchant, amount, isAuthenticated: true })
      : null;
    verification.isDeclined = outcome?.declined !== undefined;
  }
  return describeVerification(bank, verification);
}
