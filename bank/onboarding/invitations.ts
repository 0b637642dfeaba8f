import { invalidInput } from '../frame/BankError.ts';
import type { RewardSelectionRewardType } from '../frame/schema.generated.ts';
import type { Application } from './applications.ts';
import { refusal } from './refusal.ts';

declare module './applications.ts' {
  interface Application {
    invitationCode?: string;
    referralReward?: RewardSelectionRewardType;
  }
}

interface Invitation {
  readonly type: 'MGM' | 'CAMPAIGN';
  readonly relatedCampaign?: string;
  readonly isPaused?: boolean;
}

export const INVITATIONS = new Map<string, Invitation>([
  ['FRIEND', { type: 'MGM' }],
  ['MILES', { type: 'CAMPAIGN', relatedCampaign: 'ZEPHYR' }],
  ['CLUB', { type: 'CAMPAIGN', relatedCampaign: 'LUMEN' }],
  ['PAUSED', { type: 'CAMPAIGN', isPaused: true }],
]);

/** What a friend's code earns a new customer who spends this much by card in time. */
export const REFEREE_OFFER = { cashAmount: '200', miles: 2000, minimumSpend: '2000', days: 30 };

export function checkInvitationCode(code: string): void {
  if (!/^[A-Z\d]{1,20}$/.test(code)) throw refusal('invitationCodeInvalid');
  const invitation = INVITATIONS.get(code);
  if (!invitation) throw refusal('invitationCodeNotFound');
  if (invitation.isPaused) throw refusal('invitationCodePaused');
}

export function invitationCodesOf(application: Application | undefined) {
  const code = application?.invitationCode ?? '';
  const invitation = INVITATIONS.get(code);
  return invitation ? [{ code, type: invitation.type }] : [];
}

export function selectReferralReward(application: Application, rewardType: RewardSelectionRewardType): void {
  if (invitationCodesOf(application)[0]?.type !== 'MGM') throw invalidInput('Nobody has referred the applicant.');
  application.referralReward = rewardType;
}
