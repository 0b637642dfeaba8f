import type { Bank } from '../../frame/bank.ts';
import { addDays, addMonths, ageOn } from '../../frame/time.ts';
import { notify } from '../../notifications/notify.ts';
import type { Policy } from '../policies.ts';
import { sendInsurerLetter } from './insurerLetter.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    BANCASSURANCE_POLICY_NO_CLAIM_BONUS: Record<string, string>;
  }
}

export function tellOfNoClaimBonus(bank: Bank, customerId: string): void {
  notify(bank, customerId, 'BANCASSURANCE_POLICY_NO_CLAIM_BONUS', {
    title: { en: 'A year without a claim', zh: '全年無索償' },
    body: {
      en: 'You have earned a free health check. Ostrel sends you the voucher by post.',
      zh: '你已獲得一次免費身體檢查，Ostrel 會寄上換領券。',
    },
    data: {},
  });
  sendInsurerLetter(bank, customerId, {
    en: 'Here is your voucher for a free health check.',
    zh: '隨信附上免費身體檢查換領券。',
  });
}

type Claims = readonly { dateOfLoss: string }[];

/** `firstDay` follows the term that has ended, which cancelling may have cut short. */
export function rewardYearWithoutClaim(bank: Bank, policy: Policy, firstDay: string, standingClaims: Claims): void {
  const lastYear = addMonths(firstDay, -12);
  // No month counts for two bonuses.
  const countsFrom = policy.bonusUntil && policy.bonusUntil > lastYear ? policy.bonusUntil : lastYear;
  const paidMonths = policy.premiums.filter(
    ({ day, status }) => status === 'PAID' && day >= countsFrom && day < firstDay,
  ).length;
  if (policy.productId !== 'PERSONAL_ACCIDENT' || paidMonths < 12) return;
  if (standingClaims.every(({ dateOfLoss }) => dateOfLoss < lastYear || dateOfLoss >= firstDay)) {
    policy.bonusUntil = firstDay;
    tellOfNoClaimBonus(bank, policy.customerId);
  }
}

/** The year may have ended while the insurer still looked into a claim that it has now declined. */
export function rewardAfterDecline(bank: Bank, policy: Policy, standingClaims: Claims): void {
  const [until = policy.endDay] = [bank.clock.today(), addDays(policy.endDay, 1)].sort();
  const firstDay = addMonths(policy.startDay, 12 * ageOn(policy.startDay, until));
  rewardYearWithoutClaim(bank, policy, firstDay, standingClaims);
}
