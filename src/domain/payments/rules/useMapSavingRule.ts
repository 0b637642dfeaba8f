/*
 * Adds a "Not enough money" pill to saving rules whose source account holds less than the amount
 * to be moved. The hook gathers the customer's accounts and `lacksMoney` compares; until the
 * customer is loaded the list is empty, so no rule is marked.
 */
import './texts';
import Decimal from 'decimal.js';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import type { RulePill } from './Rule';

type Sweep = { fromAccountId: string; currency: string; amount: number };
type Source = { id: string; currencyBalances: readonly { currencyCode: string; balance: number }[] };

/** False as long as the source's balance is not known. */
export function lacksMoney({ fromAccountId, currency, amount }: Sweep, accounts: readonly Source[]): boolean {
  const source = accounts.find(({ id }) => id === fromAccountId);
  const entry = getCurrencyBalance(currency, source?.currencyBalances);
  // Strictly less: a balance of 500 covers a rule of 500, 499.99 does not.
  return entry !== undefined && new Decimal(entry.balance).lessThan(amount);
}

export function useMapSavingRule() {
  const t = useTranslation();
  const { customer } = useDepositAccounts();
  const accounts = customer ? [customer.mainAccount, ...customer.subAccounts] : [];
  const pill = { text: t('accounts.savingRule.insufficientBalance.pill'), type: PillType.NEGATIVE };

  // An unmarked rule comes back as the same object, not a copy.
  const mapSavingRule = <SavingRule extends Sweep>(rule: SavingRule): SavingRule & { _pillProps?: RulePill } =>
    lacksMoney(rule, accounts) ? { ...rule, _pillProps: pill } : rule;

  return { mapSavingRule };
}
