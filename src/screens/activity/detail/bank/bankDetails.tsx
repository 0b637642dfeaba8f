/*
 * Provides the detail views for plain bank records: fees, manual transfers, closed loans, unified
 * transactions and the default. Most of them hand the record to SimpleDetail with a title, status
 * or rows of their own. The unified view first looks at the transaction type and may pass the
 * record on to a more specific component.
 */
import { TransactionType } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import {
  getIconProps,
  getUnsignedAmount,
  translateIfAny,
  useCommonActivityData,
} from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { getReferenceRow } from '#/domain/activities/detail/infoRows';
import { useGetFeeTransactionStatusDescription } from '#/domain/activities/detail/statusDescriptions';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useLoCTransactionClosedTitle } from '#/domain/activities/records/loanTitles';
import { useGetFeeTransactionTitle, useGetManualTransferTransactionTitle } from '#/domain/activities/records/titles';
import { useUnifiedTitle } from '#/domain/activities/rows/unifiedRows';
import { getManualTransferStatusDescription } from '#/domain/activities/statuses/transferStatuses';
import { RelatedActivityById } from '../ActivityRelatedActivity';
import { TransferTitle } from '../ownMoney/InternalTransferDetail';
import { RemitTransactionDetail } from '../remit/RemitTransactionDetail';
import { NewFundsRewardDetail } from './earningDetails';
import { getUnifiedModelInfoRows } from './getUnifiedModelInfoRows';
import { SimpleDetail } from './SimpleDetail';

/**
 * Needs nothing beyond the common data, which is why it can serve a record of any kind.
 */
export function DefaultTransactionDetail({ data }: RecordProps) {
  return <ActivityView activityData={useCommonActivityData(data)} />;
}

/**
 * The related activity is loaded separately below the fee's own data, and nothing is drawn there
 * if the fee has no related id.
 */
export function FeeTransactionDetail({ data }: RecordProps<'ActivityFeeTransaction'>) {
  const getTitle = useGetFeeTransactionTitle();
  const getStatusDescription = useGetFeeTransactionStatusDescription();
  return (
    <SimpleDetail
      data={data}
      headerTitle={getTitle(data.activityFeeType, data.activityFeeOrigin)}
      statusDescription={getStatusDescription('fee', data.status)}
    >
      <RelatedActivityById activityId={data.relatedActivityId} />
    </SimpleDetail>
  );
}

/**
 * The status lookup gives a text key rather than a finished text, so translateIfAny turns it into
 * words. The reference row follows the account row that SimpleDetail puts first.
 */
export function ManualTransferDetail({ data }: RecordProps<'ActivityManualTransfer'>) {
  const t = useTranslation();
  const getTitle = useGetManualTransferTransactionTitle();
  return (
    <SimpleDetail
      data={data}
      headerTitle={getTitle(data)}
      statusDescription={translateIfAny(t, getManualTransferStatusDescription(data.status))}
      rows={[getReferenceRow(t, data.referenceNumber)]}
    />
  );
}

/**
 * The title comes from a hook called inside the JSX. That is allowed because it runs on every
 * render, so it must not be moved behind a condition.
 */
export function ClosedLoanDetail({ data }: RecordProps<'ActivityLoCEarlyRepaymentRemainingTransaction'>) {
  return (
    <SimpleDetail
      data={data}
      headerTitle={useLoCTransactionClosedTitle(data.loanName, data.loanType)}
      icon={getIconProps({ category: data.category, merchantLogoId: data.merchantLogo })}
    />
  );
}

export function UnifiedTransactionDetail({ data }: RecordProps<'ActivityUnifiedTransaction'>) {
  const t = useTranslation();
  // Computed before the returns below, although just the last one uses it, because hooks must run
  // in the same order on every render.
  const title = useUnifiedTitle(data);
  const { transactionType, currencyCode, fromAccount, toAccount } = data;

  if (transactionType === TransactionType.NewFundCampaignReward) return <NewFundsRewardDetail data={data} />;
  // The title already shows both accounts, so the empty infoRows removes the account row that
  // SimpleDetail would add. The amount props come from getUnsignedAmount, since the money stays
  // with the customer.
  if (transactionType === TransactionType.OwnAccountTransfer) {
    const ends = <TransferTitle currencyCode={currencyCode} fromAccount={fromAccount} toAccount={toAccount} />;
    return <SimpleDetail data={data} headerTitle={ends} amountComponentProps={getUnsignedAmount(data)} infoRows={[]} />;
  }
  if (transactionType === TransactionType.ExpressRemit) return <RemitTransactionDetail data={data} />;
  // Types not handled above end here, with the unified title and the model's own rows after the
  // account row.
  return <SimpleDetail data={data} headerTitle={title} rows={getUnifiedModelInfoRows(data, t)} />;
}
