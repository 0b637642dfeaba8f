import '../texts';
import { type ReactNode, useState } from 'react';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { openUrlIfPossible } from '#/core/device/urls';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes, type ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import type { TextKey } from '#/core/texts/defineTexts';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { PopupAlert } from '#/designKit/popupAlert/PopupAlert';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { awaitsActivation } from '#/domain/cards/data/cardUses';
import { useCardInfo, useLatestCard } from '#/domain/cards/data/useCardInfo';
import { CircleIcon, TickIcon, TransactionReviewTemplate } from '../TransactionReviewTemplate';
import {
  submitTransactionPreviouslyRejected,
  submitTransactionRejectedCallLater,
  submitTransactionRejectedCallNow,
} from './answers';
import { useGetTransactionReviewStatusQuery } from './fraud.generated';
import { RiskLevel } from './RiskLevel';
import { setIsCallNowPopupVisible } from './transactionReviewSlice';
import { useAnswer } from './useAnswer';
import { useCardFraudNotification } from './useCardFraudNotification';
import { useIsEarlierCard } from './useIsEarlierCard';

export function TransactionReviewApprovedScreen({ route }: ScreenProps<'TransactionReviewApproved'>) {
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  const { firstPrioCNINotification: next, loading } = useCardFraudNotification();
  const isUnlocked = useCardInfo().mainCard?.isBlocked === false && route.params.riskLevel === RiskLevel.VeryHighRisk;
  useBackHandler({ backHandler: leaveFlow });

  // The button must not become another one under the finger.
  const finish = { label: t('common.cta.done'), isLoading: loading, onPress: leaveFlow };
  const checkNext = next && {
    label: t('fraud.transactionReview.approved.next'),
    onPress: () => NavigationService.popTo(Routes.TransactionReviewDetails, next),
  };

  return (
    <TransactionReviewTemplate
      imageComponent={<TickIcon />}
      title={t('fraud.transactionReview.approved.title')}
      description={t(
        isUnlocked ? 'fraud.transactionReview.approved.unlocked' : 'fraud.transactionReview.approved.description',
      )}
      primaryBtn={checkNext ?? finish}
    />
  );
}

type ReportedProps = {
  reported: ScreenProps<'TransactionReviewRejectedLater'>['route']['params'];
  description?: string;
  children?: ReactNode;
};

function Reported({ reported, description, children }: ReportedProps) {
  const t = useTranslation();
  const { latestCard } = useLatestCard();
  const { data } = useGetTransactionReviewStatusQuery({
    variables: { input: { caseId: '', transactionId: '', ...reported } },
    skip: !reported,
  });
  const isEarlierCard = useIsEarlierCard(data?.getTransactionReviewStatus.last4Acct);
  const hasNewCard = latestCard ? awaitsActivation(latestCard) : false;
  const next = hasNewCard ? 'hasNewCard' : 'description';
  const leaveFlow = useLeaveFlow();
  useBackHandler({ backHandler: leaveFlow });

  function orderNewCard() {
    leaveFlow();
    NavigationService.navigateWithParams(Routes.CardReplacement);
  }

  return (
    <TransactionReviewTemplate
      imageComponent={<CircleIcon icon="lockOn" />}
      title={t(`fraud.transactionReview.reported.${isEarlierCard ? 'earlierCard' : 'title'}`)}
      description={description ?? t(`fraud.transactionReview.reported.${isEarlierCard ? 'hasWorkingCard' : next}`)}
      {...(hasNewCard || isEarlierCard
        ? { primaryBtn: { label: t('common.cta.done'), onPress: leaveFlow } }
        : {
            primaryBtn: { label: t('fraud.transactionReview.reported.replace'), onPress: orderNewCard },
            tertiaryBtn: { label: t('common.notNow'), onPress: leaveFlow },
          })}
    >
      {children}
    </TransactionReviewTemplate>
  );
}

function CallNowPopup() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isVisible = useTypedSelector((state) => state.transactionReview.isCallNowPopupVisible);
  const hotline = useOptionalText()('faqs.hotline.number');
  const close = () => dispatch(setIsCallNowPopupVisible(false));

  function call() {
    close();
    void openUrlIfPossible(`tel:${hotline?.replace(/\s/g, '')}`);
  }

  return (
    <PopupAlert
      isVisible={isVisible && Boolean(hotline)}
      title={t('fraud.transactionReview.callNow.title')}
      description={t('fraud.transactionReview.callNow.description', { hotline })}
      primaryButton={{ label: t('fraud.transactionReview.callNow.call'), onPress: call }}
      secondaryButton={{ label: t('common.cta.close'), onPress: close }}
      onCancel={close}
    />
  );
}

export function TransactionReviewRejectedScreen({ route }: ScreenProps<'TransactionReviewRejected'>) {
  const { caseId, transactionId } = route.params;
  const t = useTranslation();
  const { answer, isSending, errorAlert } = useAnswer();
  const [isReported, setIsReported] = useState(false);

  if (isReported) {
    return (
      <Reported reported={route.params}>
        <CallNowPopup />
      </Reported>
    );
  }

  const choice = (label: TextKey, submit: typeof submitTransactionRejectedCallNow) => ({
    label: t(label),
    isDisabled: isSending,
    onPress: () => answer(submit(caseId, transactionId), () => setIsReported(true)),
  });

  return (
    <FlowWrapper hasHeader leftComponent={BackButtonProps}>
      <TransactionReviewTemplate
        imageComponent={<CircleIcon icon="security" />}
        title={t('fraud.transactionReview.rejected.title')}
        description={t('fraud.transactionReview.rejected.description')}
        primaryBtn={choice('fraud.transactionReview.rejected.callNow', submitTransactionRejectedCallNow)}
        secondaryBtn={choice('fraud.transactionReview.rejected.callLater', submitTransactionRejectedCallLater)}
        tertiaryBtn={choice('fraud.transactionReview.rejected.previously', submitTransactionPreviouslyRejected)}
      />
      {errorAlert}
    </FlowWrapper>
  );
}

export function TransactionReviewRejectedLaterScreen({ route }: ScreenProps<'TransactionReviewRejectedLater'>) {
  const t = useTranslation();
  return <Reported reported={route.params} description={t('fraud.transactionReview.reported.later')} />;
}
