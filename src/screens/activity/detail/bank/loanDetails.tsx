import '#/domain/activities/records/loanTexts';
import { type ActivityLoanType, ActivityMovement } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { PillType } from '#/designKit/pill/Pill';
import { getIconProps, getUnsignedAmount } from '#/domain/activities/detail/ActivityData';
import { useGetLoCInstalmentChargingTransactionStatusDescription } from '#/domain/activities/detail/statusDescriptions';
import type { ActivityOf, RecordProps } from '#/domain/activities/records/ActivityRecord';
import {
  useLoCDisbursementTransactionTitle,
  useLoCInstalmentChargingTransactionTitle,
  useLoCTransactionClosedTitle,
} from '#/domain/activities/records/loanTitles';
import { SimpleDetail } from './SimpleDetail';

/** A personal loan's record has no type. */
function ViewLoanButton({ loanId, loanType }: { loanId: string; loanType: ActivityLoanType | null }) {
  const t = useTranslation();
  const open = () =>
    loanType
      ? NavigationService.navigateWithParams(Routes.LoanApplicationScreen, { locId: loanId })
      : NavigationService.navigateWithParams(Routes.PersonalLoanDetailsScreen, { loanId });
  return <Button type="secondary" mx="L" mt="M" label={t('transactions.activityDetail.loan.view')} onPress={open} />;
}

export function LoanDisbursementDetail({ data }: RecordProps<'ActivityLoCDisbursementTransaction'>) {
  const title = useLoCDisbursementTransactionTitle(data.loanName, data.loanType);
  // What a split takes off the credit line neither comes in nor goes out.
  const isOwnMoney = data.movement === ActivityMovement.OwnAccountTransfer;
  return (
    <SimpleDetail
      data={data}
      headerTitle={title}
      {...(isOwnMoney && { amountComponentProps: getUnsignedAmount(data) })}
    >
      <ViewLoanButton {...data} />
    </SimpleDetail>
  );
}

export function LoanInstalmentDetail({ data }: RecordProps<'ActivityLoCInstalmentChargingTransaction'>) {
  const t = useTranslation();
  const describeStatus = useGetLoCInstalmentChargingTransactionStatusDescription();
  const { instalmentNumber, totalNumberOfInstalments } = data;
  const text = t('transactions.activityList.loCInstalmentCharging.progress', {
    instalmentNumber,
    totalNumberOfInstalments,
  });
  return (
    <SimpleDetail
      data={data}
      headerTitle={useLoCInstalmentChargingTransactionTitle(data.loanName, data.loanType)}
      icon={getIconProps({ category: data.category, merchantLogoId: data.merchantLogo })}
      statusDescription={data.loanType ? describeStatus(data.status) : undefined}
      pill={{ text, type: PillType.POSITIVE }}
    >
      <ViewLoanButton {...data} />
    </SimpleDetail>
  );
}

export function LoanRemainderDetail({
  data,
}: {
  data: ActivityOf<'ActivityLoCDelinquencyRemainingTransaction' | 'ActivityLoCManualWriteOffRemainingTransaction'>;
}) {
  return <SimpleDetail data={data} headerTitle={useLoCTransactionClosedTitle(data.loanName, data.loanType)} />;
}
