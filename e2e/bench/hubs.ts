import type { Locator, Page } from 'playwright-core';
import { findBillsEntrance } from '../support/billsHub.ts';
import { button } from '../support/controls.ts';
import { drawer, openDrawer } from '../support/drawer.ts';
import { findExchangeEntrance } from '../support/exchangeHub.ts';
import { findTransferEntrance } from '../support/transferHub.ts';

export interface Hub {
  name: string;
  /** From the home screen to the control that opens the hub. */
  findEntrance(page: Page): Promise<Locator>;
  /** Of something that shows only when the hub has its data. */
  readyTestId: string;
}

const inDrawer = (name: string) => async (page: Page) => {
  await openDrawer(page);
  return drawer(page).getByRole('button', { name, exact: true });
};

/** One line for each hub. The back button leads from each to the home screen. */
export const HUBS: Hub[] = [
  { name: 'accounts', findEntrance: inDrawer('Accounts'), readyTestId: 'AccountBalance' },
  { name: 'card', findEntrance: inDrawer('Kiv card'), readyTestId: 'CardHubProducts' },
  { name: 'transfers', findEntrance: findTransferEntrance, readyTestId: 'HubPayees' },
  { name: 'bills', findEntrance: findBillsEntrance, readyTestId: 'SavedBills' },
  { name: 'currencies', findEntrance: findExchangeEntrance, readyTestId: 'FxTotalValue' },
];

export async function visit(page: Page, hub: Hub) {
  await (await hub.findEntrance(page)).click();
  await page.getByTestId(hub.readyTestId).waitFor();
  await button(page, /^(Back|Close)$/).click();
  await page.getByTestId(hub.readyTestId).waitFor({ state: 'detached' });
}
