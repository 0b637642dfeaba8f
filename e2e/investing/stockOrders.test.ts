import { expect } from 'playwright/test';
import type { Page } from 'playwright-core';
import { button, see } from '../support/controls.ts';
import { journey, type Phone } from '../support/phone.ts';

const open = (phone: Phone, ric: string, tradeDirection: 'BUY' | 'SELL') =>
  phone.open('InvestmentsTradeScreen', { ric, tradeDirection });

const size = (page: Page) => page.getByRole('textbox', { name: /Number of shares/ });

async function cash({ practice }: Phone) {
  const { investment } = await practice.investments('ada');
  return investment;
}

journey(
  'Ada buys at market and at a limit, once each, whatever becomes of the answer',
  { customer: 'ada', clock: true, expectedErrors: /ERR_|TIMEOUT|Failed to|[Nn]etwork/ },
  async (phone) => {
    const { page, practice } = phone;
    const start = await cash(phone);

    await open(phone, '00066.HK', 'BUY');
    await size(page).fill('250');
    await see(page, 'Check the quantity');
    await expect(button(page, 'Review order')).toBeDisabled();

    await size(page).fill('500');
    await see(page, '13,605.73');
    await practice.addFault({ kind: 'lost', operation: 'ConfirmInvestmentOrder' });
    await button(page, 'Review order').click();
    await see(page, 'Stamp duty');
    await button(page, 'Confirm').dblclick();
    await phone.passTimeUntil(page.getByText('Your order is with the market'));

    await practice.advanceClock({ seconds: 5 });
    const after = await cash(phone);
    expect(after.holdings['00066.HK']).toBe('500');
    expect((Number(start.HKD) - Number(after.HKD)).toFixed(2)).toBe('13605.73');
    await button(page, 'Got it').click();

    await open(phone, 'HRTH.N', 'BUY');
    await button(page, 'Limit').click();
  },
);
