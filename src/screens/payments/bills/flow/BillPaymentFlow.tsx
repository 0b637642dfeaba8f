import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import { useLayoutEffect } from 'react';
import { StepTransition } from '#/components/flowController/StepTransition';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { OrderedAlreadyPopup } from '#/domain/payments/errors/OrderedAlreadyPopup';
import { openTransferLimits } from '#/domain/payments/limits/openTransferLimits';
import type { SourceAccount } from '#/domain/payments/transfers/PaymentData';
import { getBillPaymentKeyValues } from '../billKeyValues';
import { BillAmount } from '../steps/BillAmount';
import { BillPaymentSuccess } from '../steps/BillPaymentSuccess';
import { ChooseAccount } from '../steps/ChooseAccount';
import { ChooseMerchant } from '../steps/ChooseMerchant';
import { InputBillNumber } from '../steps/InputBillNumber';
import { InputBillPaymentDetails } from '../steps/InputBillPaymentDetails';
import { SetTransferLimit } from '../steps/SetTransferLimit';
import { BillPaymentSteps, getDirection, stepsWithHeader } from './billPaymentFlow';
import { goBack, jumpToStep, selectBillPayment, setIsConfirming, setPreselectedFromAccount } from './billPaymentSlice';
import { usePayingAccounts } from './usePayingAccounts';
import { useSubmitBillPayment } from './useSubmitBillPayment';

/** Goes on in place of a choice that is none, so that the way back does not lead here either. */
function PassOnlyAccount({ account }: { account: SourceAccount }) {
  const dispatch = useTypedDispatch();
  useLayoutEffect(() => {
    dispatch(setPreselectedFromAccount(account));
    dispatch(jumpToStep(BillPaymentSteps.INPUT_PAYMENT_DETAILS));
  }, [dispatch, account]);
  return null;
}

type Props = { step: BillPaymentSteps; entryPoint: string | undefined };

export function BillPaymentFlow({ step, entryPoint }: Props) {
  const t = useTranslation();
  const locale = useLocale();
  const dates = useDayjsi18n();
  const dispatch = useTypedDispatch();
  const { data, stepHistory, isConfirming } = useTypedSelector(selectBillPayment);
  const accounts = usePayingAccounts(data);
  const { submission, billPayee, addedPayee, orderedAlready, ...payment } = useSubmitBillPayment(data);
  const existingBillPayee = addedPayee ? undefined : billPayee;

  // Behind the page of an undecided payment stands its filled form.
  const back = () => (submission.page ? NavigationService.goBack() : dispatch(goBack()));
  useBackHandler({ backHandler: back });

  function renderStep() {
    switch (step) {
      case BillPaymentSteps.SET_TRANSFER_LIMIT:
        return <SetTransferLimit onPressNext={() => openTransferLimits()} />;
      case BillPaymentSteps.CHOOSE_MERCHANT:
        return <ChooseMerchant />;
      case BillPaymentSteps.INPUT_BILL_NUMBER:
        return <InputBillNumber />;
      case BillPaymentSteps.SUCCESS:
        return (
          <BillPaymentSuccess
            result={payment.result}
            payingAccount={
              accounts.options?.find(({ account }) => account.id === payment.result?.fromAccountId)?.account
            }
            existingBillPayee={existingBillPayee}
            isNewlySaved={Boolean(addedPayee)}
          />
        );
    }
    if (!accounts.options)
      return accounts.hasError ? <FullscreenError refetch={accounts.refetch} /> : <FullscreenLoadingWheel />;
    if (step === BillPaymentSteps.CHOOSE_ACCOUNT)
      return accounts.onlyAccount ? (
        <PassOnlyAccount account={accounts.onlyAccount} />
      ) : (
        <ChooseAccount accounts={accounts.options} checkCreditAgain={accounts.checkCreditAgain} />
      );
    return (
      <InputBillPaymentDetails
        accounts={accounts.options}
        existingBillPayee={existingBillPayee}
        entryPoint={entryPoint}
      />
    );
  }

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack} headline={<BillAmount />}>
      {stepsWithHeader.includes(step) && (
        <TopNavBar
          isTransparent
          centerComponent={t('payment.billPayment.title')}
          leftComponent={{ icon: stepHistory.length > 0 ? 'chevronBack' : 'close', onPress: back }}
        />
      )}
      <StepTransition step={step} getDirection={getDirection}>
        {renderStep()}
      </StepTransition>
      <KeyValueMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={isConfirming && !submission.page && !orderedAlready.question}
        isLoading={submission.isSubmitting}
        onClose={() => dispatch(setIsConfirming(false))}
        menuTitle={t('payment.billPayment.confirm.title')}
        menuDescription={(data.dateToTransfer || data.frequency) && t('payment.billPayment.confirm.later')}
        keyValues={getBillPaymentKeyValues(t, locale, dates, data, existingBillPayee)}
        checkbox={
          billPayee
            ? undefined
            : {
                label: t('payment.billPayment.confirm.save'),
                defaultChecked: payment.shouldSave,
                onChange: payment.setShouldSave,
              }
        }
        primaryButton={{ label: t('common.cta.confirm'), onPress: payment.submitBillPayment }}
      />
      <OrderedAlreadyPopup {...orderedAlready} />
      {payment.errorAlert}
    </SubmissionFrame>
  );
}
