import type { Page } from 'playwright-core';

/** From the home screen, where the investments stand among the customer's accounts. */
export const findInvestingEntrance = async (page: Page) => page.getByRole('button', { name: /^Investments/ });
