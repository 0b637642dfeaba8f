/*
 * Decides how the amount of a unified record is shown: its value, sign, colour and decimals. The
 * rules run from the most specific to the most general, and the first that matches returns, so
 * their order is part of the result. Only the last rule looks at which account is listed.
 */
import type { Sign } from '#/components/amount/Amount';
import { AccountType, TransactionType } from '#/core/graphql/schema.generated';
import type { ActivityListFilter } from '../list/ActivityListFilter';
import { getListedAccountId } from '../list/ActivityListFilter';
import { isCreditAccount } from '../records/accountNames';

type Unified = {
  account: { __typename: string } | null;
  fromAccount: { id: string } | null;
  amount: number;
  transactionType: TransactionType;
  currencyCode: string;
  accountType?: AccountType;
  filter?: ActivityListFilter;
};

/**
 * The optional fields stay unset where a rule has no opinion, so a caller must cope with
 * undefined. One rule may set signType without showAmountSign.
 */
export type UnifiedAmountProps = {
  amount: number;
  isPositive: boolean;
  forcedDecimalPlaces?: number;
  showAmountSign?: Sign;
  signType?: Sign;
  showColor?: boolean;
};

function onCreditAccount({ amount, transactionType, accountType }: Unified): UnifiedAmountProps {
  // Comes before the account type, so a debt relief plan of 50 gives -50 even in a credit list,
  // where other types stay 50.
  if (transactionType === TransactionType.DebtReliefPlan) return { amount: -amount, isPositive: false };
  // Seen from a Casa list, 50 on a credit account becomes -50. Without an account type, the last
  // line keeps 50 but still asks for a minus sign.
  if (accountType === AccountType.Casa) return { amount: -amount, isPositive: false, showAmountSign: 'minus' };
  if (accountType === AccountType.Credit) return { amount, isPositive: true };
  return { amount, isPositive: true, showAmountSign: 'minus' };
}

/** The sign, colour and decimals of a unified record's amount. */
export function useAmountProps(unified: Unified): UnifiedAmountProps {
  const { amount, currencyCode, transactionType, account, fromAccount, filter } = unified;
  // These two currency codes are shown without decimals. They are tested first, so 50 ZEPHYR on a
  // credit account keeps its plus and isn't treated as credit.
  if (currencyCode === 'ZEPHYR' || currencyCode === 'LUMEN_POINTS') {
    const sign = currencyCode === 'ZEPHYR' ? 'plus' : 'all';
    return { amount, forcedDecimalPlaces: 0, isPositive: true, showAmountSign: sign, signType: sign, showColor: true };
  }
  if (transactionType === TransactionType.MasterCardTravelRewards) {
    return { amount, isPositive: true, showAmountSign: 'all', showColor: true };
  }
  if (isCreditAccount(account)) return onCreditAccount(unified);
  // The amount is returned as recorded, even though isPositive is false. A caller that wants a
  // minus has to add it.
  if (transactionType === TransactionType.ExpressRemit || transactionType === TransactionType.OwnAccountTransfer) {
    return { amount, isPositive: false };
  }
  if (transactionType === TransactionType.NewFundCampaignReward) return { amount, isPositive: true, signType: 'plus' };

  const accountId = getListedAccountId(filter);
  // With no single listed account this is false, so the amount keeps its recorded sign. The check
  // also stops a missing fromAccount from matching an undefined id.
  const isLeaving = accountId !== undefined && fromAccount?.id === accountId;
  return isLeaving ? { amount: -amount, isPositive: false } : { amount, isPositive: true };
}
