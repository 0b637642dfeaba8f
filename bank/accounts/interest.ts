/*
 * Works out interest from daily closing balances and credits it, monthly or ahead of time. A
 * balance runs through the tiers to a yearly amount, interestSince adds up the days and rounds,
 * and unpaidInterestOf takes off what was paid early. Two pieces of state keep interest from being
 * paid twice: the bank's interestMonth and each account's interestPaidEarly. The monthly run reads
 * both before it resets them, and that order matters.
 */
import { Decimal } from 'decimal.js';
import { type Activity, book, group } from '../activities/activities.ts';
import { BankAccounts, balanceOf, decimalPlacesOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import { credited } from '../frame/rounding.ts';
import type { InterestBonus } from '../frame/schema.generated.ts';
import { addMonths, firstOfMonth, startOfDay } from '../frame/time.ts';
import { type Currency, toHkd } from '../fx/rates.ts';
import { type Account, AccountStatus, accountsOf, findMainAccount, isDepositAccount } from './accounts.ts';
import { closingBalances } from './closingBalances.ts';
import { missionInterest } from './missions.ts';

declare module '../frame/domain.ts' {
  interface BankState {
    /** The first day of the month whose interest is paid next. */
    interestMonth: string;
  }
}

/**
 * Yearly rates as fractions, so 0.0125 is 1.25%. Tiers must rise by their lower bound, because
 * each one ends where the next begins.
 */
const RATES: [Currency, ...tiers: [from: string, rate: string][]][] = [
  ['HKD', ['0', '0.0125'], ['500000', '0.008'], ['2000000', '0.003']],
  ['USD', ['0', '0.02'], ['100000', '0.01']],
  ['CNY', ['0', '0.005']],
  ['AUD', ['0', '0.01']],
  ['GBP', ['0', '0.015']],
  ['EUR', ['0', '0.005']],
  ['JPY', ['0', '0']],
];

/**
 * The last tier has no upper boundary, which yearlyInterest takes to mean the whole balance.
 */
export const INTEREST_RATE_TIERS = RATES.map(([denomination, ...tiers]) => ({
  denomination,
  tiers: tiers.map(([lowerBoundary, effectiveRate], index) => ({
    effectiveRate,
    lowerBoundary,
    upperBoundary: tiers[index + 1]?.[0],
  })),
}));

export const daysInYear = (currency: Currency) => (currency === 'HKD' || currency === 'GBP' ? 365 : 360);

/**
 * Each tier's rate applies only to the part of the balance inside it. For 600,000 HKD that is
 * 500,000 at 0.0125 plus 100,000 at 0.008, so 6,250 + 800 = 7,050; the third tier would come out
 * negative and is held at zero. A negative balance earns nothing for the same reason.
 */
function yearlyInterest(balance: Decimal, currency: Currency): Decimal {
  const { tiers = [] } = INTEREST_RATE_TIERS.find((rates) => rates.denomination === currency) ?? {};
  return sum(
    tiers.map(({ lowerBoundary, upperBoundary = balance, effectiveRate }) =>
      Decimal.max(0, Decimal.min(balance, upperBoundary).minus(lowerBoundary)).times(effectiveRate),
    ),
  );
}

export const earnsInterest = (account: Account) =>
  (isDepositAccount(account) || account.kind === 'locked') && account.status !== AccountStatus.Closed;

/** Earned on each day's closing balance, from the first of a month up to yesterday. */
export function interestSince(bank: Bank, accountId: string, currency: Currency, month: string) {
  const balances = closingBalances(bank, accountId, currency, month, bank.clock.today());
  const interest = sum(balances.map((balance) => yearlyInterest(balance, currency)));
  // Rounded once, after the days are added up, so no fractions are lost daily. Thirty days at
  // 7,050 a year make 211,500 / 365 = 579.452, paid as 579.45.
  return interest.dividedBy(daysInYear(currency)).toDecimalPlaces(decimalPlacesOf(currency), Decimal.ROUND_DOWN);
}

export function creditInterest(
  bank: Bank,
  account: Account,
  unit: Currency,
  amount: Decimal.Value,
  bonus?: InterestBonus,
) {
  book(
    bank,
    { from: BankAccounts.interest, to: account.id, unit, amount },
    {
      __typename: 'ActivityInterestTransaction',
      bonus,
      customerId: account.customerId,
      category: 'Interest',
      movement: 'CREDIT',
    },
  );
}

/** What the month has earned an account up to yesterday and has not been paid. */
const unpaidInterestOf = (bank: Bank, { id, interestPaidEarly }: Account, currency: Currency): Decimal =>
  interestSince(bank, id, currency, bank.state.interestMonth).minus(interestPaidEarly?.[currency] ?? 0);

/**
 * Nothing here records the payment, so a caller must rule out a second one for the same days:
 * closing a goal ends its earning, and the monthly run moves interestMonth on.
 */
export function payInterest(bank: Bank, account: Account): void {
  for (const currency of account.currencies) {
    const interest = unpaidInterestOf(bank, account, currency);
    if (interest.gt(0)) creditInterest(bank, account, currency, interest);
  }
}

/**
 * For whoever is leaving, so that the interest goes with the rest of their money. What an emptied account has earned
 * goes to the main account in Hong Kong dollars: a few cents of another currency could be neither sold nor sent.
 */
export function payInterestEarly(bank: Bank, customerId: string): void {
  const main = findMainAccount(bank, customerId);
  for (const account of accountsOf(bank, customerId).filter(earnsInterest)) {
    for (const currency of account.currencies) {
      const interest = unpaidInterestOf(bank, account, currency);
      if (interest.lte(0)) continue;
      // Without a main account there is nowhere else to pay, so the interest stays on the account
      // that earned it.
      const isEmptied = main !== undefined && balanceOf(bank, account.id, currency).isZero();
      const inHkd = credited(toHkd(interest, currency));
      if (!isEmptied) creditInterest(bank, account, currency, interest);
      else if (inHkd.gt(0)) creditInterest(bank, main, 'HKD', inHkd);
      // Kept in the currency that earned it, even when Hong Kong dollars were paid. If 12.40 was
      // paid before and 15.00 has now been earned, 2.60 is paid and 15.00 is stored.
      const paid = interest.plus(account.interestPaidEarly?.[currency] ?? 0);
      account.interestPaidEarly = { ...account.interestPaidEarly, [currency]: paid.toFixed() };
    }
  }
}

/** A foreign currency's interest on several of a customer's accounts is one row. */
function groupForeignInterest(bank: Bank, credits: readonly Activity[]) {
  const foreign = credits.filter(({ currencyCode }) => currencyCode !== 'HKD');
  // Keyed by customer and currency, so different customers' rows never mix.
  for (const members of Map.groupBy(foreign, (each) => `${each.customerId} ${each.currencyCode}`).values()) {
    if (members.length > 1) group(bank, members, { __typename: 'ActivityCustomerInterestAggregation' });
  }
}

export function dueInterest(bank: Bank): DueWork {
  // Interest for March falls due as 1 April begins.
  return {
    at: startOfDay(addMonths(bank.state.interestMonth, 1)),
    run() {
      // Marks where this run's own activities start, so that grouping leaves older rows alone.
      const recordedBefore = bank.state.activities.length;
      for (const account of bank.state.accounts.filter(earnsInterest)) {
        payInterest(bank, account);
        // Cleared only after payInterest has deducted it; the new month starts with nothing paid
        // early.
        account.interestPaidEarly = undefined;
        if (account.kind !== 'main') continue;
        const bonus = missionInterest(bank, account, bank.state.interestMonth);
        if (bonus.gt(0)) creditInterest(bank, account, 'HKD', bonus, 'MISSIONS');
      }
      groupForeignInterest(bank, bank.state.activities.slice(recordedBefore));
      // Moved on last, since the interest and the mission bonus above are both worked out from the
      // old month.
      bank.state.interestMonth = firstOfMonth(bank.clock.today());
    },
  };
}
