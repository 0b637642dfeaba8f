import { AccountStatus, mainAccountOf } from '../accounts/accounts.ts';
import { announceFunds, book, type Description } from '../activities/activities.ts';
import { balanceOf, heldOn, lastMovementAt, post, type Transfer } from '../activities/ledger.ts';
import { printedMoney } from '../documents/printed.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { notifyPaidIn } from './notifications.ts';
import { membersOf, type SharedAccount, sharedAccountsOf } from './stakes.ts';

/** Those that still have a member, under whose name they are found. The id is the ledger's. They hold Hong Kong dollars. */
export const payableSharedAccounts = (bank: Bank) =>
  bank.state.sharedAccounts.flatMap((account) => {
    const holder = bank.state.customers[membersOf(account)[0] ?? ''];
    return holder ? { account, holder } : [];
  });

export const findJoined = (bank: Bank, customerId: string, accountId: string) =>
  sharedAccountsOf(bank, customerId, ['JOINED']).find(({ id }) => id === accountId);

/** For the member who moves it: the money was not theirs alone, or is so no more. */
export const describeMove = (
  customerId: string,
  { name }: SharedAccount,
  movement: 'CREDIT' | 'DEBIT',
): Description => ({
  __typename: 'ActivityInternalPaymentTransaction',
  customerId,
  movement,
  category: 'PeerTransfer',
  counterPartyName: name,
});

/** Only who moves its money has a record of that, but the balance is everybody's. */
export function announceBalance(bank: Bank, account: SharedAccount): void {
  for (const member of membersOf(account)) announceFunds(bank, member);
}

interface Payer {
  readonly customerId: string;
  readonly name: string;
  readonly message?: string;
}

/** From whoever knows its number. Only a member's own words go into the bank's message to the others. */
export function payIntoShared(bank: Bank, transfer: Transfer & { unit: 'HKD' }, payer: Payer): void {
  post(bank, transfer);
  const account = bank.state.sharedAccounts.find(({ id }) => id === transfer.to);
  if (!account) return;
  announceBalance(bank, account);
  const message = membersOf(account).includes(payer.customerId) ? payer.message : undefined;
  notifyPaidIn(bank, account, { payer: payer.name, money: printedMoney(transfer.amount, transfer.unit), message });
}

export const holdsMoney = (bank: Bank, { id }: SharedAccount) =>
  balanceOf(bank, id, 'HKD')
    .plus(heldOn(bank, id, 'HKD'))
    .gt(0);

export const isLastMember = (account: SharedAccount, customerId: string) =>
  membersOf(account).every((member) => member === customerId);

function restFor(bank: Bank, { id }: SharedAccount, customerId: string) {
  const main = mainAccountOf(bank, customerId);
  const amount = balanceOf(bank, id, 'HKD');
  const isDue = main.status === AccountStatus.Open && amount.gt(0);
  return isDue ? ({ from: id, to: main.id, unit: 'HKD', amount } as const) : null;
}

/** The last one to leave takes what is there along. */
export function takeRest(bank: Bank, account: SharedAccount, customerId: string): void {
  const rest = restFor(bank, account, customerId);
  if (rest) book(bank, rest, describeMove(customerId, account, 'CREDIT'));
}

/** What was on its way when the last one left. */
export function* dueRests(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.sharedAccounts) {
    const { id, lastMemberId } = account;
    const at = lastMovementAt(bank, id, 'HKD');
    if (at && lastMemberId && restFor(bank, account, lastMemberId)) {
      yield { at, run: () => takeRest(bank, account, lastMemberId) };
    }
  }
}
