import { openAccount } from '../../accounts/accounts.ts';
import type { Wording } from '../../content/DomainContent.ts';
import type { Bank } from '../../frame/bank.ts';
import type { InvestmentRejectionReason } from '../../frame/schema.generated.ts';
import { notify } from '../../notifications/notify.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import { firstOf, REJECTIONS, reasonsAgainst } from './applicants.ts';
import type { InvestmentAccount } from './investmentAccounts.ts';

declare module '../../notifications/notify.ts' {
  interface NotificationData {
    INVEST_ACCOUNT_UPDATED: Record<string, never>;
  }
}

/** Has the app read the account again, and the customer hear of it. */
export function tellOfAccount(bank: Bank, { customerId }: InvestmentAccount, title: Wording, body: Wording): void {
  bank.publish(customerId, 'InvestmentAccountUpdatedEvent', {});
  notify(bank, customerId, 'INVEST_ACCOUNT_UPDATED', { title, body, data: {} });
}

/** The account can trade from now on. */
export function approveInvestmentAccount(bank: Bank, account: InvestmentAccount): void {
  account.status = 'ACTIVE';
  if (!findCashAccount(bank, account.customerId))
    // Funds and virtual assets are bought in US dollars, too, whatever the stocks.
    openAccount(bank, account.customerId, ['HKD', 'USD'], { kind: 'investmentCash' });
  tellOfAccount(
    bank,
    account,
    { en: 'Your investment account is open', zh: '你的投資戶口已開立' },
    { en: 'Add money to it, and you can start investing.', zh: '存入款項後，即可開始投資。' },
  );
}

export function rejectInvestmentAccount(
  bank: Bank,
  account: InvestmentAccount,
  reason: InvestmentRejectionReason,
): void {
  Object.assign(account, { status: 'REJECTED', rejectionReason: reason });
  const { en, zh } = REJECTIONS[reason];
  tellOfAccount(
    bank,
    account,
    { en: 'We couldn’t open your investment account', zh: '你的投資戶口申請未獲批核' },
    { en: `${en} Your other accounts stay as they are.`, zh: `${zh}你的其他戶口不受影響。` },
  );
}

/** Once all papers are there. What the customer has told the bank since they applied counts, too. */
export function decideApplication(bank: Bank, account: InvestmentAccount): void {
  const customer = bank.state.customers[account.customerId];
  const reason = customer && firstOf(reasonsAgainst(bank, customer));
  if (reason) rejectInvestmentAccount(bank, account, reason);
  else approveInvestmentAccount(bank, account);
}
