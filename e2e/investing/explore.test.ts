import { expect } from '@playwright/test';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'Ada finds a stock by filter and by name, and buys from a list only what she may buy',
  { customer: 'ada', expectedErrors: /Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice } = phone;
    await phone.open('InvestmentsStack');
    await page.getByRole('tab', { name: 'Stocks' }).click();

    // The count on the button is that of the list behind it.
    await button(page, 'Filter and sort').click();
    await page.getByRole('radio', { name: 'Largest companies' }).click();
    await page.getByRole('tab', { name: 'Large' }).click();
    const apply = page.getByRole('button', { name: /Show results \(\d+\)/ });
    const count = Number(/\d+/.exec((await apply.textContent()) ?? '')?.[0]);
    await apply.click();
    await see(page, 'Hong Kong stocks');
    await expect(button(page, /Buy or sell .*\.HK/)).toHaveCount(count);

    // A permission that could not be read is none, and leads nowhere.
    const first = button(page, /Buy or sell .*\.HK/).first();
    await practice.addFault({ kind: 'drop', operation: 'ProductPermissions' });
    await first.click();
    await button(page, 'Buy').click();
    await button(page, 'OK').click();
    await first.click();
    await button(page, 'Buy').click();
    await see(page, 'Review order');
    await page.goBack();

    await button(page, 'Code or company name').click();
    await page.getByRole('searchbox').fill('Fernhill Bitcoin');
    await page.getByRole('button', { name: /03008\.HK/ }).click();
    await button(page, 'Buy').click();
    await see(page, 'A few steps before you buy');
    await see(page, 'Crypto ETFs');
  },
);
