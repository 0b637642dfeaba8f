import { randomUUID } from 'node:crypto';
import { quoted, type Wording } from '../../content/DomainContent.ts';
import { isClosed } from '../../customer/mayMoveMoney.ts';
import { forbidden } from '../../frame/BankError.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import type { InsuranceClaimStatus } from '../../frame/schema.generated.ts';
import { addDays, DAY, dayOf, HOUR, later } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import { withReason } from '../../notifications/reasons.ts';
import { planNameOf } from '../plans.ts';
import { closePolicy, isActive, isForOneTrip, type Policy } from '../policies.ts';
import { CLAIMS_EMAIL, sendInsurerLetter } from './insurerLetter.ts';
import { rewardAfterDecline } from './noClaimBonus.ts';
import { wasIssued } from './policyFacts.ts';

export interface Claim {
  readonly claimNumber: string;
  readonly policyId: string;
  readonly dateOfLoss: string;
  readonly amount: string;
  readonly insuredPersonName?: string;
  /** What the customer has told the insurer, the earliest first. */
  readonly statements: string[];
  status: InsuranceClaimStatus;
  /** When a handler takes up a claim that has been submitted. */
  reviewAt?: string;
  /** When the review of a claim ends. */
  decidesAt?: string;
}

/** The insurer's page knows no login: a ticket from the app stands for the customer. */
interface ClaimVisit {
  readonly ticket: string;
  readonly customerId: string;
  readonly policyId: string;
  readonly expiresAt: string;
  isDone: boolean;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    insuranceClaims: { claims: Claim[]; visits: ClaimVisit[] };
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    BANCASSURANCE_CLAIM_UPDATED: Record<string, string>;
  }
}

export const DAYS_TO_CLAIM_AFTER_THE_END = 365;
const DAYS_OF_REVIEW = 10;
const FIRST_CLAIM_NUMBER = 704_211;

/** The newest first. */
export const claimsOf = (bank: Bank, policyId: string) =>
  bank.state.insuranceClaims.claims.filter((claim) => claim.policyId === policyId).reverse();

/** What the insurer has declined is no claim. */
export const standingClaimsOf = (bank: Bank, policyId: string) =>
  claimsOf(bank, policyId).filter(({ status }) => status !== 'CLOSED');

export const isClaimedOn = (bank: Bank, policyId: string): boolean => standingClaimsOf(bank, policyId).length > 0;

/** Life cover pays once. */
const hasPaidOut = (bank: Bank, { id, productId }: Policy) =>
  productId === 'LIFE' && claimsOf(bank, id).some(({ status }) => status === 'PAID');

/** A trip can fall through before it begins, so cover for a single one pays for that from the day of its purchase. */
export const firstDayOfLoss = (policy: Policy) => (isForOneTrip(policy) ? dayOf(policy.createdAt) : policy.startDay);

export const isClaimable = (bank: Bank, policy: Policy) =>
  wasIssued(policy) &&
  policy.status !== 'CANCELED_FROM_INCEPTION' &&
  !hasPaidOut(bank, policy) &&
  firstDayOfLoss(policy) <= bank.clock.today() &&
  bank.clock.today() <= addDays(policy.endDay, DAYS_TO_CLAIM_AFTER_THE_END);

export const waitingClaimsOf = (bank: Bank, policy: Policy) =>
  claimsOf(bank, policy.id).filter(({ status }) => status === 'ADDITIONAL_INFO_REQUIRED');

/** The insurer can ask about a claim that was made in time when it is too late for another. */
export const mayVisit = (bank: Bank, policy: Policy) =>
  isClaimable(bank, policy) || waitingClaimsOf(bank, policy).length > 0;

export function fileClaim(bank: Bank, facts: Omit<Claim, 'claimNumber' | 'status' | 'reviewAt' | 'decidesAt'>): Claim {
  const { claims } = bank.state.insuranceClaims;
  const claim: Claim = {
    ...facts,
    claimNumber: `CL-${FIRST_CLAIM_NUMBER + claims.length}`,
    status: 'SUBMITTED',
    reviewAt: later(bank.clock.now(), 24 * HOUR),
  };
  claims.push(claim);
  return claim;
}

export function moveClaim(bank: Bank, claim: Claim, status: InsuranceClaimStatus): void {
  claim.status = status;
  claim.reviewAt = undefined;
  claim.decidesAt = status === 'UNDER_REVIEW' ? later(bank.clock.now(), DAYS_OF_REVIEW * DAY) : undefined;
}

