import { Decimal } from 'decimal.js';
import { printedMoney } from '../../documents/printed.ts';
import type { Bank } from '../../frame/bank.ts';
import { notify, takesMarketing } from '../../notifications/notify.ts';
import { type CreditAccount, maySpend, owedOn, roomOn } from '../creditAccounts.ts';
import { mayApplyForIncrease } from './increases.ts';

declare module '../creditAccounts.ts' {
  interface CreditAccount {
    wasNearLimit?: boolean;
  }
}

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    CREDIT_SPENT: Record<string, never>;
  }
}

const NEAR_LIMIT = '0.8';

/** Tells the customer once, and again only after they have been below the mark. */
export function warnNearLimit(bank: Bank, account: CreditAccount): void {
  const isNear = owedOn(bank, account).gte(Decimal.mul(account.creditLimit, NEAR_LIMIT));
  const isNews = isNear && !account.wasNearLimit;
  account.wasNearLimit = isNear;
  if (!isNews || !maySpend(account)) return;

  const left = printedMoney(roomOn(bank, account), 'HKD');
  const mayAsk = mayApplyForIncrease(bank, account) && takesMarketing(bank, account.customerId);
  notify(bank, account.customerId, mayAsk ? 'CREDIT_SPENT_CLI_ELIGIBLE' : 'CREDIT_SPENT', {
    title: { en: 'You’re close to your credit limit', zh: '你的信貸額即將用盡' },
    body: mayAsk
      ? { en: `${left} is left. You can ask for a higher limit.`, zh: `尚餘 ${left}。你可申請提升信貸額。` }
      : { en: `${left} is left to spend.`, zh: `尚餘 ${left} 可用。` },
    data: {},
  });
}
