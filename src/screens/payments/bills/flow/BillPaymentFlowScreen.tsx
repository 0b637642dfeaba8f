import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/routes';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { BillPaymentFlow } from './BillPaymentFlow';
import { BillPaymentSteps } from './billPaymentFlow';
import { jumpToStep, resetFlow, selectBillPayment, setData } from './billPaymentSlice';

export function BillPaymentFlowScreen({ route }: ScreenProps<'BillPaymentFlow'>) {
  const { syncData, syncStep = BillPaymentSteps.CHOOSE_MERCHANT, entryPoint } = route.params ?? {};
  const dispatch = useTypedDispatch();
  const { currentStep } = useTypedSelector(selectBillPayment);
  const { transactionLimits, hasError, refetch } = useTransactionLimits();
  const dailyLimit = transactionLimits?.dailyLimit;
  const isAtEntry = !currentStep || currentStep === BillPaymentSteps.SET_TRANSFER_LIMIT;

  const isOwn = useOwnFlow('billPayment', resetFlow, () => {
    dispatch(setData('shouldIncludeCreditAccount', true));
    for (const { key, value } of syncData ?? []) dispatch(setData(key, value));
  });

  useEffect(() => {
    if (!isOwn || !isAtEntry || dailyLimit === undefined) return;
    dispatch(jumpToStep(dailyLimit > 0 ? syncStep : BillPaymentSteps.SET_TRANSFER_LIMIT));
  }, [dispatch, isOwn, isAtEntry, dailyLimit, syncStep]);

  if (!isOwn || !currentStep)
    return hasError ? <FullscreenError withNavbar refetch={refetch} /> : <FullscreenLoadingWheel withNavbar />;
  return (
    <View style={styles.page}>
      <BillPaymentFlow step={currentStep} entryPoint={entryPoint} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Supporting.background } });
