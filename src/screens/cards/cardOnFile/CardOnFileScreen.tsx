import '#/domain/orders/texts';
import '../settings/texts';
import './texts';
import { type ReactNode, useState } from 'react';
import { Directions } from '#/components/flowController/Directions';
import { FlowWrapper } from '#/components/flowController/FlowWrapper';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import type { CardOnFileInput } from '#/core/graphql/schema.generated';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { isInUse } from '#/domain/cards/data/cardUses';
import { useFreshCards } from '#/domain/cards/data/useCardInfo';
import { useCurrentLinkedAccount } from '#/domain/cards/data/useCurrentLinkedAccount';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { navigateToCreditAccountCreationScreen } from '#/domain/credit/navigation/accountNavigation';
import { CardCareErrorCodes } from '../CardCareErrorCodes';
import { StepFrame } from '../steps/StepFrame';
import type { SubscriptionAccount } from './accountGroups';
import { CardOnFileSelectBills } from './CardOnFileSelectBills';
import { SubmitCardOnFileDocument } from './cardOnFile.generated';
import {
  CardOnFileAccountTypeError,
  CardOnFileIntroService,
  CardOnFileRequestConsent,
  CardOnFileSuccess,
  CardOnFileSystemDown,
} from './pages';

const CardOnFileStepSequence = ['INTRO_SERVICE', 'REQUEST_CONSENT', 'SELECT_BILLS', 'SUCCESS', 'SYSTEM_DOWN'] as const;
type CardOnFileSteps = (typeof CardOnFileStepSequence)[number];

const BACK: Partial<Record<CardOnFileSteps, CardOnFileSteps>> = {
  REQUEST_CONSENT: 'INTRO_SERVICE',
  SELECT_BILLS: 'REQUEST_CONSENT',
};

const getDirection = (from: CardOnFileSteps, to: CardOnFileSteps) =>
  BACK[from] === to ? Directions.RIGHT : Directions.LEFT;

const submitCardOnFile: Submission<CardOnFileInput, readonly SubscriptionAccount[]> = {
  name: 'SubmitCardOnFile',
  title: 'order.cardBills',
  tellsApart: { accountIds: true, hasConsented: false },
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: SubmitCardOnFileDocument,
      variables: { input },
      context: { requestId },
    });
    return data?.submitCardOnFile && done(data.submitCardOnFile);
  },
};

function CardNotReady() {
  const t = useTranslation();
  return (
    <FlowWrapper hasHeader leftComponent={CloseButtonProps} centerComponent={t('cards.cardOnFile.title')}>
      <InfoTemplate
        image="paymentSwitchBill"
        title={t('cards.cardOnFile.cardNotReady.title')}
        description={t('cards.cardOnFile.cardNotReady')}
        btnLabel={t('cards.settings.title')}
        onBtnPress={() => NavigationService.replace(Routes.CardSettings)}
      />
    </FlowWrapper>
  );
}

function CardOnFileFlow({ isCardReady }: { isCardReady: boolean }) {
  const t = useTranslation();
  const [step, setStep] = useState<CardOnFileSteps>('INTRO_SERVICE');
  const [isConfirming, setIsConfirming] = useState(false);
  const [moved, setMoved] = useState<readonly SubscriptionAccount[]>([]);
  const { errorAlert, openErrorAlert } = useErrorAlert();

  const submission = useSubmission(submitCardOnFile, {
    onDone(accounts) {
      setMoved(accounts);
      setStep('SUCCESS');
    },
    onRefused({ errorCode }) {
      setIsConfirming(false);
      if (errorCode === CardCareErrorCodes.NotForSubscriptions)
        openErrorAlert({
          title: t('cards.cardOnFile.cardNotReady.title'),
          description: t('cards.cardOnFile.cardNotReady'),
        });
      else setStep('SYSTEM_DOWN');
    },
  });

  const pages: Record<CardOnFileSteps, ReactNode> = {
    INTRO_SERVICE: <CardOnFileIntroService onNext={() => setStep('REQUEST_CONSENT')} />,
    REQUEST_CONSENT: <CardOnFileRequestConsent onConsent={() => setStep('SELECT_BILLS')} />,
    SELECT_BILLS: (
      <CardOnFileSelectBills
        submission={submission}
        isConfirming={isConfirming}
        onConfirmingChange={setIsConfirming}
        onSubmit={(accountIds) => submission.submit({ accountIds, hasConsented: true })}
        onUnavailable={() => setStep('SYSTEM_DOWN')}
      />
    ),
    SUCCESS: <CardOnFileSuccess accounts={moved} />,
    SYSTEM_DOWN: (
      <CardOnFileSystemDown
        onQuit={() => NavigationService.popTo(Routes.Dashboard)}
        onChat={() => NavigationService.replace(Routes.ChatV2)}
      />
    ),
  };
  if (step === 'INTRO_SERVICE' && !isCardReady) return <CardNotReady />;
  const previous = submission.page ? undefined : BACK[step];

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <StepFrame
        title={t('cards.cardOnFile.title')}
        step={step}
        hasBar={step !== 'SUCCESS'}
        getDirection={getDirection}
        onBack={previous && (() => setStep(previous))}
      >
        {pages[step]}
      </StepFrame>
      {errorAlert}
    </SubmissionFrame>
  );
}

export function CardOnFileScreen() {
  const t = useTranslation();
  const card = useCurrentLinkedAccount();
  const credit = useCreditAccount();
  useFreshCards();
  if (card.mainCard && card.isLinkedToCredit) return <CardOnFileFlow isCardReady={isInUse(card.mainCard)} />;
  if (card.isLoading || credit.isLoading) return <FullscreenLoadingWheel withNavbar />;
  const currentLinkedAccountType = card.mainCard?.cardLink.linkedAccountType;
  if (!currentLinkedAccountType || credit.hasError)
    return <FullscreenError withNavbar refetch={combineQueries(card, credit).refetch} />;

  const linkToCredit = () =>
    credit.creditAccount
      ? NavigationService.navigateWithParams(Routes.SwitchSpendingAccountScreen, { currentLinkedAccountType })
      : navigateToCreditAccountCreationScreen();

  return (
    <FlowWrapper hasHeader leftComponent={CloseButtonProps} centerComponent={t('cards.cardOnFile.title')}>
      <CardOnFileAccountTypeError
        hasCredit={Boolean(credit.creditAccount)}
        onLinkToCredit={linkToCredit}
        onCancel={NavigationService.goBack}
      />
    </FlowWrapper>
  );
}
