import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { mainAccountOf } from '../../bank/accounts/accounts.ts';
import { balanceOf } from '../../bank/activities/ledger.ts';
import { CAST } from '../../bank/customer/cast.ts';
import { printedAmount } from '../../bank/documents/printed.ts';
import { plansOf } from '../../bank/trading/plans/plans.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'a basket that opens without the hub is ordered from the chosen account, and once over a lost answer',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank, practice } = phone;
    const orders = () => plansOf(bank, CAST.ada.id).map(({ amount, accountId }) => ({ amount, accountId }));
    const before = orders();
    await phone.open('InvestmentsAssetBasketDetailScreen', { source: 'THEMES', name: 'clean energy' });
    await button(page, 'Order this basket').click();
    await page.getByRole('textbox', { name: /Total in USD/ }).fill('321');
    await button(page, 'Split equally').click();
    await page.getByRole('switch', { name: /Pay from my main account/ }).click();
    await button(page, 'Review order').click();
    await see(page, 'USD main account');
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentRule' });
    await button(page, 'Confirm').click();
    await see(page, 'Your basket order is placed');
    const accountId = mainAccountOf(bank, CAST.ada.id).id;
    assert.deepEqual(orders(), [{ amount: '321', accountId }, ...before]);

    // Whoever ends the order sees the money back where it was.
    const balance = () => printedAmount(balanceOf(bank, accountId, 'USD'), 'USD');
    const left = balance();
    await phone.open('AccountHome');
    await see(page, left);
    await phone.open('InvestmentRule', { id: plansOf(bank, CAST.ada.id)[0]?.id ?? '' });
    await button(page, 'Cancel order').click();
    await button(page, 'Confirm').click();
    await expect(button(page, 'Cancel order')).toHaveCount(0);
    assert.notEqual(balance(), left);
    await button(page, 'Back').click();
    await see(page, balance());
  },
);
