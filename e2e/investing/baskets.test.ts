import assert from 'node:assert/strict';
import { CAST } from '../../bank/customer/cast.ts';
import { plansOf } from '../../bank/trading/plans/plans.ts';
import { button, see } from '../support/controls.ts';
import { journey } from '../support/phone.ts';

journey(
  'a basket that opens without the hub is ordered at once, and once over a lost answer',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank, practice } = phone;
    const amounts = () => plansOf(bank, CAST.ada.id).map(({ amount }) => Number(amount));
    const before = amounts();
    await phone.open('InvestmentsAssetBasketDetailScreen', { source: 'THEMES', name: 'clean energy' });
    await button(page, 'Order this basket').click();
    await page.getByRole('textbox', { name: /Total in USD/ }).fill('321');
    await button(page, 'Split equally').click();
    await button(page, 'Review order').click();
    await practice.addFault({ kind: 'lost', operation: 'CreateInvestmentRule' });
    await button(page, 'Confirm').click();
    await see(page, 'Your basket order is placed');
    assert.deepEqual(amounts(), [321, ...before]);
  },
);
