import { CAST } from '../customer/cast.ts';
import type { Customer } from '../customer/customer.ts';
import { invalidInput } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { RewardSelectionRewardType } from '../frame/schema.generated.ts';
import { FIRST_SPEND, referralCodeOf } from '../rewards/referral/programme.ts';
import { findReferrer, startReferral } from '../rewards/referral/referrals.ts';
import type { Application } from './applications.ts';
import { refusal } from './refusal.ts';

declare module './applications.ts' {
  interface Application {
    invitationCode?: string;
    /** Who invited the applicant. The promise holds whatever becomes of them. */
    referrerId?: string;
    referralReward?: RewardSelectionRewardType;
  }
}

interface Invitation {
  readonly type: 'MGM' | 'CAMPAIGN';
  readonly relatedCampaign?: string;
  readonly isPaused?: boolean;
}

const CAMPAIGNS = new Map<string, Invitation>([
  ['MILES', { type: 'CAMPAIGN', relatedCampaign: 'ZEPHYR' }],
  ['CLUB', { type: 'CAMPAIGN', relatedCampaign: 'LUMEN' }],
  ['PAUSED', { type: 'CAMPAIGN', isPaused: true }],
]);

/** Ada's code has a second name that is easy to remember. */
const referrerOf = (bank: Bank, code: string) =>
  findReferrer(bank, code === 'FRIEND' ? referralCodeOf(CAST.ada.id) : code);

export const findInvitation = (bank: Bank, code: string): Invitation | undefined =>
  CAMPAIGNS.get(code) ?? (referrerOf(bank, code) && { type: 'MGM' });

/** What a friend's code earns a new customer who spends this much by card in time. */
export const REFEREE_OFFER = {
  cashAmount: FIRST_SPEND.referee.cash,
  miles: FIRST_SPEND.referee.miles ?? 0,
  minimumSpend: FIRST_SPEND.amount,
  days: FIRST_SPEND.days,
};

/** Nothing changes for an applicant who sends again the code that they have. */
export function takeInvitationCode(bank: Bank, application: Application, code: string | null): void {
  if ((application.invitationCode ?? '') === (code ?? '')) return;
  if (code) checkInvitationCode(bank, code);
  application.invitationCode = code || undefined;
  application.referrerId = code ? referrerOf(bank, code)?.id : undefined;
  application.referralReward = undefined;
}

export function checkInvitationCode(bank: Bank, code: string): void {
  if (!/^[A-Z\d]{1,20}$/.test(code)) throw refusal('invitationCodeInvalid');
  const invitation = findInvitation(bank, code);
  if (!invitation) throw refusal('invitationCodeNotFound');
  if (invitation.isPaused) throw refusal('invitationCodePaused');
}

export function invitationCodesOf(bank: Bank, application: Application | undefined) {
  const code = application?.invitationCode ?? '';
  const type = application?.referrerId ? 'MGM' : findInvitation(bank, code)?.type;
  return type ? [{ code, type }] : [];
}

/** Tells the referrer that the friend whom they invited has been accepted. */
export function rewardReferral(bank: Bank, customer: Customer, { referrerId, referralReward }: Application): void {
  const referrer = bank.state.customers[referrerId ?? ''];
  if (referrer) startReferral(bank, referrer, customer, referralReward);
}

export function selectReferralReward(
  bank: Bank,
  application: Application,
  rewardType: RewardSelectionRewardType,
): void {
  if (invitationCodesOf(bank, application)[0]?.type !== 'MGM') throw invalidInput('Nobody has referred the applicant.');
  application.referralReward = rewardType;
}