const NEWS: Partial<Record<InsuranceClaimStatus, Wording>> = {
  ADDITIONAL_INFO_REQUIRED: { en: 'Ostrel needs to know more about it.', zh: 'Ostrel 需要更多資料。' },
  PAID: { en: 'Ostrel has paid it, by a cheque to your address.', zh: 'Ostrel 已支付賠償，支票會寄往你的地址。' },
  CLOSED: { en: 'Ostrel has declined it.', zh: 'Ostrel 未有接納索償。' },
};

const LETTERS: Partial<Record<InsuranceClaimStatus, Wording>> = {
  PAID: { en: 'Here is your cheque.', zh: '隨信附上支票。' },
  CLOSED: { en: 'Here are our reasons, and how to appeal.', zh: '謹此說明原因及上訴方法。' },
};

/** For whoever has left: they can't answer in the app. */
export const askByPost = (bank: Bank, customerId: string, { claimNumber }: Claim): void =>
  sendInsurerLetter(bank, customerId, {
    en: `Claim ${claimNumber}. We need to know more about it. Please email ${CLAIMS_EMAIL}.`,
    zh: `索償 ${claimNumber}：我們需要更多資料，請電郵至 ${CLAIMS_EMAIL}。`,
  });

const LIFE_HAS_PAID: Wording = { en: 'Your cover has ended with it.', zh: '你的保障亦隨之終止。' };

/** Whatever else has been claimed on it is declined. */
function endLifeCover(bank: Bank, policy: Policy) {
  if (isActive(policy)) {
    policy.endDay = bank.clock.today();
    closePolicy(policy, 'EXPIRED');
  }
  for (const claim of claimsOf(bank, policy.id)) {
    if (claim.status !== 'PAID' && claim.status !== 'CLOSED') decideClaim(bank, claim, 'CLOSED');
  }
}

/** Whoever has several claims knows them by what is covered, and not by their numbers. */
function nameOfClaim({ claimNumber, insuredPersonName }: Claim, policy: Policy): Wording {
  const plan = planNameOf(policy);
  const person = insuredPersonName ? quoted(insuredPersonName) : undefined;
  return {
    en: `Claim ${claimNumber} on your ${plan.en} policy${person ? ` for ${person.en}` : ''}`,
    zh: `${plan.zh}索償 ${claimNumber}${person ? `（受保人${person.zh}）` : ''}`,
  };
}

/** The insurer has decided on it, or asks for more. */
export function decideClaim(bank: Bank, claim: Claim, status: InsuranceClaimStatus): void {
  moveClaim(bank, claim, status);
  const policy = bank.state.insurance.policies.find(({ id }) => id === claim.policyId);
  const news = NEWS[status];
  if (!policy || !news) return;
  const endsLifeCover = status === 'PAID' && policy.productId === 'LIFE';
  const name = nameOfClaim(claim, policy);
  const body = { en: `${name.en}: ${news.en}`, zh: `${name.zh}：${news.zh}` };
  notify(bank, policy.customerId, 'BANCASSURANCE_CLAIM_UPDATED', {
    title: { en: 'News about your claim', zh: '你的索償有最新消息' },
    body: withReason(body, endsLifeCover && isActive(policy) ? LIFE_HAS_PAID : undefined),
    data: {},
  });
  if (endsLifeCover) endLifeCover(bank, policy);
  if (status === 'CLOSED') rewardAfterDecline(bank, policy, standingClaimsOf(bank, policy.id));
  if (status === 'ADDITIONAL_INFO_REQUIRED' && isClosed(bank, policy.customerId))
    askByPost(bank, policy.customerId, claim);
  const letter = LETTERS[status];
  if (letter) {
    const { claimNumber } = claim;
    const text = { en: `Claim ${claimNumber}. ${letter.en}`, zh: `索償 ${claimNumber}：${letter.zh}` };
    sendInsurerLetter(bank, policy.customerId, text);
  }
}

export const dueClaimWork = (bank: Bank): DueWork[] =>
  bank.state.insuranceClaims.claims.flatMap((claim) => {
    const { reviewAt, decidesAt } = claim;
    if (reviewAt) return [{ at: reviewAt, run: () => moveClaim(bank, claim, 'UNDER_REVIEW') }];
    return decidesAt ? [{ at: decidesAt, run: () => decideClaim(bank, claim, 'PAID') }] : [];
  });

export function startVisit(bank: Bank, policy: Policy): string {
  if (!mayVisit(bank, policy)) throw forbidden('policy');
  const ticket = randomUUID();
  const expiresAt = later(bank.clock.now(), HOUR / 2);
  bank.state.insuranceClaims.visits.push({
    ticket,
    customerId: policy.customerId,
    policyId: policy.id,
    expiresAt,
    isDone: false,
  });
  return ticket;
}

export const findVisit = (bank: Bank, ticket: string | null) =>
  bank.state.insuranceClaims.visits.find((visit) => visit.ticket === ticket);
