import { expect, test } from '@playwright/test';
import { Decimal } from 'decimal.js';
import { applicantOf } from '../onboarding/applying.ts';
import { sleepUntilTen } from '../support/clock.ts';
import { button } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';
import { letThreeMonthsPass, readStatement } from './afterThreeMonths.ts';
import { liveAnotherYear, lookAround, useRenewedCard } from './anotherYear.ts';
import { expectBooksToAgree } from './books.ts';
import { activateCardAndSpend, openAccount, payBill, receiveMoney } from './joining.ts';
import { closeAccount, endProducts, takeMoneyOut } from './leaving.ts';
import { borrow, exchange, insureTrip, invest, repayAutomatically, save } from './products.ts';

/** Each begins and ends on the home screen. The amount is what it brings to the main account, or takes from it. */
const STAGES: readonly [title: string, live: (phone: Phone) => Promise<void>, change?: string][] = [
  ['opens an account with a friend’s code', openAccount],
  ['receives a gift and a salary', receiveMoney, '52000'],
  ['activates the card, and earns on the first purchase', activateCardAndSpend, '-1821.48'],
  ['pays the gas bill, and lets it repeat', payBill, '-320.5'],
  ['saves for a trip, and puts money into a deposit', save, '-10000'],
  ['buys dollars', exchange, '-5000'],
  ['opens an investment account, and buys shares', invest, '-15000'],
  ['borrows for a laptop', borrow, '10000'],
  ['insures a trip', insureTrip, '0'],
  ['lets the credit line be repaid by itself', repayAutomatically, '0'],
  ['comes back three months later', letThreeMonthsPass],
  ['reads the last statement', readStatement],
  ['comes back a year later', liveAnotherYear],
  ['uses the renewed card', useRenewedCard, '-460.8'],
  ['looks at what is new', lookAround],
  ['borrows once more', borrow, '10000'],
  ['insures another trip', insureTrip, '0'],
  ['decides to leave, and ends every product', endProducts],
  ['takes the money out', takeMoneyOut],
];

journey(
  'a customer joins, uses everything for more than a year, and leaves with every cent',
  { clock: true, prepare: sleepUntilTen },
  async (phone) => {
    const { page } = phone;
    // Whoever has refused marketing calls is asked again, some logins later.
    const offer = page.getByRole('heading', { name: 'Hear about offers first' });
    await page.addLocatorHandler(offer, () => button(page, 'Not now').click());
    let balance = new Decimal(0);
    for (const [title, live, change] of STAGES) {
      await test.step(title, async () => {
        await live(phone);
        const { main } = await phone.practice.balances(applicantOf(phone).shortName);
        if (change) expect(Decimal.sub(main.HKD ?? 0, balance).toString()).toBe(change);
        balance = new Decimal(main.HKD ?? 0);
        await expectBooksToAgree(phone);
      });
    }
    await test.step('closes the account for good', () => closeAccount(phone));
  },
);
