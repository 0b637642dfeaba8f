import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { Colors } from '#/designKit/colors/Colors';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { closeFlow, PaymentsFlowTypes } from '#/domain/payments/transfers/paymentsSlice';
import { useFpsStatusColor } from '#/domain/payments/transfers/rail/useFpsStatusColor';
import { afterPaint } from '#/platform/frame/afterPaint';
import type { PaymentFlowParams } from '../routes';
import { jumpToEntryStep, openPaymentFlow } from './openPaymentFlow';
import { PaymentFlowComponent } from './PaymentFlowComponent';
import { usePaymentFlowQueries } from './usePaymentFlowQueries';

const WAYS_OUT = ['GO_BACK', 'POP', 'REPLACE'];

/**
 * A link can hand the open screen another payment, which starts afresh. While one is being sent, the next waits until
 * the customer has seen what became of it and leaves.
 */
export function PaymentFlowScreen({ route: { params } }: ScreenProps<'PaymentFlow'>) {
  const navigation = useNavigation();
  const isSending = useTypedSelector((state) => state.payments.isLoading);
  const [opened, setOpened] = useState({ params, count: 0 });
  const [latest, setLatest] = useState(params);
  if (latest !== params) {
    setLatest(params);
    if (!isSending) setOpened({ params, count: opened.count + 1 });
  }

  const next = opened.params !== params && !isSending ? params : undefined;
  useEffect(() => {
    if (!next) return;
    return navigation.addListener('beforeRemove', ({ data }) => {
      if (!WAYS_OUT.includes(data.action.type)) return;
      void afterPaint().then(() => NavigationService.navigateWithParams(Routes.PaymentFlow, next));
    });
  }, [navigation, next]);

  return (
    <View style={styles.page}>
      <PaymentFlow key={opened.count} params={opened.params} />
    </View>
  );
}

function PaymentFlow({ params }: { params: PaymentFlowParams }) {
  const dispatch = useTypedDispatch();
  const currentStep = useTypedSelector((state) => state.payments.payment.currentStep);
  // There is one payment at a time, also after "Pay again".
  const isOwn = useOwnFlow(
    'payments.payment',
    () => closeFlow(PaymentsFlowTypes.PAYMENT),
    () => dispatch(openPaymentFlow(params)),
  );
  const isActive = useTypedSelector((state) => state.payments.activeFlow === PaymentsFlowTypes.PAYMENT);
  const { data, hasError, refetch } = usePaymentFlowQueries(isOwn && isActive);
  const fpsStatusColor = useFpsStatusColor(params.fpsStatusColor);
  const dailyLimit = data?.limits.dailyLimit;

  useEffect(() => {
    if (isOwn && dailyLimit !== undefined) void dispatch(jumpToEntryStep(params.syncStep, dailyLimit));
  }, [dispatch, isOwn, params.syncStep, dailyLimit]);

  if (isOwn && data && currentStep) {
    return <PaymentFlowComponent {...params} {...data} currentStep={currentStep} fpsStatusColor={fpsStatusColor} />;
  }
  if (hasError) return <FullscreenError withNavbar leftButtonType="close" refetch={refetch} />;
  return (
    <>
      <TopNavBar isTransparent leftComponent={CloseButtonProps} />
      <FullscreenLoadingWheel />
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.Supporting.background } });
