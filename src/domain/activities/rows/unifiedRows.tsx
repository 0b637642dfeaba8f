/*
 * Draws the row of a unified transaction, a single record type that covers many transaction types.
 * The title comes from the category or the transaction type, and the amount and sign from
 * useAmountProps, which needs the list's filter and account type. Campaign rewards and transfers
 * between own accounts have rows of their own. The rest share one row, which makes sure that
 * outgoing money is negative.
 */
import '../records/texts';
import { use } from 'react';
import { ActivityMovement, TransactionType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { ActivityListContext } from '../list/ActivityListContext';
import type { RecordProps } from '../records/ActivityRecord';
import { isCreditAccount, useInvestmentOrAccountName } from '../records/accountNames';
import { getCategoryLabel } from '../records/activityCategories';
import { useNewFundsRewardTitle } from '../records/titles';
import { getCategoryTransactionIcon } from './ActivityIcon';
import { getInsuranceTitle } from './bankRows';
import { RecordRow } from './RecordRow';
import { useAmountProps } from './useAmountProps';

type Props = RecordProps<'ActivityUnifiedTransaction'>;

export function useUnifiedTitle({ transactionType, description, category, movement }: Props['data']): string {
  const t = useTranslation();
  // Insurance is decided by category before any transaction type is looked at, and its title
  // depends on the direction of the money.
  if (category === 'Insurance') return t(getInsuranceTitle(movement));
  if (transactionType === TransactionType.DebtReliefPlan)
    return t('transactions.activityList.LoCDisburstment.drp.title');
  if (transactionType === TransactionType.MasterCardTravelRewards)
    return t('transactions.activityList.travelRewards.title');
  // A remittance is named after its description. If that is missing or empty, the category's label
  // is used, as for the remaining types.
  return transactionType === TransactionType.ExpressRemit && description
    ? t('transactions.activityList.remit.title', { name: description })
    : getCategoryLabel(t, category);
}

export function UnifiedTransactionListItem({ data }: Props) {
  const { filter, accountType } = use(ActivityListContext);
  const title = useUnifiedTitle(data);
  // The filter and account type are spread last, so the list's values win over fields of the same
  // name in the record.
  const { amount, showAmountSign, forcedDecimalPlaces } = useAmountProps({ ...data, filter, accountType });
  const isOnCredit = isCreditAccount(data.account);
  // The early returns stay below the hooks above, since React needs those to run on each render. A
  // transfer on a credit account doesn't branch off and uses the shared row.
  if (data.transactionType === TransactionType.NewFundCampaignReward) return <NewFundsRewardListItem data={data} />;
  if (data.transactionType === TransactionType.OwnAccountTransfer && !isOnCredit) {
    return <NewFundsOwnAccountTransferListItem data={data} />;
  }

  // The rules leave some amounts as recorded, without a sign. Money that went out must not look like money in.
  const isOutgoing = data.movement === ActivityMovement.Debit && !isOnCredit;
  // A remittance of 50 comes back as 50 and becomes -50 here. Math.abs keeps an amount that is
  // already -50 from turning positive. Credit accounts are left alone because useAmountProps has
  // its own rules for them.
  return (
    <RecordRow
      data={data}
      title={title}
      rightProps={{ amount: isOutgoing ? -Math.abs(amount) : amount, showAmountSign, forcedDecimalPlaces }}
    />
  );
}

function NewFundsOwnAccountTransferListItem({ data }: Props) {
  const t = useTranslation();
  // Either account may have no name to show, and the title needs both, so each falls back to the
  // 'not applicable' text.
  const a = useInvestmentOrAccountName(data.currencyCode, data.fromAccount) ?? t('common.notApplicable');
  const b = useInvestmentOrAccountName(data.currencyCode, data.account) ?? t('common.notApplicable');
  return (
    <RecordRow
      data={data}
      title={t('accounts.newFunds.activityListItem.ownTransfer.label', { a, b })}
      rightProps={{ amount: data.amount, showAmountSign: 'never', showAmountColor: false }}
    />
  );
}

function NewFundsRewardListItem({ data }: Props) {
  // The rule for this reward sets signType and not showAmountSign, so the sign is read from there.
  // The list's filter isn't passed, so the listed account has no influence.
  const { amount, signType, forcedDecimalPlaces } = useAmountProps(data);
  return (
    <RecordRow
      data={data}
      icon={getCategoryTransactionIcon('Interest')}
      title={useNewFundsRewardTitle(data.currencyCode)}
      rightProps={{ amount, showAmountSign: signType, forcedDecimalPlaces }}
    />
  );
}
