import { expect } from 'playwright/test';
import { activitiesOf } from '../../bank/activities/activities.ts';
import { addMonths, dayOf, daysBetween } from '../../bank/frame/time.ts';
import { applicantOf } from '../onboarding/applying.ts';
import { button, press, see } from '../support/controls.ts';
import type { Phone } from '../support/phone.ts';
import { letDaysPass } from './afterThreeMonths.ts';
import { activateCard } from './joining.ts';

const MONTHS = 12;
const MONTHS_BETWEEN_VISITS = 3;

/** The gas bill and the cover go on by themselves, the loan ends, and the card expires. */
export async function liveAnotherYear(phone: Phone) {
  const { bank, practice } = phone;
  const { id, shortName } = applicantOf(phone);
  const start = dayOf(bank.clock.now());
  await practice.scenario(shortName, 'card-renewal');
  await practice.scenario(shortName, 'salary');
  for (let month = MONTHS_BETWEEN_VISITS; month <= MONTHS; month += MONTHS_BETWEEN_VISITS) {
    await letDaysPass(phone, daysBetween(dayOf(bank.clock.now()), addMonths(start, month)));
  }

  const monthly = activitiesOf(bank, id).filter(({ timestamp }) => dayOf(timestamp) > start);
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
