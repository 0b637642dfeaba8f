/*
 * Tells a referrer that a friend has joined, that a reward was earned, or that one was undone. The
 * three messages share one code and carry no data, so their wording alone sets them apart. They go
 * to the referrerId of the referral and name the friend as the referral does.
 */
import type { Bank } from '../../frame/bank.ts';
import { notify } from '../../notifications/notify.ts';
import type { Referral } from './referrals.ts';

/**
 * Merges this code into the shared interface, which lets the compiler check it in calls to notify.
 * Record<string, never> allows nothing but an empty object as data.
 */
declare module '../../notifications/notify.ts' {
  interface NotificationData {
    /** A friend has joined, or a reward has been earned or undone. */
    MGM_REFEREE_ONBOARD: Record<string, never>;
  }
}

export const notifyFriendJoined = (bank: Bank, { referrerId, name }: Referral) =>
  notify(bank, referrerId, 'MGM_REFEREE_ONBOARD', {
    title: { en: 'Your friend has joined', zh: '你的朋友已加入' },
    body: {
      en: `${name} opened an account with your code. See what you can both earn.`,
      zh: `${name} 已用你的邀請碼開戶，立即查看你們可獲得的獎賞。`,
    },
    data: {},
  });

export const notifyReferralReward = (bank: Bank, { referrerId, name }: Referral) =>
  notify(bank, referrerId, 'MGM_REFEREE_ONBOARD', {
    title: { en: 'You’ve earned a referral reward', zh: '你已獲得推薦獎賞' },
    body: {
      en: `${name} completed a challenge, and your reward is in your account.`,
      zh: `${name} 已完成任務，你的獎賞已存入戶口。`,
    },
    data: {},
  });

export const notifyReferralUndone = (bank: Bank, { referrerId, name }: Referral) =>
  notify(bank, referrerId, 'MGM_REFEREE_ONBOARD', {
    title: { en: 'A referral reward goes back', zh: '一項推薦獎賞須予收回' },
    body: {
      en: `What ${name} spent for a challenge was refunded, so its reward goes back. What you no longer have of it comes off what you get next.`,
      zh: `${name} 完成任務的簽賬已退款，因此相關獎賞須予收回。如餘額不足，差額會從你其後收到的款項或里數中扣除。`,
    },
    data: {},
  });
