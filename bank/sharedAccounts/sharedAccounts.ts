import { randomUUID } from 'node:crypto';
import { quotable, type Wording } from '../content/DomainContent.ts';
import { findCustomerAt } from '../customer/contacts.ts';
import { type Customer, fullNameOf } from '../customer/customer.ts';
import { BankError, forbidden } from '../frame/BankError.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { OpenSharedAccountInput } from '../frame/schema.generated.ts';
import { DAY, later } from '../frame/time.ts';
import { type Ending, settleDependents } from '../offboarding/endings.ts';
import { OWN_BRANCH_CODE } from '../payments/payees/banks.ts';
import { tellOfNewHolder } from '../payments/payees/holders.ts';
import { keyOf } from '../payments/payees/identifiers.ts';
import type { KnownName } from '../payments/payees/knownNames.ts';
import { checkIsKnown, unregisterAddress } from '../payments/payees/payees.ts';
import { findJoined, isLastMember, takeRest } from './money.ts';
import {
  type Decision,
  notifyApprovalWanted,
  notifyClosed,
  notifyDecided,
  notifyInvited,
  notifyLeft,
  notifyTakenBack,
  notifyUnapproved,
} from './notifications.ts';
import {
  identifierOf,
  membersOf,
  namedMembersOf,
  type SharedAccount,
  type Stakeholder,
  sharedAccountsOf,
  stakeOf,
} from './stakes.ts';

export const MAX_INVITEES = 4;
const MAX_ACCOUNTS = 2;
const MAX_NAME_LENGTH = 20;
const DAYS_TO_JOIN = 30;

type Named = Pick<SharedAccount, 'name' | 'accountNumber'>;

export const knownNameOf = (account: Named): KnownName => ({
  name: account.name,
  addressKey: keyOf(identifierOf(account)),
});

function checkRoom(bank: Bank, customerId: string) {
  if (sharedAccountsOf(bank, customerId, ['JOINED']).length < MAX_ACCOUNTS) return;
  throw new BankError('ERR_SHARED_ACC_001', 'A customer holds two shared accounts at most.');
}

const isName = (text: string | null | undefined) => !!text?.trim() && [...text.trim()].length <= MAX_NAME_LENGTH;

export function openSharedAccount(
  bank: Bank,
  createdBy: string,
  input: OpenSharedAccountInput,
  confirm?: (opened: Named) => void,
): SharedAccount {
  // Strangers can be invited, and read it in a message from the bank.
  const name = quotable(input.name);
  const invitees = input.invitees.map(({ phoneNumber, prospectName }) => {
    const customerId = findCustomerAt(bank, { phoneNumber })?.id;
    const who = customerId ? { customerId } : { prospectName: prospectName?.trim() };
    return { id: randomUUID(), status: 'INVITED' as const, isExternal: !customerId, phoneNumber, ...who };
  });
  const failures = {
    INVALID_NAME: !isName(name),
    INVITEE_COUNT: invitees.length === 0 || invitees.length > MAX_INVITEES,
    DUPLICATE_INVITEE: new Set(invitees.map(({ phoneNumber }) => keyOf({ phoneNumber }))).size < invitees.length,
    OWN_NUMBER: invitees.some(({ customerId }) => customerId === createdBy),
    OTHER_INVITEE: input.invitees.some(
      ({ customerId }, index) => customerId && customerId !== invitees[index]?.customerId,
    ),
    UNNAMED_INVITEE: invitees.some(({ isExternal, prospectName }) => isExternal && !isName(prospectName)),
  };
  const [reason] = Object.entries(failures).find(([, hasFailed]) => hasFailed) ?? [];
  if (reason) throw new BankError('ERR_SHARED_ACC_002', 'The shared account cannot be opened.', { reason });
  checkRoom(bank, createdBy);
  const accountNumber = OWN_BRANCH_CODE + String(610_427_113 + bank.state.sharedAccounts.length * 1_019);
  confirm?.({ name, accountNumber });

  const account: SharedAccount = {
    id: randomUUID(),
    requestId: input.requestId,
    createdBy,
    createdAt: bank.clock.now().toISOString(),
    name,
    backgroundPattern: input.backgroundPattern,
    accountNumber,
    stakeholders: [{ id: randomUUID(), customerId: createdBy, status: 'JOINED', isExternal: false }, ...invitees],
  };
  bank.state.sharedAccounts.push(account);
  for (const { customerId } of invitees) if (customerId) notifyInvited(bank, account, customerId);
  return account;
}

