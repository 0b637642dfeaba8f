import '../texts';
import { useState } from 'react';
import { Directions } from '#/components/flowController/Directions';
import { SubmissionFrame } from '#/components/submission/SubmissionFrame';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { combineQueries } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { useRiskProfiled } from '#/core/submission/useRiskProfiled';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { LendingPage } from '#/domain/credit/LendingPage';
import { StepSlide } from '../../account/StepSlide';
import { LimitChanged } from '../LimitChanged';
import { useLimitAccount, useLimitOffer } from '../limitHooks';
import { answerPortfolioReview } from '../limitOrders';
import { getDirection, getProgress, PortfolioReviewStepOrder, PortfolioReviewSteps } from './portfolioReviewSteps';
import { Amount, Decision, DeclineCreditLimitModal, Intro, type Offer } from './reviewPages';

const { INTRO, DECISION, AMOUNT } = PortfolioReviewSteps;

/** What the bank says of an offer that is no more, as when another phone has answered it. */
const GONE = 'FORBIDDEN';

type Props = { offer: Offer; routeKey: string; isOver: boolean; onGone: () => void };

function Review({ offer, routeKey, isOver, onGone }: Props) {
  const t = useTranslation();
  const declineModal = useIsVisible();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const [step, setStep] = useState<PortfolioReviewSteps>(INTRO);
  const [direction, setDirection] = useState<Directions>(Directions.LEFT);
  const [newLimit, setNewLimit] = useState<number>();
  const [hasAnswered, setHasAnswered] = useState(false);
  // A message may have led to the same offer on a page above.
  useLeaveWhenSuperseded(routeKey, isOver && !hasAnswered);
  const submission = useSubmission(useRiskProfiled(answerPortfolioReview), {
    onDone: (_, { creditLimit }) => (creditLimit ? setNewLimit(creditLimit) : NavigationService.goBack()),
    onRefused: ({ errorCode }) => (errorCode === GONE ? onGone() : openErrorAlert({ errorCodeToTranslate: errorCode })),
  });

  function goTo(next: PortfolioReviewSteps) {
    if (submission.isSubmitting) return;
    setDirection(getDirection(step, next));
    setStep(next);
  }

  const previous = PortfolioReviewStepOrder[PortfolioReviewStepOrder.indexOf(step) - 1];
  const goBack = previous && (() => goTo(previous));
  useBackHandler({ backHandler: goBack, isDisabled: !goBack || Boolean(newLimit || submission.page) });

  function answer(creditLimit?: number) {
    declineModal.hide();
    setHasAnswered(true);
    submission.submit({ reviewId: offer.review.id, creditLimit });
  }

  if (newLimit) return <LimitChanged limit={newLimit} />;
  return (
    <SubmissionFrame submission={submission} onLeave={NavigationService.goBack}>
      <LendingPage
        title={t('lending.portfolioReview.title')}
        progress={getProgress(step, PortfolioReviewStepOrder)}
        onBack={goBack}
      >
        <StepSlide key={step} direction={direction}>
          {step === INTRO && <Intro {...offer} onNext={() => goTo(DECISION)} />}
          {step === DECISION && <Decision {...offer} onAccept={() => goTo(AMOUNT)} onDecline={declineModal.show} />}
          {step === AMOUNT && <Amount {...offer} isLoading={submission.isSubmitting} onConfirm={answer} />}
        </StepSlide>
      </LendingPage>
      <DeclineCreditLimitModal
        isVisible={declineModal.isVisible}
        limit={offer.account.creditLimit}
        onClose={declineModal.hide}
        onConfirm={() => answer()}
      />
      {errorAlert}
    </SubmissionFrame>
  );
}

export function CreditPortfolioReviewScreen({ route }: ScreenProps<'CreditPortfolioReview'>) {
  const t = useTranslation();
  const account = useLimitAccount();
  const review = useLimitOffer();
  const { isLoading, hasError, refetch } = combineQueries(account, review);
  // The answer ends the offer at the bank, while this screen still has its outcome to show.
  const [offer, setOffer] = useState<Offer>();
  if (!offer && account.data && review.data) setOffer({ account: account.data, review: review.data });
  const [isGone, setIsGone] = useState(false);

  const isOver = !review.data && !review.isLoading && !review.hasError;
  if (offer && !isGone) {
    return <Review offer={offer} routeKey={route.key} isOver={isOver} onGone={() => setIsGone(true)} />;
  }
  if (isLoading) return <FullscreenLoadingWheel withNavbar />;
  if (hasError) return <FullscreenError withNavbar refetch={refetch} />;
  return (
    <SuccessScreen
      image="emptyState"
      title={t('lending.portfolioReview.over.title')}
      subtitle={t('lending.portfolioReview.over.description')}
      primaryBtn={{ label: t('common.cta.gotIt'), onPress: NavigationService.goBack }}
    />
  );
}
