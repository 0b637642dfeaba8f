import './texts';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useTypedDispatch } from '#/core/state/hooks';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { useCreditAccountBaseData } from '#/domain/credit/account/creditAccountHooks';
import { CloseCreditStep as Step } from '#/domain/credit/closureSteps';
import { updateClosure } from '#/domain/credit/creditSlice';
import { LendingErrorCodes } from '#/domain/credit/LendingErrors';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { useStepFocus } from '#/platform/accessibility/useStepFocus';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { closeCreditAccount } from './closeCreditAccount';
import { CreditClosureErrorCodes } from './closureErrors';
import { ClosurePending, ClosureSuccessful } from './closureOutcomes';
import {
  AcceptChanges,
  ClosedAccountStatements,
  ClosureError,
  CreditNotice,
  ReadyToClose,
  StartClosure,
} from './closurePages';
import { TransferPositiveBalance } from './TransferPositiveBalance';
import { useClosureSteps } from './useClosureSteps';

export function CloseCreditAccountFlow() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { creditAccount } = useCreditAccountBaseData();
  const { step, errorCodes, interest, isChecking, errorAlert, check, goNext, goBack } = useClosureSteps();
  const refusal = useErrorAlert();
  const question = useIsVisible();
  const title = t('lending.credit.close.title');
  const view = useStepFocus(String(step));

  const submission = useSubmission(useRiskProfiled(closeCreditAccount), {
    onDone() {
      question.hide();
      dispatch(
        updateClosure({ currentCloseCreditStep: Step.PENDING, stepHistory: [], closedAt: new Date().toISOString() }),
      );
    },
    onRefused({ errorCode }) {
      question.hide();
      const isObstacle = Object.values(CreditClosureErrorCodes).some((code) => code === errorCode);
      if (!isObstacle) refusal.openErrorAlert({ errorCodeToTranslate: errorCode });
      if (isObstacle || errorCode === LendingErrorCodes.closingInterestChanged) void check();
    },
  });
  if (submission.page && question.isVisible) question.hide();

  const isOver = step === Step.PENDING || step === Step.CLOSED;
  useBackHandler({
    backHandler: goBack,
    isDisabled: isOver || submission.isSubmitting || submission.page !== undefined,
  });

  // The customer comes back from repaying, and the obstacle may be gone.
  const isFocused = useIsFocused();
  const checkAgain = useEffectEvent(() => step === Step.PRE_CHECK_ERROR && void check());
  useEffect(() => {
    if (isFocused) checkAgain();
  }, [isFocused]);

  useEffect(() => {
    if (step === Step.PENDING && creditAccount === null)
      dispatch(updateClosure({ currentCloseCreditStep: Step.CLOSED }));
  }, [step, creditAccount, dispatch]);

  const positiveBalance = creditAccount?.balances.positiveBalance.amount ?? 0;
  if (step === Step.PENDING) return <ClosurePending />;
  if (step === Step.CLOSED) return <ClosureSuccessful />;
  if (step === Step.TRANSFER_POSITIVE_BALANCE) {
    if (!creditAccount || isChecking) return <CenteredLoadingWheel />;
    return (
      <TransferPositiveBalance title={title} positiveBalance={positiveBalance} onBack={goBack} onCompleted={check} />
    );
  }

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <FlowWrapper
        hasHeader
        centerComponent={title}
        leftComponent={{ icon: step === Step.START ? 'close' : 'chevronBack', onPress: goBack }}
      >
        <View ref={view} style={styles.step}>
          {step === Step.START && <StartClosure isLoading={isChecking} onStartPress={goNext} />}
          {step === Step.PRE_CHECK_ERROR && (
            <ClosureError
              errorCodes={errorCodes}
              interest={interest}
              isLoading={isChecking}
              positiveBalanceAmount={positiveBalance}
              negativeBalanceAmount={creditAccount?.balances.outstandingBalance.amount ?? 0}
              openPayModal={() => NavigationService.navigateWithParams(Routes.CreditPaymentFlow)}
              openTransferModal={goNext}
            />
          )}
          {step === Step.REQUIREMENT && <CreditNotice onNoticesPress={goNext} />}
          {step === Step.READY_TO_CLOSE && <ReadyToClose interest={interest} onReadyPress={goNext} />}
          {step === Step.ACCEPT_CHANGES && <AcceptChanges onAcceptPress={goNext} />}
          {step === Step.CLOSED_ACCOUNT_STATEMENTS && (
            <ClosedAccountStatements
              openStatementModal={() => navigateToCreditStatementsScreen()}
              onNextPress={question.show}
            />
          )}
          <DoubleTapShield key={step} />
        </View>
      </FlowWrapper>
      <PopupAlert
        isVisible={question.isVisible}
        isLoading={submission.isSubmitting || creditAccount === undefined}
        title={t('lending.credit.close.confirm.title')}
        description={t('lending.credit.close.confirm.description')}
        primaryButton={{
          label: t('lending.credit.close.confirm.cta'),
          onPress() {
            if (creditAccount)
              return submission.submit({ creditAccountId: creditAccount.id, reviewedInterest: interest });
            // None is left: it has been closed on another phone.
            question.hide();
            dispatch(updateClosure({ currentCloseCreditStep: Step.CLOSED }));
          },
        }}
        secondaryButton={{ label: t('lending.credit.close.cta.keepOpen'), onPress: question.hide }}
        onCancel={question.hide}
      />
      {errorAlert}
      {refusal.errorAlert}
    </SubmissionFrame>
  );
}

const styles = StyleSheet.create({ step: { flex: 1 } });
