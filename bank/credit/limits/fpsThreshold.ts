import { sum } from '../../activities/ledger.ts';
import { keptPurchases } from '../../cards/keptPurchases.ts';
import { grouped } from '../../content/figures.ts';
import type { Bank } from '../../frame/bank.ts';
import type { DueWork } from '../../frame/domain.ts';
import { firstOfMonth, startOfDay } from '../../frame/time.ts';
import { announceCreditChange, type CreditAccount } from '../creditAccounts.ts';

const TARGET_SPEND = 3000;

const figure = grouped(TARGET_SPEND);
export const fpsThresholdTexts = {
  'lending.fpsTransfer.unlockTransferThreshold.amount.number': { en: figure, zh: figure },
};

export function fpsThresholdOf(bank: Bank, account: CreditAccount) {
  if (!account.isFpsThresholdLocked) return undefined;
  const from = startOfDay(firstOfMonth(bank.clock.today()));
  const purchases = keptPurchases(bank, account.customerId, { from }).filter(
    ({ purchase }) => purchase.fromAccountId === account.id,
  );
  return {
    targetSpend: TARGET_SPEND,
    spent: sum(purchases.map(({ kept }) => kept)),
    lastSpentAt: purchases.at(-1)?.purchase.timestamp,
  };
}

export function* dueUnlocks(bank: Bank): Iterable<DueWork> {
  for (const account of bank.state.creditAccounts) {
    const progress = fpsThresholdOf(bank, account);
    if (!progress?.lastSpentAt || progress.spent.lt(TARGET_SPEND)) continue;
    yield {
      at: progress.lastSpentAt,
      run() {
        account.isFpsThresholdLocked = false;
        announceCreditChange(bank, account.customerId);
      },
    };
  }
}
