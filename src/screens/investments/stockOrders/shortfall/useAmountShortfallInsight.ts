/*
 * Finds out whether an order lacks cash, which account could bring it and how much to move.
 * getAmountShortfall does the sums, needsExchange uses its result to see whether another currency
 * has to be sold, and the hook connects both amount and source to the transfer flow. Callers run
 * needsExchange first and pass its answer in as isFxFlowEnabled.
 */
import { Decimal } from 'decimal.js';
import { formatNumberToTwoDecimals } from '#/components/numbers/rounding';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { getCurrencyBalance } from '#/domain/accounts/data/accountBalances';
import { useTransferInvestmentCash } from '../../account/useTransferInvestmentCash';

type Balance = { currencyCode: string; balance: number; balanceHkdEquivalent: number | null };
type Source = { id: string; currencyBalances: readonly Balance[] };

/**
 * The order matters: the main account is tried first, then the sub-accounts as they are listed.
 */
export type ShortfallAccounts = { mainAccount: Source; subAccounts: readonly Source[] };

type Shortfall = {
  totalEstimatedCost?: number | null;
  totalAvailableBalanceToBuy: number;
  /** The safety margin, as a fraction of the cost. */
  bufferRate: number;
  accounts: ShortfallAccounts;
  currencyCode: CurrencyCode;
  isFxFlowEnabled?: boolean;
};

/** Which account could bring the missing cash, and how much of it. */
export function getAmountShortfall({
  totalEstimatedCost,
  totalAvailableBalanceToBuy,
  bufferRate,
  accounts: { mainAccount, subAccounts },
  currencyCode,
  isFxFlowEnabled = false,
}: Shortfall) {
  const cost = new Decimal(totalEstimatedCost ?? 0);
  // The bare shortfall decides whether an account qualifies; the buffered one below decides how
  // much is asked for. For a cost of 200, 150 at hand and a rate of 0.1 they are 50 and 70.
  const shortfall = cost.minus(totalAvailableBalanceToBuy);
  const buffered = formatNumberToTwoDecimals(cost.times(1 + bufferRate).minus(totalAvailableBalanceToBuy));

  // An account without the wanted currency counts as having 0 of it.
  const balanceOf = (account: Source) => getCurrencyBalance(currencyCode, account.currencyBalances)?.balance ?? 0;
  // Empty accounts are ruled out explicitly, because a shortfall of zero or less would otherwise
  // match them.
  const source = [mainAccount, ...subAccounts].find(
    (account) => balanceOf(account) !== 0 && shortfall.lte(balanceOf(account)),
  );
  const available = source ? balanceOf(source) : 0;
  // An account that covers the bare shortfall but not the margin gives all it has: 60 when 70 is
  // wanted. An exchange asks for the full buffered sum, whatever the source has.
  const amountToTransfer = isFxFlowEnabled || available >= buffered ? buffered : available;

  return {
    source,
    amountToTransfer,
    isVisible: shortfall.gt(0) && !cost.isZero() && amountToTransfer !== 0,
  };
}

/** The lower end of the band in which the Hong Kong dollar is held. */
const HKD_PER_USD = 7.75;

/** Whether the cash can only be bought: no account covers it, but the main account does in another currency. */
export function needsExchange(shortfall: Shortfall): boolean {
  const { accounts, currencyCode: wanted, totalEstimatedCost, totalAvailableBalanceToBuy } = shortfall;
  const missing = Decimal.sub(totalEstimatedCost ?? 0, totalAvailableBalanceToBuy);
  // Balances in other currencies are compared by their worth in Hong Kong dollars, so the missing
  // sum is converted as well. A balance of unknown worth is given the benefit of the doubt.
  const missingInHkd = missing.times(wanted === 'HKD' ? 1 : HKD_PER_USD);
  return (
    !getAmountShortfall(shortfall).source &&
    accounts.mainAccount.currencyBalances.some(
      ({ currencyCode, balance, balanceHkdEquivalent: worth }) =>
        currencyCode !== wanted && balance > 0 && (worth === null || missingInHkd.lte(worth)),
    )
  );
}

/**
 * While no account qualifies, the preselected account is undefined; with an exchange that is the
 * normal case.
 */
export function useAmountShortfallInsight({ tmAccountId, ...shortfall }: Shortfall & { tmAccountId: string }) {
  const { currencyCode, isFxFlowEnabled } = shortfall;
  const { source, amountToTransfer, isVisible } = getAmountShortfall(shortfall);
  const { moveToInvestmentCashAccount } = useTransferInvestmentCash({
    currencyCode,
    tmAccountId,
    preselectedAccount: source,
    amount: amountToTransfer,
    isFxFlowEnabled,
    skipFxSuccessScreen: true,
  });
  return { isVisible, amountToTransfer, moveToInvestmentCashAccount };
}
