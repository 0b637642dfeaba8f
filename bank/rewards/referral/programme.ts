import { createHash } from 'node:crypto';
import type { Bank } from '../../frame/bank.ts';
import { endOfDay, startOfDay } from '../../frame/time.ts';

/** Miles are offered in place of the cash. */
interface Reward {
  readonly cash: string;
  readonly miles?: number;
}

export interface Challenge {
  readonly id: 'FIRST_SPEND' | 'SPENDING' | 'NEW_FUND';
  readonly isBonus: boolean;
  /** After the day on which the friend is accepted. */
  readonly days: number;
  /** In Hong Kong dollars. New funds are held at the end of these days, all else is spent by card in them. */
  readonly amount: number;
  readonly referee: Reward;
  readonly referrer: Reward;
}

export const FIRST_SPEND: Challenge = {
  id: 'FIRST_SPEND',
  isBonus: false,
  days: 30,
  amount: 2000,
  referee: { cash: '200', miles: 2000 },
  referrer: { cash: '200', miles: 2000 },
};

/** One table for the offer, the pages and the postings. */
export const CHALLENGES: readonly Challenge[] = [
  FIRST_SPEND,
  { id: 'SPENDING', isBonus: true, days: 90, amount: 10_000, referee: { cash: '100' }, referrer: { cash: '100' } },
  { id: 'NEW_FUND', isBonus: true, days: 30, amount: 50_000, referee: { cash: '100' }, referrer: { cash: '150' } },
];

/** The programme starts over with each year. */
export function periodOf({ clock }: Bank) {
  const firstDay = `${clock.today().slice(0, 4)}-01-01`;
  return { startsAt: startOfDay(firstDay), endsAt: endOfDay(`${firstDay.slice(0, 4)}-12-31`) };
}

const CODE_LENGTH = 7;
/** Without those that are mistaken for one another. */
const LETTERS = 'ABCDEFGHJKMNPQRSTUVWXYZ23456789';

/** A customer keeps one code for good. */
export const referralCodeOf = (customerId: string): string =>
  [...createHash('sha256').update(`referral ${customerId}`).digest().subarray(0, CODE_LENGTH)]
    .map((byte) => LETTERS[byte % LETTERS.length])
    .join('');
