import './texts';
import { useEffect, useEffectEvent } from 'react';
import { ActivityStatus } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { getUnifiedModelInfoRows } from '#/screens/activity/detail/bank/getUnifiedModelInfoRows';
import { type ActivityButton, useCommonActivityData } from '#/screens/activity/detail/view/ActivityData';
import { ActivityView } from '#/screens/activity/detail/view/ActivityView';
import { useAccountRow } from '#/screens/activity/detail/view/infoRows';
import type { RecordProps } from '#/screens/activity/records/ActivityRecord';
import { useUnifiedTitle } from '#/screens/activity/rows/unifiedRows';
import { getRemitTransferStatusDescription } from '#/screens/activity/statuses/transferStatuses';
import { useEnterRemitFlowValidation } from '#/screens/remit/gate/useEnterRemitFlowValidation';
import { getProgressSteps, StepStatus } from './progressSteps';
import { RemitVerticalProgress } from './RemitVerticalProgress';
import { useRemittance, useRemittanceRows } from './useRemittance';

export function RemitTransactionDetail({ data }: RecordProps<'ActivityUnifiedTransaction'>) {
  const t = useTranslation();
  const common = useCommonActivityData(data);
  const accountRow = useAccountRow(data);
  const { data: remittance, hasError, refetch } = useRemittance(data.id);
  const rows = useRemittanceRows(remittance);
  const gate = useEnterRemitFlowValidation({
    toAccountId: remittance?.recipientId ?? undefined,
    buyCurrency: remittance?.targetCurrency,
    amount: remittance?.sourceAmount,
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
    infoHeader: steps.length > 0 && <RemitVerticalProgress steps={steps} />,
    infoRows: [...rows, [accountRow, ...getUnifiedModelInfoRows(data, t)]],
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
