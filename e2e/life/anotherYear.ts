import { expect } from '@playwright/test';
import { accountsOf, isDepositAccount } from '../../bank/accounts/accounts.ts';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { addDays, addMonths, dayOf, daysBetween } from '../../bank/frame/time.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import type { Phone } from '../support/phone.ts';
import { interestAt, letDaysPass } from './afterThreeMonths.ts';
import { activateCard } from './joining.ts';

const MONTHS = 12;
const MONTHS_BETWEEN_VISITS = 3;

/** The gas bill and the cover go on by themselves, the loan ends, and the card expires. */
export async function liveAnotherYear(phone: Phone) {
  const { bank, practice } = phone;
  const { id, shortName } = applicantOf(phone);
  const start = bank.clock.today();
  await practice.scenario(shortName, 'card-renewal');
  await practice.scenario(shortName, 'salary');
  for (let month = MONTHS_BETWEEN_VISITS; month <= MONTHS; month += MONTHS_BETWEEN_VISITS) {
    await letDaysPass(phone, daysBetween(bank.clock.today(), addMonths(start, month)));
  }

  // New customers earn 2 % more for 90 days, on main account and goal.
  const story = activitiesOf(bank, id);
  const joined = dayOf(bank.state.customers[id]?.onboardedAt ?? '');
  const bonus = interestAt(phone, '0.02', accountsOf(bank, id).filter(isDepositAccount), [joined, addDays(joined, 90)]);
  expect(story.map(({ amount }) => amount)).toContain(bonus);

  const monthly = story.filter(({ timestamp }) => dayOf(timestamp) > start);
  for (const [kind, amount] of [
    ['ActivityBillPaymentTransaction', '320.5'],
    ['ActivityInsurance', '20'],
  ]) {
    const amounts = monthly.filter(({ __typename }) => __typename === kind).map((activity) => activity.amount);
    expect(amounts, kind).toEqual(Array.from({ length: MONTHS }, () => amount));
  }
}

export async function useRenewedCard(phone: Phone) {
  const { page, practice } = phone;
  await activateCard(phone);
  await practice.spend(applicantOf(phone).shortName, { kind: 'purchase', amount: '480', merchant: 'Oak & Linen' });
  await see(page, 'Oak & Linen');
  await button(page, 'Home').click();
}

/** What the first year had on offer has successors. */
export async function lookAround({ page }: Phone) {
  await press(page, /^Discover/);
  await see(page, /campaigns are waiting/);
  await see(page, 'Offers from our partners');
  await button(page, 'Back').click();
}
