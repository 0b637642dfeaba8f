import { Decimal } from 'decimal.js';
import { sum } from '../activities/ledger.ts';
import { type Currency, HKD_PER_UNIT } from '../fx/rates.ts';

/** What is left of money that came in, or of a payment that no money has made up for since. */
export interface Remainder {
  readonly at: string;
  readonly currency: Currency;
  left: Decimal;
}

const convert = (amount: Decimal, from: Currency, to: Currency) =>
  from === to ? amount : amount.times(HKD_PER_UNIT[from]).div(HKD_PER_UNIT[to]);

const totalIn = (currency: Currency, remainders: readonly Remainder[]) =>
  sum(remainders.map(({ left, currency: held }) => convert(left, held, currency)));

/** Takes as much as there is, the oldest first, and gives the parts in the wanted currency. */
function take(remainders: readonly Remainder[], amount: Decimal, currency: Currency): Remainder[] {
  let wanted = amount;
  const taken: Remainder[] = [];
  for (const each of remainders) {
    if (wanted.isZero()) break;
    const left = Decimal.min(convert(each.left, each.currency, currency), wanted);
    if (left.isZero()) continue;
    each.left = each.left.minus(convert(left, currency, each.currency));
    wanted = wanted.minus(left);
    taken.push({ at: each.at, currency, left });
  }
  return taken;
}

/** All of a customer's money in one purse, so that what leaves in one currency is not new when it returns in another. */
export function openPurse(isRecent: (then: string, now: string) => boolean) {
  let came: Remainder[] = [];
  let went: Remainder[] = [];
  let lent: Remainder[] = [];
  let lentAndSpent: (Remainder & { partner: string })[] = [];

  function expire(now: string) {
    const counts = ({ left, at }: Remainder) => left.gt(0) && isRecent(at, now);
    came = came.filter(counts);
    went = went.filter(counts);
    lent = lent.filter(({ left }) => left.gt(0));
    lentAndSpent = lentAndSpent.filter(counts);
  }

  // What has left the customer's accounts, but is theirs when it comes back from the same place: the latest last, with
  // how it becomes again what it was.
  const aside = new Map<string, { part: Remainder; giveBack: (part: Remainder) => void }[]>();

  const isIn = (currency: Currency) => (each: Remainder) => each.currency === currency;

  return {
    /** Money that only left and returned is not new, and stays lent if it was. */
    put({ at, currency, ...money }: Remainder, partner?: string) {
      expire(at);
      const returned = take(
        lentAndSpent.filter((each) => each.partner === partner),
        money.left,
        currency,
      );
      lent.push(...returned);
      const left = money.left.minus(totalIn(currency, returned));
      const madeUp = totalIn(currency, take(went, left, currency));
      came.push({ at, currency, left: left.minus(madeUp) });
      // What was exchanged may have come before the rest.
      came.sort((a, b) => a.at.localeCompare(b.at));
    },
    lend(money: Remainder) {
      lent.push(money);
    },
    /** Money lent by Kiv goes first, and matters only if it returns. New money of the same currency is next. */
    pay({ at, currency, left }: Remainder, partner: string, place?: string) {
      expire(at);
      const borrowed = take(lent, left, currency);
      if (!place) lentAndSpent.push(...borrowed.map((part) => ({ ...part, at, partner })));
      let unpaid = left.minus(totalIn(currency, borrowed));
      const used: Remainder[] = [];
      for (const source of [came.filter(isIn(currency)), came]) {
        const taken = take(source, unpaid, currency);
        unpaid = unpaid.minus(totalIn(currency, taken));
        used.push(...taken);
      }
      const old = { at, currency, left: unpaid };
      went.push(old);
      if (!place) return;
      const there = aside.get(place) ?? [];
      aside.set(place, there);
      there.push(
        {
          part: { ...old },
          // What has made up for it meanwhile is new again.
          giveBack(part) {
            const missing = totalIn(part.currency, take(went, part.left, part.currency));
            came.push({ ...part, left: part.left.minus(missing) });
          },
        },
        ...used.map((part) => ({ part, giveBack: (returned: Remainder) => void came.push(returned) })),
        ...borrowed.map((part) => ({ part, giveBack: (returned: Remainder) => void lent.push(returned) })),
      );
    },
    /** Of what was put there, the latest comes back first, as old or new as it was. What others put there is not new. */
    takeBack({ at, currency, left }: Remainder, place: string) {
      expire(at);
      let wanted = left;
      for (const { part, giveBack } of aside.get(place)?.toReversed() ?? []) {
        const [returned] = take([part], wanted, currency);
        if (!returned) continue;
        wanted = wanted.minus(returned.left);
        giveBack(returned);
      }
      came.sort((a, b) => a.at.localeCompare(b.at));
    },
    use({ at, currency, left }: Remainder) {
      expire(at);
      return take(came.filter(isIn(currency)), left, currency);
    },
    count(at: string, currency: Currency) {
      expire(at);
      return { newMoney: totalIn(currency, came.filter(isIn(currency))), toMakeUp: totalIn(currency, went) };
    },
  };
}
