import { useState } from 'react';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { PayeeType, PaymentRailStatusColorCodeEnum } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useRefetchOnReturn } from '#/core/navigation/useRefetchOnReturn';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { type DepositCustomer, useDepositAccounts } from '#/domain/accounts/data/useDepositAccounts';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useGetCrossBorderBanks } from '#/domain/payments/payees/banks/usePaymentBanks';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { useGetPaymentRailStatusQuery } from '#/domain/payments/transfers/rail/rail.generated';
import { CrossBorderSteps } from '#/domain/remit/crossBorder/CrossBorderSteps';
import { jumpToStep, resetFlow, selectCrossBorder, setData } from '#/domain/remit/crossBorder/crossBorderSlice';
import { facadeCrossBorderBankToMixedBank } from '#/domain/remit/crossBorder/mainland';
import { openExceededLimits } from '#/domain/remit/gate/remitLimits';
import { SetTransferLimit } from '../../gate/SetTransferLimit';
import { CrossBorderFpsView } from './CrossBorderFpsView';

export function CrossBorderFpsFlowScreen({ route }: ScreenProps<'CrossBorderFpsFlowScreen'>) {
  const { syncStep, syncData, fpsStatusColor: knownColor } = route.params;
  const dispatch = useTypedDispatch();
  const { currentStep } = useTypedSelector(selectCrossBorder);
  const accounts = useDepositAccounts();
  const banks = useGetCrossBorderBanks();
  const payees = useGetSavedPayees(PayeeType.CrossBorderPayment);
  const rail = useQueryState(
    useGetPaymentRailStatusQuery({ fetchPolicy: 'network-only' }),
    (data) => data.paymentRailStatus,
  );
  const limits = useTransactionLimits();
  useRefetchOnReturn(limits.refetch);

  const isOwn = useOwnFlow('crossBorder', resetFlow, () => {
    for (const { key, value } of syncData ?? []) dispatch(setData(key, value));
    const isPhone =
      syncStep === CrossBorderSteps.CHOOSE_PAYEE_PHONE || syncData?.some(({ key }) => key === 'proxyLookupId');
    dispatch(setData('crossBorderType', isPhone ? 'PHONE' : 'BANK'));
    dispatch(jumpToStep(syncStep));
  });

  const { customer } = accounts;
  const { transactionLimits } = limits;
  const hasFailed = accounts.hasError || banks.error || payees.error || rail.hasError || limits.hasError;
  const isRead =
    !hasFailed && !banks.loading && !payees.loading && customer && payees.data && rail.data && transactionLimits;
  // A later refresh, as after the payment, must not take the flow off the screen.
  const [firstRead, setFirstRead] = useState<DepositCustomer>();
  if (isRead && !firstRead) setFirstRead(customer);

  const retry = () =>
    Promise.allSettled([
      accounts.hasError && accounts.refetch(),
      banks.error && banks.refetch(),
      payees.error && payees.refetch(),
      rail.hasError && rail.refetch(),
      limits.hasError && limits.refetch(),
    ]);
  if (!isOwn || !currentStep || !firstRead)
    return hasFailed ? <FullscreenError withNavbar refetch={retry} /> : <FullscreenLoadingWheel withNavbar />;

  if (
    transactionLimits &&
    (transactionLimits.dailyLimit === 0 || transactionLimits.overseasTransferLimits.dailyLimit === 0)
  ) {
    return (
      <GroundPage>
        <SetTransferLimit onPressNext={() => openExceededLimits(transactionLimits)} />
      </GroundPage>
    );
  }
  return (
    <CrossBorderFpsView
      currentStep={currentStep}
      accounts={customer ?? firstRead}
      banks={facadeCrossBorderBankToMixedBank(banks.data)}
      payees={payees.data ?? []}
      fpsStatusColor={rail.data?.colorCode ?? knownColor ?? PaymentRailStatusColorCodeEnum.Green}
    />
  );
}
