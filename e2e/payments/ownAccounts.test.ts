import { expect, type Page } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { written } from '../support/figures.ts';
import { openTransferHub } from '../support/hubs.ts';
import { enterAmount } from '../support/ownAccounts.ts';
import { journey } from '../support/phone.ts';
import { confirmLimit } from '../support/transferSteps.ts';

async function chooseAccounts(page: Page) {
  await button(page, 'Move money').click();
  await page.getByRole('button', { name: /^Main account/ }).click();
  await page.getByRole('button', { name: /^HKD investment account/ }).click();
}

async function confirm(page: Page) {
  await button(page, 'Review').click();
  await button(page, 'Confirm').dblclick();
}

journey(
  'Ada moves money between her accounts, once, whatever becomes of the answer',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|TIMEOUT|Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice } = phone;
    const balance = async () => (await practice.balances('ada')).main.HKD;
    const start = Number(await balance());
    const moved = async () => (start - Number(await balance())).toFixed(2);

    await openTransferHub(page);
    await chooseAccounts(page);
    await button(page, /^Amount/).click();
    await page.keyboard.type((start + 0.01).toFixed(2));
    await see(page, `Can’t be more than ${written(await balance())}`);
    await expect(button(page, 'Done')).toBeDisabled();
    await page.keyboard.press('Escape');

    await enterAmount(page, '1111');
    await confirm(page);
    await phone.passTimeUntil(page.getByText('We couldn’t move your money'));
    expect(await moved()).toBe('0.00');
    await button(page, 'Try again').click();

    await practice.addFault({ kind: 'lost', operation: 'TransferBetweenOwnAccounts' });
    await enterAmount(page, '250.5');
    await confirm(page);
    await phone.passTimeUntil(page.getByText('Money moved'));
    expect(await moved()).toBe('250.50');
    await page.goBack();

    await practice.addFault({ kind: 'drop', operation: 'TransferBetweenOwnAccounts' });
    await chooseAccounts(page);
    await see(page, written(await balance()));
    await enterAmount(page, '100');
    await confirm(page);
    await phone.passTimeUntil(button(page, 'Try again'));
    await button(page, 'Try again').click();
    await see(page, 'Money moved');
    expect(await moved()).toBe('350.50');
    await button(page, 'Done').click();
    await see(page, 'Quick actions');

    // A time-out after which the money has moved, and one after which it is still on its way.
    for (const [amount, total] of [
      ['2222', '2572.50'],
      ['3333', '5905.50'],
    ] as const) {
      await chooseAccounts(page);
      await enterAmount(page, amount);
      await confirm(page);
      await phone.passTimeUntil(page.getByText('Money moved'));
      expect(await moved()).toBe(total);
      await button(page, 'Done').click();
    }

    // What goes to a shared account counts towards the limits, which can be raised on the way.
    await button(page, 'Move money').click();
    for (const name of [/^Main account/, /^Family/]) await page.getByRole('button', { name }).click();
    await practice.scenario('ada', 'limit-questionnaire');
    await enterAmount(page, '50000.01');
    await confirm(page);
    await see(page, 'Even with the highest limit, you can move 50,000.00 HKD at most');
    await expect(button(page, 'Raise limit')).toHaveCount(0);
    await button(page, 'Change amount').click();
    await enterAmount(page, '25000');
    await confirm(page);
    await button(page, 'Raise limit').click();
    await confirmLimit(phone);
    await confirm(page);
    await phone.passTimeUntil(page.getByText('Money moved'));
    expect(await moved()).toBe('30905.50');
  },
);
