import { mainAccountOf } from '../../accounts/accounts.ts';
import { CAST } from '../../customer/cast.ts';
import type { Domain } from '../../frame/domain.ts';
import { balanceOf } from '../ledger.ts';
import { writeOlderPurchases, writeRecentPurchases } from './cardHistory.ts';
import { type Diary, openDiary } from './Diary.ts';
import { writeOlderPayments, writeRecentPayments } from './paymentHistory.ts';
import { writeRewards, writeSavings } from './savingHistory.ts';

/** One payment from the employer covers what the chapters spend, so balances and new funds stay as they were seeded. */
function writeCovered(diary: Diary, daysAgo: number, message: string, chapters: ((diary: Diary) => void)[]) {
  const { bank, main, into } = diary;
  const before = main.currencies.map((unit) => ({ unit, balance: balanceOf(bank, main.id, unit) }));
  for (const write of chapters) write(diary);

  for (const { unit, balance } of before) {
    const spent = balance.minus(balanceOf(bank, main.id, unit));
    const payment = {
      __typename: 'ActivityFpsPaymentTransaction',
      counterPartyName: 'Paper Lantern Studio',
      message,
    } as const;
    if (spent.gt(0)) into(daysAgo, spent, 'Others', payment, { unit });
  }
}

/** What is out of the ordinary in Ada's months: records of many kinds, on top of the routine that the accounts seed. */
export const activityHistory: Domain = {
  name: 'activityHistory',
  seed(bank) {
    const diary = openDiary(bank, mainAccountOf(bank, CAST.ada.id));
    writeCovered(diary, 225, 'Project bonus', [writeOlderPurchases, writeOlderPayments, writeSavings, writeRewards]);
    writeCovered(diary, 15, 'Expenses claim', [writeRecentPurchases, writeRecentPayments]);
  },
};
