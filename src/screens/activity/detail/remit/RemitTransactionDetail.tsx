import '#/domain/remit/texts';
import { useEffect, useEffectEvent } from 'react';
import { useBriefWait } from '#/components/hooks/useBriefWait';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { type ActivityButton, useCommonActivityData } from '#/domain/activities/detail/ActivityData';
import { ActivityView } from '#/domain/activities/detail/ActivityView';
import { useAccountRow } from '#/domain/activities/detail/infoRows';
import type { RecordProps } from '#/domain/activities/records/ActivityRecord';
import { useUnifiedTitle } from '#/domain/activities/rows/unifiedRows';
import { getRemitTransferStatusDescription } from '#/domain/activities/statuses/transferStatuses';
import { useEnterRemitFlowValidation } from '#/domain/remit/gate/useEnterRemitFlowValidation';
import { getProgressSteps, StepStatus } from '#/domain/remit/progress/progressSteps';
import { useRemittance, useRemittanceRows } from '#/domain/remit/progress/useRemittance';
import { getUnifiedModelInfoRows } from '../bank/getUnifiedModelInfoRows';
import { RemitVerticalProgress } from './RemitVerticalProgress';

export function RemitTransactionDetail({ data }: RecordProps<'ActivityUnifiedTransaction'>) {
  const t = useTranslation();
  const common = useCommonActivityData(data);
  const accountRow = useAccountRow(data);
  const { data: remittance, hasError, refetch } = useRemittance(data.id);
  const rows = useRemittanceRows(remittance);
  // The progress and the buttons stand above them all.
  const areRowsAwaited = useBriefWait(!remittance && !hasError);
  const gate = useEnterRemitFlowValidation({
    toAccountId: remittance?.recipientId ?? undefined,
    buyCurrency: remittance?.targetCurrency,
    // The rate has moved since, and the amount that the customer named is the one that counts.
    ...(remittance?.isTargetNamed ? { targetAmount: remittance.targetAmount } : { amount: remittance?.sourceAmount }),
    sellCurrency: remittance?.sourceCurrency,
  });

  const followStatus = useEffectEvent((status: ActivityStatus) => {
    if (remittance && remittance.status !== status) void refetch();
  });
  useEffect(() => followStatus(data.status), [data.status]);

  const steps = remittance ? getProgressSteps(remittance.history, remittance.estimatedDelivery) : [];
  // One that is still on its way must not look as if it needed sending again.
  const isUnderWay = steps.some(({ status }) => status === StepStatus.Active);
  const sendAgain: ActivityButton = {
    label: t('remit.progress.sendAgain'),
    icon: 'Remit',
    isLoading: gate.isLoading,
    onPress: () => gate.enterRemitFlow(),
  };
  const receipt: ActivityButton = {
    label: t('remit.receipt.title'),
    icon: 'statement',
    onPress: () => NavigationService.navigateWithParams(Routes.RemitReceipt, { id: data.id }),
  };

  const activityData = {
    ...common,
    headerTitle: useUnifiedTitle(data),
    statusDescription: t(getRemitTransferStatusDescription(data.status)),
    failureReason: areRowsAwaited ? undefined : common.failureReason,
    infoHeader: steps.length > 0 && <RemitVerticalProgress steps={steps} />,
    infoRows: areRowsAwaited ? [] : [...rows, [accountRow, ...getUnifiedModelInfoRows(data, t)]],
  };
  return (
    <>
      <ActivityView
        activityData={activityData}
        buttons={[
          remittance?.recipientId && !isUnderWay ? sendAgain : undefined,
          remittance?.status === ActivityStatus.Completed ? receipt : undefined,
        ]}
      >
        {hasError && <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />}
      </ActivityView>
      {gate.modals}
    </>
  );
}
