import assert from 'node:assert/strict';
import { expect } from '@playwright/test';
import { CAST } from '../../bank/customer/cast.ts';
import { setPrice } from '../../bank/investments/instruments/prices.ts';
import { portfolioWorthInHkd } from '../../bank/investments/portfolio/holdingValues.ts';
import { totalAssetsOf } from '../../bank/investments/portfolio/totalAssets.ts';
import { addUnits } from '../../bank/trading/holdings/holdings.ts';
import { button, press, readAndPress, see } from '../support/controls.ts';
import { findInvestingEntrance } from '../support/hubs.ts';
import { journey } from '../support/phone.ts';

const figure = (text: string | null) => Number((text ?? '').replace(/[^\d.]/g, ''));

journey(
  'the portfolio is one sum on the home screen, in the hub and at the bank',
  { customer: 'ada' },
  async (phone) => {
    const { page, bank } = phone;
    const entrance = await findInvestingEntrance(page);
    const onHome = figure(((await entrance.textContent()) ?? '').match(/[\d,]+\.\d\d/)?.[0] ?? null);
    await entrance.click();

    const portfolio = page.getByTestId('InvestmentPortfolio');
    const [holdings, withCash] = await Promise.all([
      portfolio
        .getByText(/^[\d,.]+\sHKD$/)
        .first()
        .textContent(),
      portfolio.getByText(/with investment cash/).textContent(),
    ]);
    assert.equal(figure(holdings), portfolioWorthInHkd(bank, CAST.ada.id).toNumber());
    assert.equal(figure(withCash), onHome);
    assert.ok(totalAssetsOf(bank, CAST.ada.id).gt(onHome));
    // A fund's units at their value make what stands beside them.
    await see(page, /^1,688\.0601 at \d+\.\d{4}$/);
  },
);

journey(
  'the headline follows the market, like the classes below it',
  { customer: 'ada', clock: true },
  async (phone) => {
    const { page, bank } = phone;
    await (await findInvestingEntrance(page)).click();
    await page.getByText('Lanternfish Interactive').click();
    await see(page, 'Your position');
    setPrice(bank, '00700.HK', 987);
    await button(page, 'Back').click();
    const worth = portfolioWorthInHkd(bank, CAST.ada.id).toNumber().toLocaleString('en', { minimumFractionDigits: 2 });
    await phone.passTimeUntil(page.getByTestId('InvestmentPortfolio').getByText(worth).first());
  },
);

journey(
  'rights among the holdings are offered for sale alone',
  { customer: 'ada', prepare: ({ bank }) => addUnits(bank, CAST.ada.id, '02989.HK', 100_000, 60_000) },
  async ({ page }) => {
    await (await findInvestingEntrance(page)).click();
    await press(page, 'Buy or sell Amberfield Oil Rights');
    await expect(button(page, 'Sell')).toBeEnabled();
    await expect(button(page, 'Buy')).toHaveCount(0);
  },
);

journey('holdings fold by class and stay folded behind another screen', { customer: 'ada' }, async ({ page }) => {
  await (await findInvestingEntrance(page)).click();
  const stock = page.getByText('Lanternfish Interactive');
  await expect(stock).toBeVisible();
  await press(page, /^Stocks and ETFs/);
  await expect(stock).toBeHidden();
  await press(page, 'Advance');
  await see(page, 'Fees in Advance');
  await button(page, 'Back').click();
  await expect(stock).toBeHidden();
  await press(page, 'Collapse all');
  await press(page, 'Expand all');
  await stock.click();
  await see(page, 'Your position');
});

journey(
  'whoever has withdrawn their consent is told so, and can still sell',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'consent-revoked') },
  async (phone) => {
    const { page } = phone;
    await phone.open('InvestmentsStack');
    await press(page, 'Buy or sell Marigold Harbour Bank');
    await expect(button(page, 'Buy')).toBeDisabled();
    await button(page, 'Sell').click();
    await see(page, 'Review order');

    await phone.open('InvestmentsStockDetail', { ric: '00005.HK' });
    await see(page, 'You’ve withdrawn your consent');
    await expect(button(page, 'Buy')).toBeDisabled();
    await expect(button(page, 'Sell')).toBeEnabled();
  },
);

journey(
  'a crypto ETF says what keeps a customer from it, and an email address can be verified at once',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'lives-abroad') },
  async (phone) => {
    const { page, bank, practice } = phone;
    const customer = bank.state.customers[CAST.ada.id];
    assert.ok(customer?.residentialAddress);
    const buy = async () => {
      await phone.open('InvestmentsStockDetail', { ric: '03008.HK' });
      await button(page, 'Buy').click();
    };
    customer.emailVerified = false;
    await buy();
    await see(page, 'only for customers who live in Hong Kong');
    await press(page, 'OK');

    customer.residentialAddress.countryCodeISO2 = 'HK';
    await buy();
    await see(page, 'You need a verified email address to trade this product');
    await press(page, 'Not now');
    await button(page, 'Buy').waitFor();

    // The bank lifts the block a little later than it verifies the address.
    await practice.addFault({ kind: 'slow', operation: 'InvestorEmail', ms: 2000 });
    await button(page, 'Buy').click();
    await expect.poll(() => practice.faults()).toEqual([]);
    customer.emailVerified = true;
    await see(page, 'Your email address is verified');
  },
);

journey(
  'new terms come before investing, until the customer has agreed to them',
  { customer: 'ada', prepare: ({ practice }) => practice.scenario('ada', 'new-terms') },
  async ({ page }) => {
    const openHub = async () => (await findInvestingEntrance(page)).click();
    await openHub();
    await see(page, 'Read to the end to continue');
    await page.getByRole('button', { name: 'Close', exact: true }).filter({ visible: true }).click();
    await openHub();
    await see(page, 'Read to the end to continue');
    await readAndPress(page, 'I agree');
    await press(page, 'Advance');
    await button(page, 'Back').click();
    await see(page, 'My portfolio');
    await expect(page.getByText('Read to the end to continue')).toBeHidden();
  },
);

journey('a link opens its page above the hub each time that it is followed', { customer: 'ada' }, async ({ page }) => {
  for (const _ of ['first', 'again']) {
    await page.evaluate(() => location.assign(`#link=${encodeURIComponent('kivbank://investments/ipos')}`));
    await see(page, 'Apply by');
    await see(page, 'Applied');
    await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).click();
    await see(page, 'My portfolio');
  }
});