/** Others know the account under the names of its first members, which stay while those do. */
function standBehindMembers({ stakeholders }: SharedAccount, newcomer: Stakeholder) {
  const [place, lastMember] = [
    stakeholders.indexOf(newcomer),
    stakeholders.findLastIndex(({ status }) => status === 'JOINED'),
  ];
  if (place < lastMember) stakeholders.splice(lastMember, 0, ...stakeholders.splice(place, 1));
}

const isLate = (bank: Bank, { createdAt }: SharedAccount) =>
  later(createdAt, DAYS_TO_JOIN * DAY) < bank.clock.now().toISOString();

function decide(
  bank: Bank,
  account: SharedAccount,
  stakeholder: Stakeholder,
  decision: Decision,
  confirm?: () => void,
): Stakeholder {
  const { from, accept } = decision;
  // The members meant whoever had the number, and see their name before that one joins. Nor do they still mean everybody
  // who was asked long ago, or by somebody who has left, and who could take out at once what has come in since.
  const isMeant = !stakeholder.isExternal && !isLate(bank, account) && membersOf(account).includes(account.createdBy);
  const wantsApproval = accept && from === 'INVITED' && !isMeant;
  const status = accept ? (wantsApproval ? 'ONBOARDED' : 'JOINED') : 'DECLINED';
  if (stakeholder.status === status || (accept && stakeholder.status === 'JOINED')) return stakeholder;
  if (stakeholder.status !== from || !stakeholder.customerId) {
    throw new BankError('ERR_SHARED_ACC_003', 'This request is not open.');
  }
  if (accept) {
    checkRoom(bank, stakeholder.customerId);
    confirm?.();
    if (!wantsApproval) standBehindMembers(account, stakeholder);
  }
  if (wantsApproval) notifyApprovalWanted(bank, account, stakeholder);
  else notifyDecided(bank, account, stakeholder.customerId, decision);
  return Object.assign(stakeholder, { status, ...(wantsApproval && { agreedAt: bank.clock.now().toISOString() }) });
}

export function answerInvitation(
  bank: Bank,
  customerId: string,
  sharedAccountId: string,
  accept: boolean,
  confirm?: (joined: Named) => void,
) {
  const account = bank.state.sharedAccounts.find(({ id }) => id === sharedAccountId);
  const stake = account && stakeOf(account, customerId);
  if (!stake) throw forbidden('shared account');
  return decide(bank, account, stake, { from: 'INVITED', accept }, () => confirm?.(account));
}

type Approval = { sharedAccountId: string; targetStakeholderId: string; accept: boolean };

/**
 * Whoever is let in can take the money out, and what members who have registered the account pay in later. So the
 * customer confirms them, and not just whoever holds the phone. While new payees are locked, nobody new is let in.
 */
export function answerApproval(
  bank: Bank,
  customerId: string,
  { sharedAccountId, targetStakeholderId, accept }: Approval,
  confirm: (summary: Wording) => void,
) {
  const account = findJoined(bank, customerId, sharedAccountId);
  const target = account?.stakeholders.find(({ id }) => id === targetStakeholderId);
  if (!account || !target) throw forbidden('shared account');
  // An invitation can be taken back until it is accepted.
  if (!accept && target.status === 'INVITED') {
    if (target.customerId) notifyTakenBack(bank, account, target.customerId);
    return Object.assign(target, { status: 'DECLINED' as const });
  }
  const newcomer = fullNameOf(bank, target.customerId);
  const summary = { en: `Let ${newcomer} into “${account.name}”`, zh: `批准 ${newcomer} 加入「${account.name}」` };
  return decide(bank, account, target, { from: 'ONBOARDED', accept }, () => {
    const phoneNumber = bank.state.customers[target.customerId ?? '']?.phoneNumber;
    checkIsKnown(bank, customerId, { phoneNumber });
    confirm(summary);
  });
}

