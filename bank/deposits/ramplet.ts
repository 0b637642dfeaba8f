import { randomUUID } from 'node:crypto';
import { closeAccount, mainAccountOf, openAccount } from '../accounts/accounts.ts';
import { daysInYear } from '../accounts/interest.ts';
import { book, type Description } from '../activities/activities.ts';
import { BankAccounts, balanceOf, sum } from '../activities/ledger.ts';
import type { Bank } from '../frame/bank.ts';
import type { DueWork } from '../frame/domain.ts';
import type { CasaNewFundCampaignBonusDenominationType } from '../frame/schema.generated.ts';
import { addDays, startOfDay } from '../frame/time.ts';
import type { Currency } from '../fx/rates.ts';
import { spendNewFunds } from './newFunds.ts';
import { interestOn } from './products.ts';

/** Every customer gets the same rates. */
export const NEW_FUNDS_SEGMENT = 'STANDARD';

const CAMPAIGN_DAYS = 30;

/** The campaign's days are shared equally among its rates, which rise. */
function campaign(
  denomination: Currency,
  bonusDenomination: CasaNewFundCampaignBonusDenominationType,
  rates: string[],
) {
  const dayDuration = CAMPAIGN_DAYS / rates.length;
  return {
    id: `ramplet-${denomination}`,
    status: 'ACTIVATED' as const,
    denomination,
    bonusDenomination,
    upToReward: { cashInterestRate: rates.at(-1) ?? '0' },
    campaignPhases: rates.map((cashBonusInterestRate, index) => ({
      startDay: index * dayDuration + 1,
      dayDuration,
      cumulativeDayDuration: (index + 1) * dayDuration,
      cashBonusInterestRate,
      campaignPricings: [{ customerSegments: [NEW_FUNDS_SEGMENT], cashBonusInterestRate }],
    })),
  };
}

export const CAMPAIGNS = {
  HKD: campaign('HKD', 'CASH_OR_ZEPHYR', ['0.02', '0.035', '0.05']),
  USD: campaign('USD', 'CASH', ['0.042']),
};

type Campaign = typeof CAMPAIGNS.HKD;

export interface Enrolment {
  readonly id: string;
  readonly customerId: string;
  readonly accountId: string;
  readonly rewardType: 'CASH';
  readonly denomination: Currency;
  balance: string;
  readonly enrolledAt: string;
  readonly expiresAt: string;
  readonly phases: Campaign['campaignPhases'];
  status: 'ACTIVE' | 'COMPLETED';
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

/** Moves new funds from the main account into a bonus-interest account for the campaign's days. */
export function enrol(
  bank: Bank,
  customerId: string,
  { denomination: unit, campaignPhases }: Campaign,
  amount: string,
): Enrolment {
  const id = randomUUID();
  const account = openAccount(bank, customerId, [unit], { kind: 'bonusInterest', campaignEnrolmentId: id });
  book(bank, { from: mainAccountOf(bank, customerId).id, to: account.id, unit, amount }, ownTransfer(customerId));
  spendNewFunds(bank, { accountId: account.id, currency: unit, amount });

  const enrolment: Enrolment = {
    id,
    customerId,
    accountId: account.id,
    rewardType: 'CASH',
    denomination: unit,
    balance: amount,
    enrolledAt: bank.clock.now().toISOString(),
    expiresAt: startOfDay(addDays(bank.clock.today(), CAMPAIGN_DAYS)),
    phases: structuredClone(campaignPhases),
    status: 'ACTIVE',
  };
  bank.state.enrolments.push(enrolment);
  return enrolment;
}

/** Money that is moved out before the end earns no bonus. */
export function followEnrolledBalance(bank: Bank, accountId: string): void {
  const enrolment = bank.state.enrolments.find((entry) => entry.accountId === accountId && entry.status === 'ACTIVE');
  if (enrolment) enrolment.balance = balanceOf(bank, accountId, enrolment.denomination).toFixed();
}

export function completeEnrolment(bank: Bank, enrolment: Enrolment): void {
  const { customerId, accountId, denomination: unit, balance, phases } = enrolment;
  const to = mainAccountOf(bank, customerId).id;
  const bonus = sum(
    phases.map((phase) => interestOn(balance, phase.cashBonusInterestRate, phase.dayDuration, daysInYear(unit))),
  );

  if (Number(balance) > 0) book(bank, { from: accountId, to, unit, amount: balance }, ownTransfer(customerId));
  if (bonus.gt(0))
    book(
      bank,
      { from: BankAccounts.interest, to, unit, amount: bonus },
      {
        __typename: 'ActivityUnifiedTransaction',
        transactionType: 'NEW_FUND_CAMPAIGN_REWARD',
        customerId,
        category: 'Interest',
        movement: 'CREDIT',
      },
    );
  closeAccount(bank, accountId);
  enrolment.status = 'COMPLETED';
}

export const dueEnrolments = (bank: Bank): DueWork[] =>
  bank.state.enrolments
    .filter(({ status }) => status === 'ACTIVE')
    .map((enrolment) => ({ at: enrolment.expiresAt, run: () => completeEnrolment(bank, enrolment) }));
