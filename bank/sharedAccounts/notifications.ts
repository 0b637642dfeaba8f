import { quotable, type Wording } from '../content/DomainContent.ts';
import { fullNameOf } from '../customer/customer.ts';
import type { Bank } from '../frame/bank.ts';
import type { StakeholderStatus } from '../frame/schema.generated.ts';
import { notify } from '../notifications/notify.ts';
import { membersOf, type SharedAccount, type Stakeholder, stakeOf } from './stakes.ts';

declare module '../notifications/notify.ts' {
  interface NotificationData {
    SHARED_ACCOUNT_UPDATE: Record<string, never>;
  }
}

function tell(bank: Bank, customerId: string, body: Wording): void {
  notify(bank, customerId, 'SHARED_ACCOUNT_UPDATE', {
    title: { en: 'Shared account', zh: '共享戶口' },
    body,
    data: {},
  });
}

export function notifyInvited(bank: Bank, { createdBy, name }: SharedAccount, customerId: string): void {
  const inviter = fullNameOf(bank, createdBy);
  tell(bank, customerId, {
    en: `${inviter} invites you to the shared account “${name}”.`,
    zh: `${inviter} 邀請你加入共享戶口「${name}」。`,
  });
}

/** Who invited them may have left, and they have agreed once already. */
export function notifyUnapproved(bank: Bank, { name }: SharedAccount, customerId: string): void {
  tell(bank, customerId, {
    en: `No member of “${name}” has approved you yet. If you’d still like to join, please accept the invitation again.`,
    zh: `「${name}」的成員尚未批准你加入。如仍想加入，請再次接受邀請。`,
  });
}

const wordPaidIn = ({ name }: SharedAccount, payer: string, money: string, message = ''): Wording => ({
  en: `${payer} paid ${money} into “${name}”${message ? `: “${message}”` : '.'}`,
  zh: `${payer} 已將 ${money} 存入「${name}」${message ? `：「${message}」` : '。'}`,
});

/** The members have no record of the payment, so its message stands here. */
export function notifyPaidIn(
  bank: Bank,
  account: SharedAccount,
  { payer, money, message = '' }: { payer: string; money: string; message?: string },
): void {
  const body = wordPaidIn(account, payer, money, quotable(message));
  for (const member of membersOf(account)) tell(bank, member, body);
}

/** The others have no record either of what one member moves to or from their own account. */
export function notifyMoved(
  bank: Bank,
  account: SharedAccount,
  moverId: string,
  { money, isIn }: { money: string; isIn: boolean },
): void {
  const mover = fullNameOf(bank, moverId);
  const movedOut = {
    en: `${mover} took ${money} out of “${account.name}”.`,
    zh: `${mover} 已從「${account.name}」轉出 ${money}。`,
  };
  for (const member of membersOf(account)) {
    if (member !== moverId) tell(bank, member, isIn ? wordPaidIn(account, mover, money) : movedOut);
  }
}

/** The invited decide for themselves, and a member for those who come from outside. */
export type Decision = { from: StakeholderStatus; accept: boolean };

/**
 * Whoever joins can take the money out, so all members hear of it, also the one from whose phone they were let in. Who
 * was invited decides for themselves; who came from outside learns how the members have decided.
 */
export function notifyDecided(
  bank: Bank,
  account: SharedAccount,
  customerId: string,
  { from, accept }: Decision,
): void {
  const { createdBy, name } = account;
  const newcomer = fullNameOf(bank, customerId);
  const members = membersOf(account);
  if (accept) {
    const joined = { en: `${newcomer} has joined “${name}”.`, zh: `${newcomer} 已加入「${name}」。` };
    for (const member of members) tell(bank, member, joined);
  } else if (from === 'INVITED' && members.includes(createdBy)) {
    // An outsider may be a stranger by now, whose name is nobody’s business.
    const invitee = quotable(stakeOf(account, customerId)?.prospectName ?? newcomer);
    tell(bank, createdBy, { en: `${invitee} won’t join “${name}”.`, zh: `${invitee} 已婉拒加入「${name}」。` });
  }
  if (from === 'ONBOARDED') {
    const approved = { en: `You’re now a member of “${name}”.`, zh: `你已成為「${name}」的成員。` };
    const refused = {
      en: `The members of “${name}” didn’t approve your request.`,
      zh: `「${name}」的成員未有批准你加入。`,
    };
    tell(bank, customerId, accept ? approved : refused);
  }
}

/** What is in the account belongs to the others now. */
export function notifyLeft(bank: Bank, account: SharedAccount, customerId: string): void {
  const leaver = fullNameOf(bank, customerId);
  for (const member of membersOf(account)) {
    tell(bank, member, { en: `${leaver} has left “${account.name}”.`, zh: `${leaver} 已退出「${account.name}」。` });
  }
}

/** Whoever could still have joined. */
export function notifyClosed(bank: Bank, { name }: SharedAccount, customerId: string): void {
  tell(bank, customerId, {
    en: `“${name}” has been closed, so you can no longer join it.`,
    zh: `「${name}」已結束，你不能再加入。`,
  });
}

export function notifyTakenBack(bank: Bank, { name }: SharedAccount, customerId: string): void {
  tell(bank, customerId, {
    en: `The members of “${name}” have taken back your invitation.`,
    zh: `「${name}」的成員已撤回對你的邀請。`,
  });
}

export function notifyApprovalWanted(bank: Bank, account: SharedAccount, stakeholder: Stakeholder): void {
  const newcomer = fullNameOf(bank, stakeholder.customerId);
  const who = stakeholder.isExternal
    ? { en: 'has the number that you invited', zh: '正使用受邀的電話號碼' }
    : { en: 'was invited earlier', zh: '早前獲邀' };
  for (const member of membersOf(account)) {
    tell(bank, member, {
      en: `${newcomer} ${who.en}, and would like to join “${account.name}”. Please approve them, or not.`,
      zh: `${newcomer} ${who.zh}，希望加入「${account.name}」，請決定是否批准。`,
    });
  }
}
