import { randomUUID } from 'node:crypto';
import { Decimal } from 'decimal.js';
import { closeAccount, mainAccountOf, milesAccountId, openAccount } from '../accounts/accounts.ts';
import { endingOf } from '../accounts/goals.ts';
import { daysInYear } from '../accounts/interest.ts';
import { book, type Description, settle } from '../activities/activities.ts';
import type { Execution } from '../activities/executePayment.ts';
import { BankAccounts, balanceOf, lastMovementAt, sum, totalOn } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type {
  CasaNewFundCampaignBonusDenominationType,
  CasaNewFundCampaignRewardType,
  CasaNewFundEnrolmentStatus,
} from '../frame/schema.generated.ts';
import { addDays, endOfDay, later } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { settleDependents } from '../offboarding/endings.ts';
import { keepPlaced, restoreNewFunds, spendNewFunds } from './newFunds.ts';
import { notifyEnrolled, notifyFinished } from './notifications.ts';
import { interestOn } from './products.ts';

/** Every customer gets the same rates. */
export const NEW_FUNDS_SEGMENT = 'STANDARD';

const CAMPAIGN_DAYS = 30;

/** The campaign's days are shared equally among its rates, which rise. */
function campaign(
  denomination: Currency,
  bonusDenomination: CasaNewFundCampaignBonusDenominationType,
  rates: string[],
  milesPerUnit: string[] = [],
) {
  const dayDuration = CAMPAIGN_DAYS / rates.length;
  return {
    id: `ramplet-${denomination}`,
    status: 'ACTIVATED' as const,
    denomination,
    bonusDenomination,
    minAmount: '1000',
    interestCalculationDaysInAYear: daysInYear(denomination),
    upToReward: { cashInterestRate: rates.at(-1) ?? '0' },
    campaignPhases: rates.map((cashBonusInterestRate, index) => ({
      startDay: index * dayDuration + 1,
      dayDuration,
      cumulativeDayDuration: (index + 1) * dayDuration,
      cashBonusInterestRate,
      zephyrPerUnitDenomination: milesPerUnit[index] ?? null,
      campaignPricings: [{ customerSegments: [NEW_FUNDS_SEGMENT], cashBonusInterestRate }],
    })),
  };
}

export const CAMPAIGNS = {
  HKD: campaign('HKD', 'CASH_OR_ZEPHYR', ['0.02', '0.035', '0.05'], ['0.0006', '0.001', '0.0015']),
  USD: campaign('USD', 'CASH', ['0.042']),
};

type Campaign = typeof CAMPAIGNS.HKD;

export interface Enrolment {
  readonly id: string;
  readonly customerId: string;
  readonly accountId: string;
  readonly requestId: string | null;
  readonly rewardType: CasaNewFundCampaignRewardType;
  readonly denomination: Currency;
  balance: string;
  readonly enrolledAt: string;
  readonly expiresAt: string;
  readonly phases: Campaign['campaignPhases'];
  status: CasaNewFundEnrolmentStatus;
  pending?: Execution['pending'];
}

declare module '../frame/domain.ts' {
  interface BankState {
    enrolments: Enrolment[];
  }
}

const ownTransfer = (customerId: string): Description => ({
  __typename: 'ActivityUnifiedTransaction',
  transactionType: 'OWN_ACCOUNT_TRANSFER',
  customerId,
  category: 'OwnAccountTransfer',
  movement: 'OWN_ACCOUNT_TRANSFER',
});

export const enrolmentsOf = (bank: Bank, customerId: string) =>
  bank.state.enrolments.filter((enrolment) => enrolment.customerId === customerId);

type Order = Partial<Pick<Enrolment, 'rewardType' | 'requestId' | 'pending'>> & { sourceAccountId?: string };

/** Moves new funds into a bonus-interest account for the campaign's days. The order has been checked. */
export function enrol(
  bank: Bank,
  customerId: string,
  { denomination: unit, campaignPhases }: Campaign,
  amount: string,
  { rewardType = 'CASH', sourceAccountId = mainAccountOf(bank, customerId).id, requestId = null, pending }: Order = {},
): Enrolment {
  const id = randomUUID();
  const account = openAccount(bank, customerId, [unit], { kind: 'bonusInterest', campaignEnrolmentId: id });
  const transfer = { from: sourceAccountId, to: account.id, unit, amount };
  book(bank, transfer, { ...ownTransfer(customerId), originalId: id }, pending ? 'PENDING' : 'COMPLETED');
  spendNewFunds(bank, { accountId: account.id, currency: unit, amount });

  const enrolment: Enrolment = {
    id,
    requestId,
    customerId,
    accountId: account.id,
    rewardType,
    denomination: unit,
    balance: amount,
    enrolledAt: bank.clock.now().toISOString(),
    expiresAt: endOfDay(addDays(bank.clock.today(), CAMPAIGN_DAYS - 1)),
    phases: structuredClone(campaignPhases),
    status: pending ? 'PENDING' : 'ACTIVE',
    pending,
  };
  bank.state.enrolments.push(enrolment);
  return enrolment;
}

