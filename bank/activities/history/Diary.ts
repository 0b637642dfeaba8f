import { Decimal } from 'decimal.js';
import type { Account } from '../../accounts/accounts.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { ActivityStatus } from '../../frame/schema.generated.ts';
import { addDays, HOUR, later, startOfDay } from '../../frame/time.ts';
import { type Activity, book, type Movement, note } from '../activities.ts';
import type { ActivityKind } from '../kinds.ts';
import { BankAccounts, type Unit } from '../ledger.ts';

interface Options {
  unit?: Unit;
  status?: ActivityStatus;
  failureReason?: Wording;
  /** The bank's own account at the other end. */
  other?: string;
  /** In place of the main account. */
  accountId?: string;
}

type Entry = (
  daysAgo: number,
  amount: Decimal.Value,
  category: string,
  kind: ActivityKind,
  options?: Options,
) => Activity;

const MOVED_NOTHING: readonly ActivityStatus[] = [
  'FAILED',
  'REJECTED',
  'CANCELLED',
  'EXPIRED',
  'TO_BE_PAID',
  'REQUESTED',
];

const isRequest = (kind: ActivityKind) => 'paymentRequestId' in kind || 'paymentRequestItemId' in kind;

/** Writes single events into the past of one customer's main account. */
export function openDiary(bank: Bank, main: Account) {
  let entries = 0;

  /** At some time between nine and nine that differs from entry to entry, and never in the future. */
  function on<Result>(daysAgo: number, work: () => Result): Result {
    entries += 1;
    const time = later(startOfDay(addDays(bank.clock.today(), -daysAgo)), (9 + ((entries * 2.37) % 12)) * HOUR);
    const latest = later(bank.clock.now(), -HOUR / 2);
    return bank.clock.at(new Date(Math.min(Date.parse(time), Date.parse(latest))).toISOString(), work);
  }

  const entry =
    (movement: Movement): Entry =>
    (daysAgo, amount, category, kind, options = {}) => {
      const { unit = 'HKD', status = 'COMPLETED', other = BankAccounts.otherBanks, accountId = main.id } = options;
      const { failureReason } = options;
      const [from, to] = movement === 'DEBIT' ? [accountId, other] : [other, accountId];
      const write = isRequest(kind) || MOVED_NOTHING.includes(status) ? note : book;
      const description = { ...kind, customerId: main.customerId, category, movement, failureReason };
      return on(daysAgo, () => write(bank, { from, to, unit, amount: new Decimal(amount) }, description, status));
    };

  return { bank, main, on, out: entry('DEBIT'), into: entry('CREDIT') };
}

export type Diary = ReturnType<typeof openDiary>;
