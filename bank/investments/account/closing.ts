/*
 * Decides whether a customer's investment account is ready to close, and closes it. The checklist
 * gathers answers from the bank's domains and adds the cash balances; closing then changes state
 * without consulting that checklist, so a caller that cares must ask first.
 */
import { closeAccount } from '../../accounts/accounts.ts';
import { balanceOf, heldOn } from '../../activities/ledger.ts';
import type { Bank } from '../../frame/bank.ts';
import { settleDependents } from '../../offboarding/endings.ts';
import { forgetReadiness } from '../../trading/virtualAssets/readiness.ts';
import { findCashAccount } from '../cash/cashAccount.ts';
import { disableAll } from '../permissions/enabledProducts.ts';
import { ACCOUNT_CLOSED, endBuying } from '../permissions/endOfBuying.ts';
import type { InvestmentAccount } from '../signUp/investmentAccounts.ts';

declare module '../../frame/domain.ts' {
  interface Domain {
    /** What of this domain keeps a customer's investment account from closing. */
    readonly investmentsOf?: (bank: Bank, customerId: string) => { isInvested: boolean; hasOpenOrders: boolean };
  }
}

export function closingChecklistOf(bank: Bank, customerId: string) {
  const found = bank.domains.flatMap((domain) => domain.investmentsOf?.(bank, customerId) ?? []);
  const hasInvestments = found.some(({ isInvested }) => isInvested);
  const hasOpenOrders = found.some((domain) => domain.hasOpenOrders);
  const { id = '', currencies = [] } = findCashAccount(bank, customerId) ?? {};
  // The balance leaves out money on hold, so both are tested: 0 HKD free with 50 HKD held still
  // counts as cash. Without a cash account the list is empty and this is false.
  const hasCash = currencies.some((unit) => !balanceOf(bank, id, unit).isZero() || !heldOn(bank, id, unit).isZero());
  return {
    isReadyForOffboarding: !hasInvestments && !hasOpenOrders && !hasCash,
    hasInvestments,
    hasOpenOrders,
    hasCash,
  };
}

/** What has been enabled ends with the account, so that the next one begins with the questions again. */
export function closeInvestmentAccount(bank: Bank, account: InvestmentAccount) {
  account.status = 'CLOSED';
  disableAll(bank, account.customerId);
  forgetReadiness(bank, account.customerId);
  endBuying(bank, account, 'CLOSED');
  const cash = findCashAccount(bank, account.customerId);
  // Whatever depends on the cash account is settled before that account closes. A customer without
  // an open one skips both steps.
  if (cash) {
    settleDependents(bank, { kind: 'account', id: cash.id, customerId: cash.customerId, reason: ACCOUNT_CLOSED });
    closeAccount(bank, cash.id);
  }
  bank.publish(account.customerId, 'InvestmentAccountUpdatedEvent', {});
}
