/*
 * Keeps the direct debits in the bank's state, finds them by customer or by paying account, and
 * seeds one customer's set. A change is written into the record itself, while a removal puts a new
 * array in `bank.state.directDebits`, so a list that was read earlier may be out of date.
 */
import { randomUUID } from 'node:crypto';
import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import type { Bank } from '../../frame/bank.ts';
import type { EddaStatus, PaymentRuleFrequency } from '../../frame/schema.generated.ts';
import { addMonths } from '../../frame/time.ts';
import { type Dependent, type Ending, passOn } from '../../offboarding/endings.ts';

/** A merchant's permission to collect from an account. */
export interface DirectDebit {
  readonly id: string;
  readonly customerId: string;
  fromAccountId: string;
  readonly toCustomerName: string;
  /**
   * A decimal string in HKD. When `isAmountFixed` is false it is a ceiling that the customer may
   * move.
   */
  amount: string;
  readonly isAmountFixed: boolean;
  readonly frequency: PaymentRuleFrequency;
  readonly startDate: string;
  status: EddaStatus;
  /** How many of its days have passed. */
  runs: number;
}

declare module '../../frame/domain.ts' {
  interface BankState {
    directDebits: DirectDebit[];
  }
}

export const directDebitsOf = (bank: Bank, customerId: string) =>
  bank.state.directDebits.filter((debit) => debit.customerId === customerId);

export function* directDebitsOn(bank: Bank, ending: Ending): Iterable<Dependent> {
  const { directDebits } = bank.state;
  for (const debit of directDebits.filter(({ fromAccountId }) => fromAccountId === ending.id)) {
    const { customerId, toCustomerName: merchant } = debit;
    yield {
      customerId,
      title: { en: `Direct debit by ${merchant}`, zh: `${merchant} 的直接扣賬` },
      ...passOn(ending, {
        use: (accountId) => void Object.assign(debit, { fromAccountId: accountId }),
        // Reads the list from the state again: with two debits on one account, filtering the list
        // captured above would make the second `end` bring the first debit back.
        end() {
          bank.state.directDebits = bank.state.directDebits.filter((other) => other !== debit);
        },
      }),
    };
  }
}

const ADAS_DIRECT_DEBITS = [
  ['Peak Yoga Studio', '780', 'MONTHLY', 'CONFIRMED'],
  ['City Transit Top-up', '500', 'ADHOC', 'CONFIRMED'],
  ['Kowloon Storage', '420', 'MONTHLY', 'SUSPENDED'],
  ['Harbour Tunnel Tolls', '1000', 'ADHOC', 'CREATED'],
] as const;

/**
 * Eight months back gives nine days passed, counting both the first day and today, so `runs`
 * starts at 9 and the next monthly day is a month away.
 */
const MONTHS_SO_FAR = 8;

export function seedDirectDebits(bank: Bank): void {
  const customerId = CAST.ada.id;
  bank.state.directDebits = ADAS_DIRECT_DEBITS.map(([toCustomerName, amount, frequency, status]) => ({
    id: randomUUID(),
    customerId,
    fromAccountId: mainAccountOf(bank, customerId).id,
    toCustomerName,
    amount,
    isAmountFixed: frequency !== 'ADHOC',
    frequency,
    startDate: addMonths(bank.clock.today(), status === 'CREATED' ? 0 : -MONTHS_SO_FAR),
    status,
    runs: status === 'CREATED' ? 0 : MONTHS_SO_FAR + 1,
  }));
}
