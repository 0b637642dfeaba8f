import './texts';
import { type ReactNode, useState } from 'react';
import { useEffectOnce } from '#/components/hooks/useEffectOnce';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { Logger } from '#/core/log/Logger';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useOwnFlow } from '#/core/state/flow/useOwnFlow';
import { useTypedDispatch } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import {
  CardReplacementSteps,
  resetCardReplacementFlow,
  setCardReplacementStep,
  setReplacedCardData,
} from '#/domain/cards/cardReplacement';
import { GET_CARD_TAG } from '#/domain/cards/data/cardQueries';
import { CardCareErrorCodes } from '../CardCareErrorCodes';
import { CardsErrorCodes } from '../CardsErrorCodes';
import { StepFrame } from '../steps/StepFrame';
import { CardReplacementNameChangeScreen, CardReplacementReasonScreen, CardSelection } from './choicePages';
import {
  CardReplacementInfoCost,
  CardReplacementInfoFeeWaived,
  CardReplacementInfoWalletRebind,
  CardReplacementInProgress,
  CardReplacementInsufficientBalance,
  CardReplacementInterruption,
} from './infoPages';
import { CardReplacementSuccessScreen, ConfirmationModal, DefaultAddressScreen } from './orderPages';
import { replaceCard } from './replaceCard';
import { getReplacementOrder, handleCardReplacement } from './replacementActions';
import { useViewTransition } from './useViewTransition';

export function CardReplacementScreen() {
  const dispatch = useTypedDispatch();
  const [status, setStatus] = useState<'loading' | 'failed' | 'ready'>('loading');
  useOwnFlow('cards.cardReplacement', resetCardReplacementFlow);

  const load = () =>
    dispatch(handleCardReplacement()).then(
      () => setStatus('ready'),
      (error: unknown) => {
        Logger.error(error, {}, GET_CARD_TAG);
        setStatus('failed');
      },
    );
  useEffectOnce(() => void load());

  if (status === 'loading') return <FullscreenLoadingWheel withNavbar />;
  if (status === 'failed') return <FullscreenError withNavbar refetch={load} />;
  return <ReplacementFlow onRestart={load} />;
}

function ReplacementFlow({ onRestart }: { onRestart: () => unknown }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const flow = useViewTransition();
  const { currentStep, canGoBack, moveToNextStep: next, moveToPrevStep: back } = flow;
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useSubmission(replaceCard(dispatch), {
    onDone({ newCardId, expiry }) {
      dispatch(setReplacedCardData(newCardId, expiry));
      next();
    },
    onRefused({ errorCode }) {
      if (errorCode === CardsErrorCodes.CardReplacementInterruption) dispatch(setCardReplacementStep('INTERRUPTION'));
      else if (errorCode === CardCareErrorCodes.OrderedToday) dispatch(setCardReplacementStep('IN_PROGRESS'));
      else if (errorCode === CardCareErrorCodes.FeeNotCovered) dispatch(setCardReplacementStep('INSUFFICIENT_BALANCE'));
      else {
        // From the start, so that the customer reads the new fee before the next order.
        if (errorCode === CardsErrorCodes.FeeChanged) onRestart();
        else back();
        openErrorAlert({ errorCodeToTranslate: errorCode });
      }
    },
  });

  const leave = () => NavigationService.goBack();

  const walletNotice = <CardReplacementInfoWalletRebind onPressNext={next} />;
  const pages: Record<CardReplacementSteps, ReactNode> = {
    REPLACEMENT_REASONS: <CardReplacementReasonScreen />,
    CARD_SELECTION: <CardSelection onConfirm={flow.confirmCardSelection} />,
    NAME_CHANGE: <CardReplacementNameChangeScreen onPressNext={flow.checkAutomaticFeeWaiver} />,
    INFO_REPLACEMENT_COST: <CardReplacementInfoCost onPressNext={next} />,
    AUTOMATIC_WAIVER: <CardReplacementInfoFeeWaived onPressNext={next} />,
    INSUFFICIENT_BALANCE: <CardReplacementInsufficientBalance />,
    ADDRESS: <DefaultAddressScreen onPressNext={next} />,
    WALLET_REBIND: walletNotice,
    CONFIRMATION: walletNotice,
    IN_PROGRESS: <CardReplacementInProgress onCancel={leave} />,
    INTERRUPTION: <CardReplacementInterruption onCancel={leave} />,
    IRRECOVERABLE_ERROR: <FullscreenError refetch={onRestart} />,
    SUCCESS: <CardReplacementSuccessScreen onDone={leave} />,
  };
  const isConfirming = currentStep === CardReplacementSteps.CONFIRMATION;

  return (
    <SubmissionFrame submission={submission} onLeave={leave}>
      <StepFrame
        title={t('cards.replacement.title')}
        progress={flow.progress}
        step={isConfirming ? CardReplacementSteps.WALLET_REBIND : currentStep}
        getDirection={flow.getDirection}
        onBack={canGoBack && !submission.page ? back : undefined}
        onClose={leave}
        hasBar={currentStep !== CardReplacementSteps.SUCCESS}
      >
        {pages[currentStep]}
      </StepFrame>
      <ConfirmationModal
        isVisible={isConfirming && !submission.page}
        isLoading={submission.isSubmitting}
        onConfirm={() => submission.submit(dispatch(getReplacementOrder()))}
        onClose={back}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}
