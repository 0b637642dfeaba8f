/** In the order in which they are offered. */
export const TOPICS = [
  'accountsAndDeposits',
  'personalLoan',
  'lendingAccount',
  'investmentGeneral',
  'insuranceGeneral',
  'payments',
  'cards',
  'marketing',
  'reportLoss',
  'needSomeHelp',
  'somethingIsWrong',
  'others',
] as const;
export type Topic = (typeof TOPICS)[number];

export const DEFAULT_TOPIC: Topic = 'others';
export const KIV_PLUS_TOPIC = 'kivPlus';
export const KIV_PLUS_REPORT_LOSS_TOPIC = 'kivPlusReportLoss';

export type ContactTopic = { key: string; infoText: string };

export const isReportOfLoss = (key: string) => key === 'reportLoss' || key === KIV_PLUS_REPORT_LOSS_TOPIC;

/**
 * The topic to send. KivPlus members have queues of their own, also for a conversation that is continued, and one that
 * was begun as a member may go on without.
 */
export function getContactTopic(key: string, isKivPlusMember: boolean): string {
  const isLoss = isReportOfLoss(key);
  if (isKivPlusMember) return isLoss ? KIV_PLUS_REPORT_LOSS_TOPIC : KIV_PLUS_TOPIC;
  if (isLoss) return 'reportLoss';
  return key === KIV_PLUS_TOPIC ? DEFAULT_TOPIC : key;
}
