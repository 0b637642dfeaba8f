import './texts';
import { useState } from 'react';
import { Tagger } from '#/core/analytics/Tagger';
import { useGeolocation } from '#/core/device/geolocation';
import { usePermission } from '#/core/device/usePermission';
import { useErrorAlert } from '#/core/errors/useErrorAlert';
import { updateGlobalFeatureFlags } from '#/core/flags/updateGlobalFeatureFlags';
import { apolloClient } from '#/core/graphql/apolloClient';
import { GqlErrorCodes } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useSubmission } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { forgetCreditTerms } from '#/domain/credit/creditSlice';
import { OnboardingServiceCodes } from '#/domain/onboarding/OnboardingErrors';
import { OnboardingStates } from '#/domain/onboarding/OnboardingStates';
import type { Coordinates } from '#/domain/onboarding/onboardingSlice';
import { readDocumentsAnew } from '#/domain/onboarding/rereadIfOutdated';
import { runStep } from '../flow/runStep';
import { useJourneyEvent } from '../flow/useJourneyEvent';
import { needsLocationSelector, toCoordinates } from './locationCheck';
import { AdditionalQuestionPopupAlert, OnlyHKLocationPopupAlert } from './popups';
import {
  type Application,
  checkOnboardingAdditionalQuestions,
  followSubmittedApplication,
  submitOnboarding,
} from './submitOnboarding';

type Asking = {
  /** What the review showed when it was submitted. */
  reviewedVersion: string;
  questions: readonly { key: string }[];
  answers: Application['answers'];
  position?: Coordinates;
};

type Review = { version: string | undefined; hasCredit: boolean; refetch: () => unknown };

/** From the press to the submission: the location where it is needed, then the bank's last questions. */
export function useSubmitApplication({ version, hasCredit, refetch }: Review) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const event = useJourneyEvent()('SUBMIT_APPLICATION');
  const needsLocation = useTypedSelector(needsLocationSelector);
  const creditTermsVersion = useTypedSelector(({ credit }) => credit.agreedCreditTermsVersion);
  const { requestIfNeeded, requestModal } = usePermission('Location');
  const { getCurrentPosition } = useGeolocation();
  const { errorAlert, openErrorAlert } = useErrorAlert();
  const locationAlert = useIsVisible();
  const [asking, setAsking] = useState<Asking>();
  const [choice, setChoice] = useState<boolean>();

  const submission = useSubmission(submitOnboarding, {
    onDone: (receipt) => void dispatch(followSubmittedApplication(receipt)),
    onRefused({ errorCode }) {
      if (errorCode === OnboardingServiceCodes.outsideHongKong) return locationAlert.show();
      if (errorCode === OnboardingServiceCodes.outdatedDocument) {
        dispatch(forgetCreditTerms());
        readDocumentsAnew();
      }
      if (errorCode === GqlErrorCodes.AnswersChanged) void refetch();
      // A question may have been added since the app started, and only its flag makes the app ask it.
      if (errorCode === OnboardingServiceCodes.incomplete) void dispatch(updateGlobalFeatureFlags(apolloClient));
      // Here the number can no longer be changed.
      const isTaken = errorCode === OnboardingServiceCodes.phoneNumberTaken;
      const description = isTaken ? t('onboarding.confirmation.phoneNumberTaken') : undefined;
      openErrorAlert({ errorCodeToTranslate: errorCode, description });
    },
  });

  function askOrSubmit(next: Asking) {
    const { questions, answers, position, reviewedVersion } = next;
    const isAnswered = answers.length === questions.length;
    setChoice(undefined);
    setAsking(isAnswered ? undefined : next);
    if (isAnswered)
      submission.submit({
        reviewedVersion,
        position,
        answers,
        creditTermsVersion: hasCredit ? creditTermsVersion : undefined,
      });
  }

  async function gather(): Promise<Asking | undefined> {
    if (!version) return undefined;
    const reading = needsLocation ? (await getCurrentPosition()).position : undefined;
    if (needsLocation && !reading) return void locationAlert.show();
    const questions = await checkOnboardingAdditionalQuestions();
    return { reviewedVersion: version, questions, answers: [], position: reading && toCoordinates(reading) };
  }

  async function proceed() {
    const gathered = await dispatch(runStep([OnboardingStates.CONFIRMATION_SCREEN], gather));
    if (gathered) askOrSubmit(gathered);
  }

  function onPress() {
    Tagger.track(event);
    if (!needsLocation) return void proceed();
    void requestIfNeeded(proceed, (hasOpenedSettings) => hasOpenedSettings || locationAlert.show());
  }

  const question = asking?.questions[asking.answers.length];
  function confirmAnswer() {
    if (!asking || !question || choice === undefined) return;
    askOrSubmit({ ...asking, answers: [...asking.answers, { key: question.key, answer: choice }] });
  }

  return {
    submission,
    onPress,
    overlays: (
      <>
        <AdditionalQuestionPopupAlert
          isVisible={question !== undefined}
          additionalQuestion={question}
          value={choice}
          onSelect={setChoice}
          onConfirm={confirmAnswer}
          onCancel={() => setAsking(undefined)}
        />
        <OnlyHKLocationPopupAlert isVisible={locationAlert.isVisible} onClose={locationAlert.hide} />
        {requestModal}
        {errorAlert}
      </>
    ),
  };
}