const isWaiting = ({ status }: Stakeholder) => status === 'INVITED' || status === 'ONBOARDED';

/** What the customer pays into it by themselves ends with them; what others do, only with the last member. */
export const endingOfStake = (account: SharedAccount, customerId: string): Ending => ({
  kind: 'account',
  id: account.id,
  customerId,
  ...(!isLastMember(account, customerId) && {
    isForThemAlone: true,
    reason: { en: `You’ve left “${account.name}”.`, zh: `你已退出「${account.name}」。` },
  }),
});

/** Others pay into it under the names of its first members, and may mean the one who has left. */
function passOnNumber(bank: Bank, account: SharedAccount) {
  const members = membersOf(account);
  const next = bank.state.customers[members[0] ?? ''];
  if (!next) return;
  const address = identifierOf(account);
  unregisterAddress(bank, address, members);
  tellOfNewHolder(bank, next, address);
}

/** Their name stays for those who remain. With `wasLast` the customer counts on the money, as nobody else was there. */
export function leaveSharedAccount(bank: Bank, customerId: string, sharedAccountId: string, wasLast = false): void {
  const account = bank.state.sharedAccounts.find(({ id }) => id === sharedAccountId);
  const stake = account && stakeOf(account, customerId);
  if (!stake) throw forbidden('shared account');
  const wasMember = stake.status === 'JOINED';
  const isLast = isLastMember(account, customerId);
  const foundUnder = namedMembersOf(account);
  if (wasMember && wasLast && !isLast) {
    throw new BankError('ERR_SHARED_ACC_005', 'Somebody has joined, and would keep the money.');
  }
  if (wasMember) settleDependents(bank, endingOfStake(account, customerId));
  if (wasMember && isLast) {
    takeRest(bank, account, customerId);
    account.lastMemberId = customerId;
  }
  stake.status = 'LEFT';
  if (wasMember) notifyLeft(bank, account, customerId);
  if (foundUnder.includes(customerId)) passOnNumber(bank, account);
  if (account.stakeholders.some(({ status }) => status === 'JOINED')) return;
  for (const other of account.stakeholders.filter(isWaiting)) {
    other.status = 'LEFT';
    if (other.customerId) notifyClosed(bank, account, other.customerId);
  }
}

/** Somebody who was a customer all along may be the invited person with a new number, or a stranger who got it. */
const hasComeSince = ({ onboardedAt }: Customer, { createdAt }: SharedAccount) => (onboardedAt ?? '') > createdAt;

/**
 * An outsider who has become a customer under the invited number is asked like anybody else, since they may know nothing
 * of it, and others would be shown their name as a holder's. So is whoever else has the number by now, unless that was
 * long ago: they are hardly meant, and would read who invited whom.
 */
export function* dueOnboardings(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.sharedAccounts) {
    for (const stakeholder of account.stakeholders.filter(isWaiting)) {
      const customer = !stakeholder.customerId && stakeholder.phoneNumber && findCustomerAt(bank, stakeholder);
      if (!customer || stakeOf(account, customer.id)) continue;
      if (!hasComeSince(customer, account) && isLate(bank, account)) continue;
      const run = () => {
        stakeholder.customerId = customer.id;
        notifyInvited(bank, account, customer.id);
      };
      yield { at: account.createdAt, run };
    }
  }
}

/** Whom no member has approved for long may not want to be a holder any more, and is asked again. */
export function* dueAgreements(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.sharedAccounts) {
    for (const stakeholder of account.stakeholders) {
      // Whoever agreed before that was noted has no date of their own.
      const { agreedAt = account.createdAt, customerId, status } = stakeholder;
      if (status !== 'ONBOARDED' || !customerId) continue;
      const run = () => {
        stakeholder.status = 'INVITED';
        notifyUnapproved(bank, account, customerId);
      };
      yield { at: later(agreedAt, DAYS_TO_JOIN * DAY), run };
    }
  }
}
