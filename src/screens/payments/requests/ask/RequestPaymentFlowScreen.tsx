import '#/domain/payments/texts';
import { CrossSellBannerLocation, PayeeType } from '#/core/graphql/schema.generated';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { CrossSalesBanner } from '#/domain/content/banners/CrossSalesBanner';
import { useTransactionLimits } from '#/domain/payments/limits/useTransactionLimits';
import { useGetSavedPayees } from '#/domain/payments/payees/usePayees';
import { approximateRequestPaymentStepOrder, RequestPaymentSteps } from '#/domain/payments/requests/requestPaymentFlow';
import { FlowNotReady } from '../FlowNotReady';
import { RequestFlowFrame } from '../RequestFlowFrame';
import { RequestResult } from '../RequestResult';
import { useRequestFlow } from '../useRequestFlow';
import { ChooseRequestees } from './ChooseRequestees';
import { InputRequestPaymentDetails } from './InputRequestPaymentDetails';
import { RequestPaymentDisclaimer } from './RequestPaymentDisclaimer';
import { getRequestKeyValues } from './requestees';
import { getSumRequestAmount, splitRequest } from './splitRequest';
import { useSendRequest } from './useSendRequest';

export function RequestPaymentFlowScreen({ route }: ScreenProps<'RequestPaymentFlow'>) {
  if (!useRequestFlow('requestPayment', route.params)) return null;
  return (
    <>
      <RequestPaymentFlow />
      <RequestPaymentDisclaimer />
    </>
  );
}

function RequestPaymentFlow() {
  const t = useTranslation();
  const { currentStep, data } = useTypedSelector((state) => state.payments.requestPayment);
  const limits = useTransactionLimits();
  const payees = useGetSavedPayees(PayeeType.DomesticPayment);
  const { submission, send, errorPopup, ...confirmation } = useSendRequest();

  const requestLimit = limits.transactionLimits?.maxLimit;
  const isSent =
    currentStep === RequestPaymentSteps.SUCCESS || submission.isSubmitting || submission.page !== undefined;
  if (!isSent && (requestLimit === undefined || payees.loading || payees.error)) {
    const failed = [limits.hasError && limits, payees.error && !payees.loading && payees].filter((query) => !!query);
    return <FlowNotReady failed={failed} />;
  }

  const { requestees } = splitRequest(data);
  const amount = getSumRequestAmount(requestees);

  return (
    <RequestFlowFrame
      title={t('payment.request.title')}
      stepOrder={approximateRequestPaymentStepOrder}
      submission={submission}
      sum={{ amount, currencyLabel: data.currency }}
    >
      {currentStep === RequestPaymentSteps.CHOOSE_REQUESTEE && <ChooseRequestees payees={payees.data ?? []} />}
      {currentStep === RequestPaymentSteps.INPUT_DETAILS && (
        <InputRequestPaymentDetails
          {...confirmation}
          requestLimit={requestLimit ?? 0}
          isSending={submission.isSubmitting}
          onSend={send}
        />
      )}
      {currentStep === RequestPaymentSteps.SUCCESS && (
        <RequestResult
          title={t('payment.request.success.title')}
          description={t('payment.request.success.description')}
          amount={amount}
          currency={data.currency}
          rows={getRequestKeyValues(t, { ...data, requestees })}
          belowCard={<CrossSalesBanner location={CrossSellBannerLocation.Request_Money_Done} />}
        />
      )}
      {errorPopup}
    </RequestFlowFrame>
  );
}
