/*
 * Draws the list rows for the LoC loan records: money paid out, instalments charged and the two
 * ways a loan closes. Each component takes its title from a hook in loanTitles, fed with the
 * loan's name and type, and hands the record to RecordRow. Payouts and instalments also work out
 * their own signed amount, while the closing rows pass no right-hand props.
 */
import '../records/loanTexts';
import { ActivityMovement, ActivityStatus } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PillType } from '#/designKit/pill/Pill';
import type { ActivityCommonFragment } from '../detail/activityDetail.generated';
import type { RecordProps } from '../records/ActivityRecord';
import {
  useLoCDisbursementTransactionTitle,
  useLoCInstalmentChargingTransactionTitle,
  useLoCTransactionClosedTitle,
} from '../records/loanTitles';
import { ActivityIcon } from './ActivityIcon';
import type { RightProps } from './ActivityListItemRightComponent';
import { RecordRow } from './RecordRow';

/** Money that stays among the customer's own accounts has neither sign nor colour. */
function getDisbursementAmount({ amount, movement }: ActivityCommonFragment): RightProps {
  // Math.abs drops a recorded minus, so -500 and 500 are both shown as a plain 500.
  if (movement === ActivityMovement.OwnAccountTransfer) {
    return { amount: Math.abs(amount), showAmountSign: 'never', showAmountColor: false };
  }
  // A credit of 200 stays 200 and any other movement of 200 becomes -200. Negating 0 yields -0 in
  // JavaScript, and the fallback turns that back into 0.
  return {
    amount: movement === ActivityMovement.Credit ? amount : -amount || 0,
    showAmountSign: 'all',
    showAmountColor: true,
  };
}

export function LoCDisbursementTransactionListItem({ data }: RecordProps<'ActivityLoCDisbursementTransaction'>) {
  const title = useLoCDisbursementTransactionTitle(data.loanName, data.loanType);
  return <RecordRow data={data} title={title} rightProps={getDisbursementAmount(data)} />;
}

export function LoCInstalmentChargingTransactionListItem({
  data,
}: RecordProps<'ActivityLoCInstalmentChargingTransaction'>) {
  const t = useTranslation();
  const { instalmentNumber, totalNumberOfInstalments } = data;
  const text = t('transactions.activityList.loCInstalmentCharging.progress', {
    instalmentNumber,
    totalNumberOfInstalments,
  });
  // The charge is negated, again with -0 turned into 0. The pill tells which instalment this is,
  // and a rejected charge is marked by disabling the amount, as the status is passed as undefined.
  return (
    <RecordRow
      data={data}
      title={useLoCInstalmentChargingTransactionTitle(data.loanName, data.loanType)}
      icon={<ActivityIcon categoryId={data.category} merchantLogoId={data.merchantLogo} />}
      rightProps={{
        amount: -data.amount || 0,
        showAmountSign: 'minus',
        showAmountColor: true,
        pill: { text, type: PillType.POSITIVE },
        status: undefined,
        isDisabled: data.status === ActivityStatus.Rejected,
      }}
    />
  );
}

export function LoCDelinquencyRemainingTransactionListItem({
  data,
}: RecordProps<'ActivityLoCDelinquencyRemainingTransaction'>) {
  return <RecordRow data={data} title={useLoCTransactionClosedTitle(data.loanName, data.loanType)} />;
}

/**
 * Shares its title hook with the delinquency row above, so the two read alike for the same loan.
 * Only this one passes an icon built from the category and merchant logo.
 */
export function LoCManualWriteOffRemainingTransactionListItem({
  data,
}: RecordProps<'ActivityLoCManualWriteOffRemainingTransaction'>) {
  return (
    <RecordRow
      data={data}
      title={useLoCTransactionClosedTitle(data.loanName, data.loanType)}
      icon={<ActivityIcon categoryId={data.category} merchantLogoId={data.merchantLogo} />}
    />
  );
}