/** The cash or the miles of its first days; of all of them when left out. */
export const rewardOf = ({ phases, balance, rewardType, denomination }: Enrolment, daysGone = CAMPAIGN_DAYS) =>
  sum(
    phases.map(({ startDay, dayDuration, cashBonusInterestRate, zephyrPerUnitDenomination }) => {
      const days = Math.max(0, Math.min(dayDuration, daysGone - startDay + 1));
      return rewardType === 'CASH'
        ? interestOn(balance, cashBonusInterestRate, days, daysInYear(denomination))
        : Decimal.mul(balance, zephyrPerUnitDenomination ?? 0)
            .floor()
            .times(days);
    }),
  );

/** Money that is moved out before the end earns no bonus. */
export function followEnrolledBalance(bank: Bank, accountId: string): void {
  const enrolment = bank.state.enrolments.find((entry) => entry.accountId === accountId && entry.status === 'ACTIVE');
  if (!enrolment) return;
  enrolment.balance = balanceOf(bank, accountId, enrolment.denomination).toFixed();
  keepPlaced(bank, accountId, enrolment.balance);
}

/** Gives back what is left of the money, with the reward if it earned one. Says nothing of an account that was emptied. */
export function completeEnrolment(bank: Bank, enrolment: Enrolment) {
  // A part of it may be on its way out.
  followEnrolledBalance(bank, enrolment.accountId);
  const { customerId, accountId, denomination: unit, balance, rewardType } = enrolment;
  const to = mainAccountOf(bank, customerId).id;
  const paidIn = rewardType === 'CASH' ? { to, unit } : { to: milesAccountId(customerId), unit: 'ZEPHYR' as const };
  const amount = rewardOf(enrolment);

  const returned =
    Number(balance) > 0
      ? book(bank, { from: accountId, to, unit, amount: balance }, ownTransfer(customerId))
      : undefined;
  closeAccount(bank, accountId);
  enrolment.status = 'COMPLETED';
  if (amount.lte(0)) return returned && { amount, unit: paidIn.unit, transactionId: returned.originalId };
  const { originalId: transactionId } = book(
    bank,
    { from: BankAccounts.interest, ...paidIn, amount },
    {
      __typename: 'ActivityUnifiedTransaction',
      transactionType: 'NEW_FUND_CAMPAIGN_REWARD',
      customerId,
      category: rewardType === 'CASH' ? 'Interest' : 'Zephyr',
      movement: 'CREDIT',
    },
  );
  return { amount, unit: paidIn.unit, transactionId };
}

/** An exchange that was to sell the money follows it. */
function end(bank: Bank, enrolment: Enrolment) {
  settleDependents(bank, endingOf(bank, { id: enrolment.accountId, customerId: enrolment.customerId }));
  const outcome = completeEnrolment(bank, enrolment);
  if (outcome) notifyFinished(bank, enrolment, outcome);
}

function decide(bank: Bank, enrolment: Enrolment, isRejected: boolean) {
  const transfer = bank.state.activities.find(({ originalId }) => originalId === enrolment.id);
  if (transfer) settle(bank, transfer, isRejected ? 'FAILED' : 'COMPLETED');
  enrolment.pending = undefined;
  enrolment.status = isRejected ? 'REJECTED' : 'ACTIVE';
  notifyEnrolled(bank, enrolment, isRejected);
  if (!isRejected) return;
  closeAccount(bank, enrolment.accountId);
  restoreNewFunds(bank, enrolment.accountId);
}

export const dueEnrolments = (bank: Bank): DueWork[] =>
  bank.state.enrolments.flatMap((enrolment) => {
    const { pending, status, expiresAt, accountId, denomination: unit } = enrolment;
    if (pending) return { at: pending.until, run: () => decide(bank, enrolment, pending.isRejected) };
    if (status !== 'ACTIVE') return [];
    const emptiedAt = totalOn(bank, accountId, unit).isZero() && lastMovementAt(bank, accountId, unit);
    // Nothing can join it later, so it would only take the place of another.
    if (emptiedAt) return { at: emptiedAt, run: () => end(bank, enrolment) };
    return {
      at: later(expiresAt, 1),
      run: () => end(bank, enrolment),
      moves() {
        const to = mainAccountOf(bank, enrolment.customerId).id;
        return [{ from: accountId, to, unit, amount: balanceOf(bank, accountId, unit) }];
      },
    };
  });
