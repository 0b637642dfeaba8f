/*
 * Builds the rows for fees, manual transfers, insurance and the remainder of an early loan
 * repayment, along with a plain row titled by category. Each component works out a title,
 * sometimes an icon, and leaves amount, time and status to RecordRow. The first import binds no
 * name and is there for its effect, so it must not be dropped as unused.
 */
import '../records/texts';
import { ActivityMovement, ManualTransferReason } from '#/core/graphql/schema.generated';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ActivityOf, RecordProps } from '../records/ActivityRecord';
import { getCategoryLabel } from '../records/activityCategories';
import { useLoCTransactionClosedTitle } from '../records/loanTitles';
import { useGetFeeTransactionTitle, useGetManualTransferTransactionTitle } from '../records/titles';
import { ActivityIcon, getCategoryTransactionIcon } from './ActivityIcon';
import { RecordRow } from './RecordRow';

/**
 * Accepts a record of any kind, as its title needs no more than the category.
 */
export function DefaultListItem({ data }: RecordProps) {
  const t = useTranslation();
  return <RecordRow data={data} title={getCategoryLabel(t, data.category)} />;
}

export function FeeTransactionListItem({ data }: RecordProps<'ActivityFeeTransaction'>) {
  const getFeeTransactionTitle = useGetFeeTransactionTitle();
  return <RecordRow data={data} title={getFeeTransactionTitle(data.activityFeeType, data.activityFeeOrigin)} />;
}

/**
 * Both right-hand keys override what RecordRow derives from the status, so the row shows no status
 * label and is not disabled, even for a failed transfer.
 */
export function ManualTransferListItem({ data }: RecordProps<'ActivityManualTransfer'>) {
  const getTitle = useGetManualTransferTransactionTitle();
  return (
    <RecordRow
      data={data}
      icon={getManualTransferIcon(data)}
      title={getTitle(data)}
      rightProps={{ status: undefined, isDisabled: false }}
    />
  );
}

/**
 * A cash machine transfer gets the 'ATM' icon in place of its category's. Being a const, this
 * exists once the module has loaded, which is early enough because it is called during rendering.
 */
const getManualTransferIcon = ({ manualTransferReason, category }: ActivityOf<'ActivityManualTransfer'>) =>
  getCategoryTransactionIcon(manualTransferReason === ManualTransferReason.AtmTransaction ? 'ATM' : category);

/**
 * Returns a text key and leaves translation to the caller. Credit means a rebate, Debit the
 * ordinary insurance title, and any other movement, undefined included, the general default title.
 */
export function getInsuranceTitle(movement: ActivityMovement | undefined): TextKey {
  if (movement === ActivityMovement.Credit) return 'transactions.activityList.insurance.rebate.title';
  return movement === ActivityMovement.Debit
    ? 'transactions.activityList.insurance.title'
    : 'transactions.activityDetail.general.defaultTitle';
}

export function InsuranceListItem({ data }: RecordProps<'ActivityInsurance'>) {
  const t = useTranslation();
  return <RecordRow data={data} title={t(getInsuranceTitle(data.movement))} />;
}

/**
 * The icon is passed explicitly because RecordRow's fallback knows the category but not the
 * merchant's logo.
 */
export function ActivityLoCEarlyRepaymentRemainingTransactionListItem({
  data,
}: RecordProps<'ActivityLoCEarlyRepaymentRemainingTransaction'>) {
  const title = useLoCTransactionClosedTitle(data.loanName, data.loanType);
  return (
    <RecordRow
      data={data}
      title={title}
      icon={<ActivityIcon categoryId={data.category} merchantLogoId={data.merchantLogo} />}
    />
  );
}
