import type { MainAccountSummaryFragment } from '#/domain/accounts/accounts.generated';
import type { CreditAccountSummaryFragment } from '#/domain/credit/credit.generated';

type LinkedAccountSummary = { availableBalance: number; creditSpent: number; currency: string };

export function parseLinkedAccount(
  account: MainAccountSummaryFragment | CreditAccountSummaryFragment,
): LinkedAccountSummary {
  if (account.__typename === 'MainAccount') {
    const hkd = account.currencyBalances.find(({ currencyCode }) => currencyCode === 'HKD');
    return { availableBalance: hkd?.balance ?? 0, creditSpent: 0, currency: 'HKD' };
  }
  if (account.__typename === 'CreditAccount') {
    const { availableBalance, creditSpentBalance } = account.balances;
    return {
      availableBalance: availableBalance.amount,
      creditSpent: Math.min(creditSpentBalance.amount, 0),
      currency: creditSpentBalance.currency,
    };
  }
  throw new Error('Account type is not existing');
}
