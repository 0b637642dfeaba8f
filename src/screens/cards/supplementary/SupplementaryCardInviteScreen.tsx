import '#/domain/orders/texts';
import './texts';
import { type ReactNode, useState } from 'react';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { apolloClient } from '#/core/graphql/apolloClient';
import { BorrowingObstacle, type InviteCardholderInput } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { done, type Submission } from '#/core/submission/Submission';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { BorrowingObstaclePage, UnlessCreditIsOnHold } from '#/domain/loans/obstacles/BorrowingObstaclePage';
import { CardCareErrorCodes } from '../CardCareErrorCodes';
import { StepFrame } from '../steps/StepFrame';
import { InviteNonCustomer, Legal, SpendingLimit } from './inviteSteps';
import { type Invitee, SelectContact } from './SelectContact';
import { InviteCardholderDocument, SupplementaryCardholdersDocument } from './supplementary.generated';
import { getHorizontalTransitionDirection, type InviteCardholderSteps, useStepPosition } from './useStepPosition';

const SUGGESTED_LIMIT = 5000;

export const inviteCardholder: Submission<InviteCardholderInput, string> = {
  name: 'InviteCardholder',
  title: 'order.cardholder',
  tellsApart: { name: false, phoneNumber: true, payeeKey: true, spendingLimit: true, acceptsTerms: false },
  async send(input, requestId) {
    const { data } = await apolloClient.mutate({
      mutation: InviteCardholderDocument,
      variables: { input },
      context: { requestId },
    });
    return data?.inviteCardholder && done(data.inviteCardholder.id);
  },
  refresh: () => apolloClient.query({ query: SupplementaryCardholdersDocument, fetchPolicy: 'network-only' }),
};

function InviteCardholderFlow({ creditLimit }: { creditLimit: number }) {
  const t = useTranslation();
  const { currentStep, progress, goToNextStep, goToPrevStep, goToNonCustomer, goToContacts } = useStepPosition();
  const [invitee, setInvitee] = useState<Invitee>();
  const [spendingLimit, setSpendingLimit] = useState(Math.min(SUGGESTED_LIMIT, creditLimit));
  const [isSent, setIsSent] = useState(false);
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const name = invitee?.name ?? '';

  const submission = useSubmission(inviteCardholder, {
    onDone: () => setIsSent(true),
    onRefused({ errorCode }) {
      if (errorCode === CardCareErrorCodes.CannotInvite)
        openErrorAlert({
          title: t('cards.supplementaryCard.refused.title'),
          description: t('cards.supplementaryCard.refused'),
        });
      else if (errorCode === CardCareErrorCodes.InviteeChanged) {
        goToContacts();
        openErrorAlert({
          title: t('cards.supplementaryCard.changed.title'),
          description: t('cards.supplementaryCard.changed.description', { name }),
        });
      } else openErrorAlert({ errorCodeToTranslate: errorCode });
    },
  });

  function select(chosen: Invitee, isCustomer: boolean) {
    setInvitee(chosen);
    (isCustomer ? goToNextStep : goToNonCustomer)();
  }

  function send() {
    if (!invitee) return;
    const { phoneNumber, payeeKey } = invitee;
    submission.submit({ name, phoneNumber, payeeKey, spendingLimit, acceptsTerms: true });
  }

  const sent = (
    <ConfirmationTemplate
      headerDisplay={{
        iconName: 'tick',
        title: t('cards.supplementaryCard.sent.title'),
        description: t('cards.supplementaryCard.sent.description', { name }),
      }}
      primaryBtn={{ label: t('common.cta.done'), onPress: NavigationService.goBack }}
    />
  );
  const pages: Record<InviteCardholderSteps, ReactNode> = {
    SELECT_CONTACT: <SelectContact onSelect={select} />,
    SPENDING_LIMIT: (
      <SpendingLimit
        name={name}
        creditLimit={creditLimit}
        value={spendingLimit}
        onChange={setSpendingLimit}
        onNext={goToNextStep}
      />
    ),
    INVITE_NON_KIV_CUSTOMER: <InviteNonCustomer name={name} />,
    LEGAL: isSent ? (
      sent
    ) : (
      <Legal
        name={name}
        maskedName={invitee?.maskedName}
        limit={spendingLimit}
        isSending={submission.isSubmitting}
        onSend={send}
      />
    ),
  };
  const canGoBack = currentStep !== 'SELECT_CONTACT' && !isSent && !submission.page;

  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <StepFrame
        title={t('cards.supplementaryCard.invite')}
        progress={progress}
        step={currentStep}
        hasBar={!isSent}
        getDirection={getHorizontalTransitionDirection}
        onBack={canGoBack ? goToPrevStep : undefined}
      >
        {pages[currentStep]}
      </StepFrame>
      {errorAlert}
    </SubmissionFrame>
  );
}

export function SupplementaryCardInviteScreen() {
  const { creditAccount, isLoading, hasError, refetch } = useCreditAccount();
  if (creditAccount) {
    return (
      <UnlessCreditIsOnHold onClose={NavigationService.goBack}>
        <InviteCardholderFlow creditLimit={creditAccount.creditLimit} />
      </UnlessCreditIsOnHold>
    );
  }
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  // A message about a cardholder leads here long after the credit line has closed.
  return <BorrowingObstaclePage reasons={[BorrowingObstacle.NoCreditAccount]} onClose={NavigationService.goBack} />;
}
