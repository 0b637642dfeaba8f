import type { Locator, Page } from '@playwright/test';
import { button } from '../support/controls.ts';
import { drawer, openDrawer } from '../support/drawer.ts';
import {
  findBillsEntrance,
  findBorrowingEntrance,
  findExchangeEntrance,
  findInsuranceEntrance,
  findInvestingEntrance,
  findRemitEntrance,
  findTransferEntrance,
} from '../support/hubs.ts';

export interface Hub {
  name: string;
  /** From the home screen to the control that opens the hub. */
  findEntrance(page: Page): Promise<Locator>;
  /** Of something that shows only when the hub has its data. */
  readyTestId: string;
  /** For a hub that is opened from another: that one's `readyTestId`. */
  parentTestId?: string;
  /** Its back button leads to that menu. */
  isInMoreMenu?: boolean;
}

const inDrawer = (name: string) => async (page: Page) => {
  await openDrawer(page);
  return drawer(page).getByRole('button', { name, exact: true });
};

const findRewardsEntrance = async (page: Page) => button(page, /^What’s new/);

async function findCreditEntrance(page: Page) {
  await button(page, 'More').click();
  return button(page, 'Kiv Credit');
}

/** One line for each hub. The back button leads from each to the home screen. */
export const HUBS: Hub[] = [
  { name: 'accounts', findEntrance: inDrawer('Accounts'), readyTestId: 'AccountBalance' },
  { name: 'card', findEntrance: inDrawer('Kiv card'), readyTestId: 'CardHubProducts' },
  { name: 'transfers', findEntrance: findTransferEntrance, readyTestId: 'HubPayees' },
  { name: 'bills', findEntrance: findBillsEntrance, readyTestId: 'SavedBills' },
  { name: 'currencies', findEntrance: findExchangeEntrance, readyTestId: 'FxTotalValue' },
  { name: 'investing', findEntrance: findInvestingEntrance, readyTestId: 'InvestmentPortfolio' },
  { name: 'remittance', findEntrance: findRemitEntrance, readyTestId: 'RemitRecipients', parentTestId: 'HubPayees' },
  { name: 'rewards', findEntrance: findRewardsEntrance, readyTestId: 'RewardBalances' },
  { name: 'borrowing', findEntrance: findBorrowingEntrance, readyTestId: 'LoanProducts', isInMoreMenu: true },
  { name: 'insurance', findEntrance: findInsuranceEntrance, readyTestId: 'InsuranceHubStanding', isInMoreMenu: true },
  { name: 'credit', findEntrance: findCreditEntrance, readyTestId: 'CreditBalances', isInMoreMenu: true },
];

/** From the home screen into a hub and back. */
export async function visit(page: Page, hub: Hub, look?: () => Promise<void>) {
  await (await hub.findEntrance(page)).click();
  await page.getByTestId(hub.readyTestId).waitFor();
  await look?.();
  for (const testId of hub.parentTestId ? [hub.readyTestId, hub.parentTestId] : [hub.readyTestId]) {
    // The screen's own comes before those of the notices on it.
    await button(page, /^(Back|Close)$/)
      .first()
      .click();
    await page.getByTestId(testId).waitFor({ state: 'detached' });
  }
  if (hub.isInMoreMenu) await page.goBack();
}
