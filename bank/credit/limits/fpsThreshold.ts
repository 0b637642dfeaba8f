import { sum } from '../../activities/ledger.ts';
import { keptPurchases } from '../../cards/keptPurchases.ts';
import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { addMonths, firstOfMonth, startOfDay } from '../../frame/time.ts';
import { announceCreditChange, type CreditAccount, creditAccountsOf } from '../creditAccounts.ts';

export const TARGET_SPEND = 3000;

const figure = grouped(TARGET_SPEND);
export const fpsThresholdTexts = {
  'lending.fpsTransfer.unlockTransferThreshold.amount.number': { en: figure, zh: figure },
};

/** What was bought in a month counts there, also if it settles in the next, or was paid by an earlier line. */
function spendingIn(bank: Bank, { customerId }: CreditAccount, month: string) {
  const lines = new Set(creditAccountsOf(bank, customerId).map(({ id }) => id));
  const period = { from: startOfDay(month), until: startOfDay(addMonths(month, 1)) };
  const purchases = keptPurchases(bank, customerId, period).filter(({ purchase }) => lines.has(purchase.fromAccountId));
  const settledAt = purchases.map(({ purchase }) => purchase.settledAt ?? purchase.timestamp).sort();
  return { spent: sum(purchases.map(({ kept }) => kept)), lastSettledAt: settledAt.at(-1) };
}

export function fpsThresholdOf(bank: Bank, account: CreditAccount) {
  if (!account.isFpsThresholdLocked) return undefined;
  const { spent } = spendingIn(bank, account, firstOfMonth(bank.clock.today()));
  return { targetSpend: TARGET_SPEND, spent };
}

export function* dueUnlocks(bank: Bank): Iterable<DueWork> {
  const month = firstOfMonth(bank.clock.today());
  const locked = bank.state.creditAccounts.filter(({ isFpsThresholdLocked }) => isFpsThresholdLocked);
  for (const account of locked) {
    const months = [addMonths(month, -1), month].map((each) => spendingIn(bank, account, each));
    const reached = months.find(({ spent }) => spent.gte(TARGET_SPEND));
    if (!reached?.lastSettledAt) continue;
    yield {
      at: reached.lastSettledAt,
      run() {
        account.isFpsThresholdLocked = false;
        announceCreditChange(bank, account.customerId);
      },
    };
  }
}
