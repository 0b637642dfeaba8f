import { test } from '@playwright/test';
import { journey, type Phone } from '../support/phone.ts';
import { letThreeMonthsPass, readStatement } from './afterThreeMonths.ts';
import { expectBooksToAgree } from './books.ts';
import { activateCardAndSpend, openAccount, payBill, receiveMoney } from './joining.ts';
import { closeAccount, endProducts, takeMoneyOut } from './leaving.ts';
import { borrow, exchange, insureTrip, invest, repayAutomatically, save } from './products.ts';

/** Each begins and ends on the home screen. */
const STAGES: readonly [title: string, live: (phone: Phone) => Promise<void>][] = [
  ['opens an account with a friend’s code', openAccount],
  ['receives a gift and a salary', receiveMoney],
  ['activates the card, and earns on the first purchase', activateCardAndSpend],
  ['pays the gas bill, and lets it repeat', payBill],
  ['saves for a trip, and puts money into a deposit', save],
  ['buys dollars', exchange],
  ['opens an investment account, and buys shares', invest],
  ['borrows for a laptop', borrow],
  ['insures a trip', insureTrip],
  ['lets the credit line be repaid by itself', repayAutomatically],
  ['comes back three months later', letThreeMonthsPass],
  ['reads the last statement', readStatement],
  ['decides to leave, and ends every product', endProducts],
  ['takes the money out', takeMoneyOut],
];

journey('a customer joins, uses everything, and leaves with every cent', { clock: true }, async (phone) => {
  for (const [title, live] of STAGES) {
    await test.step(title, async () => {
      await live(phone);
      await expectBooksToAgree(phone);
    });
  }
  await test.step('closes the account for good', () => closeAccount(phone));
});
