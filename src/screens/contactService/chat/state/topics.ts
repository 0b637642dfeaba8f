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

/** The topic to send. KivPlus members have queues of their own. */
export function getContactTopic(key: string, isKivPlusMember: boolean): string {
  if (!isKivPlusMember) return key;
  return key === 'reportLoss' ? KIV_PLUS_REPORT_LOSS_TOPIC : KIV_PLUS_TOPIC;
}

/** The way back, for a conversation that is continued: a report of loss must stay one. */
export function getChosenTopic(sentTopic: string): string {
  if (sentTopic === KIV_PLUS_REPORT_LOSS_TOPIC) return 'reportLoss';
  return sentTopic === KIV_PLUS_TOPIC ? DEFAULT_TOPIC : sentTopic;
}
